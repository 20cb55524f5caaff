import type { UserOverviewRecord } from '@/features/profiles'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { loadAllLanguages } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crash'
import { NotificationApi_V2 } from '../api/NotificationApi_V2'
import { NotificationModel, type NotificationRecord } from '../model/NotificationModel'

type Ask = { userId: string; userWallId: string; offset: number; limit: number }

export type NotificationPage = {
  data: NotificationRecord[]
  /** How many entries the server sent, those included that cannot be shown. */
  received: number
  /** Unseen notifications, in the whole list. */
  totalIndicator?: number
}

/** What a failed request gives. A page that the server sent empty looks the same and is another object. */
export const FAILED_PAGE: NotificationPage = Object.freeze({ data: [], received: 0 })

async function fetchPage({ userId, userWallId, ...part }: Ask): Promise<NotificationPage> {
  // They are worded in every language, by code that the start does without.
  const [{ data: body }, { NotificationFormatter }] = await Promise.all([
    NotificationApi_V2.getNotifications(part),
    import('./NotificationFormatter'),
    loadAllLanguages(),
  ])
  const page = body?.data
  if (!page?.notifications || !page.users || !page.viewedList) throw new Error('Not found')
  const entries = Object.values(page.notifications)
  const users: UserOverviewRecord[] = Object.values(page.users).filter(Boolean)

  const known = new Set<string>()
  const data = entries.filter(Boolean).flatMap((sent) => {
    try {
      const entry = NotificationFormatter.fillGaps(sent, users)
      const content = NotificationFormatter.formatContent(entry, { userId, userWallId, users })
      if (!content) return []
      const record = {
        ...NotificationFormatter.getFormattedNotiWithoutContent(entry, users, page.viewedList),
        content,
      }
      // A second row of the same id would tear a hole into the list.
      if (!NotificationModel.is(record) || known.has(record.notificationId)) return []
      known.add(record.notificationId)
      return [record]
    } catch (error) {
      crashReporter.recordError(error)
      return []
    }
  })
  return { data, received: entries.length, totalIndicator: page.totalUnseen }
}

const regardless = async (call: Promise<unknown>) => {
  await call.catch(() => undefined)
  return true
}

/** No operation fails: each gives its neutral value instead. */
export const NotificationServices = {
  fetchNotification: (ask: Ask) => fetchPage(ask).catch(() => FAILED_PAGE),
  viewNotification: (notificationId: string) =>
    regardless(NotificationApi_V2.viewNotification(notificationId)),
  markSeenAll: () => regardless(NotificationApi_V2.markSeenAll()),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    NotificationServices: typeof NotificationServices
  }
}
registerServices({ NotificationServices })
