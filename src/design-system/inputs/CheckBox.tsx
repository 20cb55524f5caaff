import { TransitionView } from '@/design-system/buttons/TransitionView'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { ChoiceTarget } from './ChoiceTarget'
import { useAppearing } from './useAppearing'

export type CheckBoxProps = {
  isSelected?: boolean
  label?: string
  onPress?: () => void
  disabled?: boolean
  /** Width and height of the pressable element. */
  size?: number
  /** Needed when the visible label is not part of the check box. */
  accessibilityLabel?: string
}

// Not enlarged to the right, where the box already has a margin.
const reach = { top: 12, bottom: 12, left: 12 }

export function CheckBox({
  isSelected = false,
  label,
  onPress,
  disabled,
  size,
  accessibilityLabel,
}: CheckBoxProps) {
  const { primary } = useTheme()
  const isFilled = useAppearing(isSelected)
  return (
    <ChoiceTarget
      kind="checkbox"
      isOn={isSelected}
      hitSlop={reach}
      disabled={disabled}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      style={[styles.row, size ? { width: size, height: size } : undefined]}
    >
      <TransitionView
        style={[
          styles.box,
          isFilled && (disabled ? styles.disabled : { borderColor: primary, backgroundColor: primary }),
        ]}
      >
        <CheckIcon width={FontSize.M} color={Colors.white_01} strokeWidth={3} />
      </TransitionView>
      {label ? (
        <BaseText variant="subtitle2" textColor={disabled ? Colors.grey_05 : undefined}>
          {label}
        </BaseText>
      ) : null}
    </ChoiceTarget>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  box: {
    width: FontSize.L,
    height: FontSize.L,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    borderWidth: 2,
    borderColor: Colors.grey_10,
    backgroundColor: Colors.transparent,
    transitionProperty: 'all',
    transitionDuration: '300ms',
  },
  disabled: { borderColor: Colors.transparent, backgroundColor: Colors.grey_05 },
})
