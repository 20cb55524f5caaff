import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

type Props = { width?: number; style?: StyleProp<ViewStyle> }

const CHANNELS = [0, 1, 2, 3, 4]
const FACTS = [0.5, 0.4, 0.5]
const BUTTONS = [70, 100]

/** The placeholder for a profile's header while it loads. */
export const HeaderUserDetailSke = ({ width = deviceWidth - 2 * Spacing.L, style }: Props) => (
  <View style={[styles.box, style]}>
    <Skeleton width={deviceWidth} height={200} borderRadius={0} />
    <View style={styles.texts}>
      <Skeleton width={width * 0.5} height={20} />
      <Skeleton width={width * 0.8} />
      <View style={styles.channels}>
        {CHANNELS.map((index) => (
          <Skeleton key={index} width={35} height={35} borderRadius={17.5} />
        ))}
      </View>
      {FACTS.map((part, index) => (
        <Skeleton key={index} width={width * part} />
      ))}
      <View style={styles.buttons}>
        {BUTTONS.map((each) => (
          <Skeleton key={each} width={each} height={30} />
        ))}
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.white_01, paddingBottom: Spacing.L },
  texts: { paddingHorizontal: Spacing.L, paddingTop: Spacing.L, gap: Spacing.S },
  channels: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: Spacing.S },
  buttons: { flexDirection: 'row', gap: Spacing.M, marginTop: Spacing.XXS },
})
