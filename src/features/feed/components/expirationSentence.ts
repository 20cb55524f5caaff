import { translate } from '@/design-system/text/translate'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import { type ExpireStatus, FeedHelper } from '../services/FeedHelper'

export type ExpirationDates = {
  start?: string | Date | null
  end?: string | Date | null
  /** True on a post, false in the composer. */
  isFeedScreen?: boolean
  isPublished?: boolean
}

type Sentence = { text: string; boldWords: string[]; tone: 'border' | 'warning' | 'error' }

const format = (date: ExpirationDates['end']) => (date ? dayjs(date).format('lll') : '')
const calendar = (date: ExpirationDates['end']) => dayjs(date).calendar()

const byStatus: Record<ExpireStatus, (end: ExpirationDates['end']) => Sentence> = {
  'expire-today': (end) => withDate('orvex.post.feedExpireToday', calendar(end), 'warning'),
  'expire-tomorrow': (end) => withDate('orvex.post.feedExpireTomorrow', calendar(end), 'warning'),
  normal: (end) => withDate('orvex.post.feedExpireAt', format(end), 'border'),
  expired: () => ({
    text: translate('orvex.post.feedExpired'),
    boldWords: [translate('orvex.post.expired')],
    tone: 'error',
  }),
}

const withDate = (key: TextKey, dateTime: string, tone: Sentence['tone']): Sentence => ({
  text: translate(key, { dateTime }),
  boldWords: [dateTime],
  tone,
})

/** Returns the text of the expiration bar, its bold words and the colour of the border. */
export function expirationSentence({ start, end, isFeedScreen, isPublished }: ExpirationDates): Sentence {
  if (isFeedScreen && isPublished) return byStatus[FeedHelper.getFeedExpireStatus(end)](end)
  const startDate = format(start)
  const endDate = format(end)
  const text = (key: TextKey, boldWords: string[]): Sentence => ({
    text: translate(key, { startDate, endDate }),
    boldWords,
    tone: 'border',
  })
  if (!start) return text('orvex.post.feedExpireWithEndDate', [endDate])
  if (isFeedScreen) return text('orvex.post.feedPostAtStartDate', [startDate])
  return end
    ? text('orvex.post.feedExpireWithBothDate', [startDate, endDate])
    : text('orvex.post.feedExpireWithStartDate', [startDate])
}
