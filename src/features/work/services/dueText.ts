import { translate } from '@/design-system/text/translate'
import { dayjs } from '@/i18n/dayjs'

/** The due time as text: only the time if it is today, or else time and date. */
export function dueText(expiredTime?: string | null, now = dayjs()) {
  const due = dayjs(expiredTime ?? '')
  if (!due.isValid()) return ''
  if (now.isAfter(due)) return translate('expense.dueIn_zero')
  return due.format(due.isSame(now, 'day') ? 'HH:mm' : 'HH:mm MMM D, YYYY')
}
