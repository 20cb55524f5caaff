import { memo } from 'react'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'
import { ChoiceTarget } from './ChoiceTarget'

export type RadioProps = {
  isSelected?: boolean
  size?: number
  /** Both colours default to the app's own colours, not to those of the company's theme. */
  selectedColor?: string
  unSelectedColor?: string
  onSelected?: (isSelected: boolean) => void
  accessibilityLabel?: string
}

const THUMB = 40

/** Only the round marker, for rows that render everything else themselves. */
export const Radio = memo(function Radio({
  isSelected = false,
  size = 20,
  selectedColor = AppTheme.primary,
  unSelectedColor = AppTheme.neutral_5,
  onSelected,
  accessibilityLabel,
}: RadioProps) {
  const pace = isSelected ? styles.coming : styles.going
  return (
    <ChoiceTarget
      kind="radio"
      isOn={isSelected}
      hitSlop={Math.max(0, (THUMB - size) / 2)}
      onPress={onSelected && (() => onSelected(!isSelected))}
      accessibilityLabel={accessibilityLabel}
    >
      <TransitionView
        style={[
          styles.ring,
          pace,
          { width: size, height: size, borderColor: isSelected ? selectedColor : unSelectedColor },
        ]}
      >
        <TransitionView
          style={[
            styles.dot,
            pace,
            {
              width: size / 2,
              height: size / 2,
              backgroundColor: isSelected ? selectedColor : Colors.transparent,
            },
          ]}
        />
      </TransitionView>
    </ChoiceTarget>
  )
})

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 100 },
  dot: { borderRadius: 100 },
  coming: { transitionProperty: 'all', transitionDuration: '300ms' },
  going: { transitionProperty: 'all', transitionDuration: '150ms' },
})
