import type { FeedItem } from '@/features/feed'
import { askGroups } from '@/features/groups-events'
import { WorkServices } from '@/features/work'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { orElse } from '@/foundation/helpers/orElse'
import { withHeadStart } from '@/foundation/helpers/withHeadStart'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { HomeApi_V1 } from '../api/HomeApi_V1'
import type { ServerQuickAction } from '../api/serverRecords'
import type { HotnewsContent, HotnewsRecord, QuickActionRecord } from '../model/HomeStore'

const NEWEST = { offset: 0, limit: 5 }

const inEveryLanguage = <Content>(write: (code: AppLanguageCode) => Content) =>
  Object.fromEntries(LANGUAGE_LIST_WITH_PRIORITY.map((code) => [code, write(code)])) as Record<
    AppLanguageCode,
    Content
  >

function toQuickAction(action: ServerQuickAction): QuickActionRecord[] {
  const { quickActionId: id, icon, link, mobile, multiLanguageData } = action ?? {}
  if (!id || mobile !== true || !multiLanguageData) return []
  const content = inEveryLanguage((code) => {
    const own = multiLanguageData[LanguageHelper.encodeLang(code)]
    const fallback = multiLanguageData.en ?? Object.values(multiLanguageData).find(Boolean)
    // `??` keeps a text that administrators have left empty on purpose.
    return {
      displayName: own?.displayName ?? fallback?.displayName ?? '',
      description: own?.description ?? fallback?.description ?? '',
    }
  })
  return [{ id, icon: icon ?? '', link: link ?? '', mobile, content }]
}

function toHotnews(post: FeedItem): HotnewsRecord[] {
  const { id, author, createdAt, mention, multilangContent, defaultLanguages } = post
  // The post can have further versions, which have pictures but no text.
  const first = multilangContent[defaultLanguages[0]]
  if (!first) return []
  const content = inEveryLanguage((code): HotnewsContent => {
    const { message, htmlMessage, attachment } =
      (defaultLanguages.includes(code) ? multilangContent[code] : undefined) ?? first
    const picture = attachment?.media?.length ? attachment.media[0] : attachment?.link
    return {
      message: message ?? '',
      htmlMessage,
      subject: '',
      image: picture?.thumbnail ?? '',
      mention: mention ?? {},
    }
  })
  return [{ feedId: id, author: author?.displayName ?? '', lastActived: Number(createdAt) || 0, content }]
}

/** The requests of the home screen. `withHeadStart` lets the first ones start before the screen renders. */
export const HomeServices = {
  getPendingWork: withHeadStart(() => WorkServices.getPendingWork()),

  getQuickActionList: withHeadStart(async () => {
    const { data: body } = await HomeApi_V1.getQuickActionList()
    if (!Array.isArray(body?.data)) throw new Error('No list of quick actions')
    return body.data.flatMap(toQuickAction)
  }),

  /** The newest posts of the company. */
  getHotNewsList: withHeadStart(async (language: string) => {
    const { listFeed } = await askGroups.getFeedsInGroup(NEWEST, language)
    return listFeed.flatMap(toHotnews)
  }),

  /** Runs in the background. Errors are ignored. */
  readHotnews: orElse(undefined)(async (news: { feedId: string }) => {
    await HomeApi_V1.readHotnews(news)
  }),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    HomeServices: typeof HomeServices
  }
}
registerServices({ HomeServices })
