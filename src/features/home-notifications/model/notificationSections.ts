import { translate } from '@/design-system/text/translate'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import type { NotificationItem } from './NotificationModel'

type Day = 'today' | 'yesterday' | 'others'

export type NotificationSection = {
  txTitle: TextKey
  /** Translated into the current app language at each access. */
  readonly title: string
  data: NotificationItem[]
}

const createSection = (day: Day): NotificationSection => {
  const txTitle = `notification.${day}` as const
  return {
    txTitle,
    get title() {
      return translate(txTitle)
    },
    data: [],
  }
}

/**
 * Groups notifications by day, relative to `date`. They are sorted newest first, so everything after the
 * first one in "others" is also in "others".
 */
export function sectionsOf(notifications: readonly NotificationItem[], date: string): NotificationSection[] {
  const start = dayjs(date)
  const today = start.valueOf()
  const [yesterday, tomorrow] = [-1, 1].map((days) => start.add(days, 'day').valueOf())
  const dayOf = ({ createdTime }: NotificationItem): Day => {
    if (createdTime >= tomorrow || createdTime < yesterday) return 'others'
    return createdTime >= today ? 'today' : 'yesterday'
  }

  const sections = new Map<Day, NotificationSection>()
  let day: Day = 'today'
  for (const notification of notifications) {
    // A notification without a time stays in the section of the previous one.
    if (day !== 'others' && notification.createdTime) day = dayOf(notification)
    const section = sections.get(day) ?? createSection(day)
    section.data.push(notification)
    sections.set(day, section)
  }
  return [...sections.values()]
}
