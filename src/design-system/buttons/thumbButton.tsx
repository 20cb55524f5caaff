import type { IconComponent } from '@/design-system/icons/drawing/types'
import { translate } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { Touchable, type TouchableProps } from './Touchable'

export type ThumbButtonProps = Omit<TouchableProps, 'children'> & {
  /** Draws the filled thumb. */
  default?: boolean
}

/** `hitSlop` of small round buttons. */
export const smallReach = { left: 10, right: 10, top: 5, bottom: 5 }

/** Creates a button with a thumb icon, which can be filled or outlined. */
export const thumbButton = (name: TextKey, Filled: IconComponent, Outlined: IconComponent) =>
  function ThumbButton({ default: filled = false, delayPressIn, ...rest }: ThumbButtonProps) {
    return (
      <Touchable
        hitSlop={smallReach}
        accessibilityLabel={translate(name)}
        aria-pressed={filled}
        accessibilityState={{ selected: filled }}
        {...rest}
        delayPressIn={delayPressIn ?? 0}
      >
        {filled ? <Filled /> : <Outlined />}
      </Touchable>
    )
  }
