import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import type { ShiftMap } from '../../model/eform'
import { type Half, holdsHalf } from '../../model/shifts'

type Props = {
  data: ShiftMap
  /** The part of each day that can be requested, according to the schedule. The other half is disabled. */
  originDay: ShiftMap
  isAllowEdit: boolean
  onEdit: (day: string, half: Half) => void
}

const LACKING: Record<Half, string> = { morning: 'afternoon', afternoon: 'morning' }
const halves = ['morning', 'afternoon'] as const

/** The days of a request, with a check box for each half. */
export const ShiftEditBox = memo(function ShiftEditBox({ data, originDay, isAllowEdit, onEdit }: Props) {
  useLanguage()
  return (
    <View style={styles.list}>
      {Object.entries(data).map(([day, shift]) => {
        const date = dayjs(day).format(DATE_TIME_LOCALE_FORMAT.common)
        return (
          <View key={day} style={styles.day}>
            <BaseText variant="subtitle2" fontStyle="medium">
              {date}
            </BaseText>
            <View style={styles.halves}>
              {halves.map((half) => (
                <View key={half} style={styles.half}>
                  <CheckBox
                    label={translate(`general.${half}`)}
                    accessibilityLabel={`${date}, ${translate(`general.${half}`)}`}
                    isSelected={holdsHalf(shift, half)}
                    disabled={!isAllowEdit || originDay[day] === LACKING[half]}
                    onPress={() => onEdit(day, half)}
                  />
                </View>
              ))}
            </View>
          </View>
        )
      })}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  list: { marginTop: Spacing.XS, gap: Spacing.XS },
  day: { gap: Spacing.S, padding: Spacing.M, borderRadius: Radius.S, backgroundColor: Colors.grey_15 },
  halves: { flexDirection: 'row' },
  half: { flex: 1 },
})
