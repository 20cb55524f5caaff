import { type StyleProp, View, type ViewStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { ROW, TimeWheel } from './TimeWheel'

export type TimeOfDay = { hour: number; minute: number }

type Props = { time: TimeOfDay; onChange: (time: TimeOfDay) => void; style?: StyleProp<ViewStyle> }

const COLON = ':'

/** Wheels for hour and minute, in 24-hour format. */
export const TimeWheels = ({ time, onChange, style }: Props) => (
  <View style={[styles.wheels, style]}>
    <View style={styles.band} />
    <TimeWheel
      count={24}
      value={time.hour}
      onChange={(hour) => onChange({ ...time, hour })}
      accessibilityLabel={translate('general.hour')}
      testID="time-hour"
    />
    <BaseText variant="h3" fontStyle="semi-bold">
      {COLON}
    </BaseText>
    <TimeWheel
      count={60}
      value={time.minute}
      onChange={(minute) => onChange({ ...time, minute })}
      accessibilityLabel={translate('general.minutes')}
      testID="time-minute"
    />
  </View>
)

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.XS },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: '50%',
    height: ROW,
    marginTop: -ROW / 2,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_06,
  },
})
