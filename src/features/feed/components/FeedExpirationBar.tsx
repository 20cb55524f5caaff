import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ClockLineIcon } from '@/design-system/icons/ClockLineIcon'
import { SettingIcon } from '@/design-system/icons/SettingIcon'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { useLanguage } from '@/i18n/useLanguage'
import { type ExpirationDates, expirationSentence } from './expirationSentence'

export type FeedExpirationBarProps = ExpirationDates & {
  /** Colours the border when the post expires soon or has expired. */
  isHandleStatus?: boolean
  isShowClockPrefix?: boolean
  isShowSetting?: boolean
  onPressSetting?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Tells when a post is published and when it expires. */
export function FeedExpirationBar(props: FeedExpirationBarProps) {
  useLanguage()
  useMinuteOfReturn()
  const { isHandleStatus, isShowClockPrefix = true, isShowSetting } = props
  const { text, boldWords, tone } = expirationSentence(props)
  return (
    <View testID="expiration-bar" style={[styles.frame, isHandleStatus && styles[tone], props.style]}>
      {isShowClockPrefix ? <ClockLineIcon width={20} color={Colors.text} /> : null}
      <View style={[styles.sentence, props.textStyle as StyleProp<ViewStyle>]}>
        <TextHighlighter text={text} boldWords={boldWords} />
      </View>
      {isShowSetting ? <SettingButton onPress={props.onPressSetting} /> : null}
    </View>
  )
}

function SettingButton({ onPress }: { onPress?: () => void }) {
  const { primary } = useTheme()
  return (
    <Touchable hitSlop={8} accessibilityLabel={translate('general.settings')} onPress={onPress}>
      <SettingIcon stroke={primary} width={20} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.XS,
    borderWidth: 0.5,
    borderRadius: Radius.S,
    borderColor: Colors.border,
  },
  sentence: { flex: 1 },
  border: { borderColor: Colors.border },
  warning: { borderColor: Colors.warning },
  error: { borderColor: Colors.error },
})
