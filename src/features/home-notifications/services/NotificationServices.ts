import type { UserOverviewRecord } from '@/features/profiles'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { loadAllLanguages } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crash'
import { NotificationApi_V2 } from '../api/NotificationApi_V2'
import { NotificationModel, type NotificationRecord } from '../model/NotificationModel'

type Ask = { userId: string; userWallId: string; offset: number; limit: number }

export type NotificationPage = {
  data: NotificationRecord[]
  /** The number of entries in the response, including those that cannot be shown. */
  received: number
  /** The number of unseen notifications in the whole list. */
  totalIndicator?: number
}

/** The result of a failed request. Compare by identity, because an empty page has the same content. */
export const FAILED_PAGE: NotificationPage = Object.freeze({ data: [], received: 0 })

async function fetchPage({ userId, userWallId, ...part }: Ask): Promise<NotificationPage> {
  // Notifications get texts in all languages. The code for that is loaded on demand, for a fast app start.
  const [{ data: body }, { NotificationFormatter }] = await Promise.all([
    NotificationApi_V2.getNotifications(part),
    import('./NotificationFormatter'),
    loadAllLanguages(),
  ])
  const page = body?.data
  if (page?.notifications === undefined || page.users === undefined) throw new Error('Not found')
  // A new colleague has none yet, for which the server can send null.
  const entries = Object.values(page.notifications ?? {})
  const users: UserOverviewRecord[] = Object.values(page.users ?? {}).filter(Boolean)

  const known = new Set<string>()
  const data = entries.filter(Boolean).flatMap((sent) => {
    try {
      const entry = NotificationFormatter.fillGaps(sent, users)
      const content = NotificationFormatter.formatContent(entry, { userId, userWallId, users })
      if (!content) return []
      const record = {
        ...NotificationFormatter.getFormattedNotiWithoutContent(entry, users, page.viewedList ?? []),
        content,
      }
      // Skip duplicates, because two rows with the same key leave a gap in the list.
      if (!NotificationModel.is(record) || known.has(record.notificationId)) return []
      known.add(record.notificationId)
      return [record]
    } catch (error) {
      crashReporter.recordError(error)
      return []
    }
  })
  // JavaScript changes the order of the response if it is an object whose keys are numbers.
  data.sort((one, other) => other.createdTime - one.createdTime)
  return { data, received: entries.length, totalIndicator: page.totalUnseen }
}

const regardless = async (call: Promise<unknown>) => {
  await call.catch(() => undefined)
  return true
}

/** None of these functions throws. If the request fails, they return `FAILED_PAGE` or true. */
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
