import { View } from 'react-native'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { ChoiceTarget } from './ChoiceTarget'

type Props<Value extends string> = {
  options: readonly { value: Value; label: TextKey; Icon: IconComponent }[]
  /** If the value matches no option, none is selected. */
  value: string
  disabled?: boolean
  onPress: (value: Value) => void
}

/** A segmented control: a few options side by side, of which the selected one is raised. */
export const SegmentedChoice = <Value extends string>(props: Props<Value>) => (
  <View role="radiogroup" style={styles.track}>
    {props.options.map(({ value, label, Icon }) => {
      const isOn = value === props.value
      return (
        <ChoiceTarget
          key={value}
          kind="radio"
          isOn={isOn}
          disabled={props.disabled}
          style={[styles.option, isOn && styles.raised]}
          onPress={() => props.onPress(value)}
        >
          <Icon width={16} height={16} color={Colors.black_03} />
          <BaseText
            variant="subtitle2"
            fontStyle={isOn ? 'semi-bold' : 'regular'}
            numberOfLines={1}
            multilangKey={label}
            style={styles.label}
          />
        </ChoiceTarget>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: Spacing.XXXS,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_4,
  },
  option: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: Spacing.XXS,
    borderRadius: 6,
  },
  label: { flexShrink: 1 },
  raised: { backgroundColor: Colors.white_01, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.14)' },
})
