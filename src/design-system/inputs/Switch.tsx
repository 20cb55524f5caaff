import { useEffect, useRef } from 'react'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { playHaptic } from '@/platform/haptics'
import { ChoiceTarget } from './ChoiceTarget'
import { useAppearing } from './useAppearing'

/** In points of the design, scaled to the screen by `createStyles`. */
export const SWITCH_SIZES = {
  default: { width: 44, height: 24, padding: 2, thumb: 18 },
  small: { width: 32, height: 18, padding: 2, thumb: 14 },
} as const

export type SwitchProps = {
  isActive?: boolean
  onChange?: () => void
  size?: keyof typeof SWITCH_SIZES
  accessibilityLabel?: string
}

/** Styles of track and thumb for one size, and the thumb's position when the switch is on. */
export function createStyles(size: keyof typeof SWITCH_SIZES) {
  const design = SWITCH_SIZES[size]
  const width = responsiveWidth(design.width)
  const paddingHorizontal = responsiveWidth(design.padding)
  const thumb = responsiveHeight(design.thumb)
  return {
    track: { width, height: responsiveHeight(design.height), paddingHorizontal },
    thumb: { width: thumb, height: thumb },
    thumbOn: { transform: [{ translateX: width - thumb - 2 * paddingHorizontal }] },
  }
}

const looks = { default: createStyles('default'), small: createStyles('small') }

export function Switch({ isActive = false, onChange, size = 'default', accessibilityLabel }: SwitchProps) {
  const { primary } = useTheme()
  const isOn = useAppearing(isActive)
  const look = looks[size]
  const felt = useRef(isActive)
  useEffect(() => {
    if (felt.current === isActive) return
    felt.current = isActive
    playHaptic('medium')
  }, [isActive])

  return (
    <ChoiceTarget
      kind="switch"
      isOn={isActive}
      hitSlop={10}
      onPress={onChange}
      accessibilityLabel={accessibilityLabel}
    >
      <TransitionView style={[styles.track, look.track, isOn && { backgroundColor: primary }]}>
        <TransitionView style={[styles.thumb, look.thumb, isOn ? look.thumbOn : styles.thumbOff]} />
      </TransitionView>
    </ChoiceTarget>
  )
}

const styles = StyleSheet.create({
  track: {
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: Colors.grey_10,
    transitionProperty: 'all',
    transitionDuration: '300ms',
  },
  thumb: {
    borderRadius: 100,
    backgroundColor: Colors.white_01,
    transitionProperty: 'all',
    transitionDuration: '300ms',
  },
  thumbOff: { transform: [{ translateX: 0 }] },
})
