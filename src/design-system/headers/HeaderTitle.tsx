import type { ReactNode } from 'react'
import { Animated, type LayoutChangeEvent, type StyleProp, type TextStyle } from 'react-native'
import { type MultilangOptions, translate } from '@/design-system/text/translate'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'

type HeaderTitleProps = {
  /** Translation key of the title, shown in place of the children. */
  tx?: TextKey
  txOption?: MultilangOptions
  children?: ReactNode
  style?: Animated.WithAnimatedValue<StyleProp<TextStyle>>
  allowFontScaling?: boolean
  onLayout?: (event: LayoutChangeEvent) => void
}

/**
 * The navigator reserves less space than a round button takes, so a long title would reach under the button.
 */
const besideButton = { marginHorizontal: Spacing.M }

export function HeaderTitle(props: HeaderTitleProps) {
  const { tx, txOption, children, style, allowFontScaling = false, ...rest } = props
  useLanguage()
  return (
    <Animated.Text
      role="heading"
      numberOfLines={1}
      allowFontScaling={allowFontScaling}
      {...rest}
      style={tx ? style : [style, besideButton]}
    >
      {tx ? translate(tx, txOption) : children}
    </Animated.Text>
  )
}
