import type { ReactNode } from 'react'
import { Animated, type LayoutChangeEvent, type StyleProp, type TextStyle } from 'react-native'
import { type MultilangOptions, translate } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'

type HeaderTitleProps = {
  /** Shown, translated, in place of the children. */
  tx?: TextKey
  txOption?: MultilangOptions
  children?: ReactNode
  style?: Animated.WithAnimatedValue<StyleProp<TextStyle>>
  allowFontScaling?: boolean
  onLayout?: (event: LayoutChangeEvent) => void
}

export function HeaderTitle({ tx, txOption, children, allowFontScaling = false, ...rest }: HeaderTitleProps) {
  useLanguage()
  return (
    <Animated.Text role="heading" numberOfLines={1} allowFontScaling={allowFontScaling} {...rest}>
      {tx ? translate(tx, txOption) : children}
    </Animated.Text>
  )
}
