import { memo } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'

type Props = {
  /** Timestamp in milliseconds, or 0 if unknown. */
  time: number
  style?: StyleProp<TextStyle>
}

export const TimeAgo = memo(
  function TimeAgo({ time, style }: Props) {
    useLanguage()
    useMinuteOfReturn()
    return <BaseText style={[styles.text, style]}>{dayjs(time || null).fromNow()}</BaseText>
  },
  (before, after) => before.time === after.time,
)

const styles = StyleSheet.create({
  text: { alignSelf: 'flex-start', color: AppTheme.neutral_7 },
})
