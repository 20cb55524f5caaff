import { translate } from '@/design-system/text/translate'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import type { NotificationItem } from './NotificationModel'

type Day = 'today' | 'yesterday' | 'others'

export type NotificationSection = {
  txTitle: TextKey
  /** In the language of whoever reads it just now. */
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

/** The notifications by day, as seen from one. They come newest first: behind the first older one all are older. */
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
    // One whose time is not known stays with those before it.
    if (day !== 'others' && notification.createdTime) day = dayOf(notification)
    const section = sections.get(day) ?? createSection(day)
    section.data.push(notification)
    sections.set(day, section)
  }
  return [...sections.values()]
}
