import { ScrollView } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'

type Props = { route: { params?: { about?: string } } }

/** How a group describes itself. */
export default function GroupAboutScreen({ route }: Props) {
  return (
    <ScrollView
      testID="group-about-screen"
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <TextCKEditor htmlSource={route.params?.about ?? ''} width={deviceWidth - 2 * Spacing.L} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.background },
  content: { padding: Spacing.L },
})
