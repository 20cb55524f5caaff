import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronLeft } from '@/design-system/icons/ChevronLeft'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { stepBack } from '@/foundation/navigation/stepBack'
import { useLanguage } from '@/i18n/useLanguage'

export type ScreenHeaderBackProps = {
  /** Ready text, not a translation key. */
  title?: string
  /** Drawn in place of the title. */
  children?: ReactNode
  /** Called in place of going back one screen. */
  onBack?: () => void
  backButtonStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /** Centres the title on the whole header row, whatever else the row contains. */
  centered?: boolean
}

/** Back chevron and title, for a screen that provides its own header row around them. */
export function ScreenHeaderBack({
  title,
  children,
  onBack,
  backButtonStyle,
  titleStyle,
  centered = false,
}: ScreenHeaderBackProps) {
  const { primary } = useTheme()
  useLanguage()
  const content = children ?? (
    <BaseText variant="h4" fontStyle="semi-bold" numberOfLines={centered ? 1 : undefined} style={titleStyle}>
      {title}
    </BaseText>
  )
  return (
    <>
      <Touchable
        // Screens make the button 36 points wide: this enlarges its touch area to 44.
        hitSlop={4}
        accessibilityLabel={translate('general.goBack')}
        style={backButtonStyle}
        onPress={() => stepBack(onBack)}
      >
        <ChevronLeft width={responsiveWidth(16)} height={responsiveHeight(16)} color={primary} />
      </Touchable>
      {centered ? <View style={styles.centred}>{content}</View> : content}
    </>
  )
}

const styles = StyleSheet.create({
  centred: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 40,
    right: 40,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
