import { ScrollView } from 'react-native'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useLanguage } from '@/i18n/useLanguage'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import { aboutOf } from '../../model/aboutOf'
import { useQueryGroupDetail } from '../../queries/useQueryGroupDetail'

type Props = { route: { params?: { id?: string } } }

/** The description of a group. */
export default function GroupAboutScreen({ route }: Props) {
  const language = useLanguage()
  const { record: group, isFailed, isGone, refresh } = useQueryGroupDetail(route.params?.id ?? '')
  return (
    <ScreenRootView
      transparentBackground
      isFailed={!group && isFailed}
      isError={isGone}
      ErrorView={ErrorView.Empty}
      onRefresh={refresh}
    >
      <ScrollView
        testID="group-about-screen"
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <TextCKEditor
          htmlSource={(group && aboutOf(group, language)) ?? ''}
          width={deviceWidth - 2 * Spacing.L}
        />
      </ScrollView>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.background },
  content: { padding: Spacing.L },
})
