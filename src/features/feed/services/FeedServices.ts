import { DEFAULT_USER_REACT_DATA } from '@/foundation/constants/AppConstants'
import { isCompanyMail } from '@/foundation/helpers/companyMail'
import { orElse } from '@/foundation/helpers/orElse'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { isMissing } from '@/foundation/http/isMissing'
import { payloadOf } from '@/foundation/http/payloadOf'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { UtilApi } from '@/foundation/utils/UtilApi'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { buildConstants } from '@/platform/build-constants'
import { FeedApi, type ShareableUserSearch, type ViewMetric } from '../api/FeedApi'
import type {
  CommentBody,
  CommentEdit,
  LinkPreviewAnswer,
  ReactedUserPage,
  ServerFeedPage,
} from '../api/serverRecords'
import type { FeedItem, FeedPerson, FeedSupportContact } from '../model/FeedItem'
import { askFeed } from './askFeed'
import { CoreServices } from './CoreServices'
import { FeedHelper, withName } from './FeedHelper'

export interface CreateFeedInput {
  content: string
  /** The group or wall to post to. */
  groupId: string
  /** The server's language code. */
  langCode: string
  hashtag: string[]
  attachment?: { type: string; data: unknown }[]
  contact?: Pick<FeedSupportContact, 'type' | 'supportContactId'> | null
  isNotifyGroupMail?: boolean
  startDate?: string
  expirationDate?: string
}

export type FeedPage = { listFeed: FeedItem[]; canPost: boolean }

/** The result of a failed request. An empty page from the server is equal to it, but another object. */
export const FAILED_PAGE: FeedPage = Object.freeze({ listFeed: [], canPost: false })

const orNothing = orElse(undefined)
const orFalse = orElse(false)
const orNobody = orElse([])

async function storedComment<T>(call: Promise<ApiAnswer<T>>): Promise<T> {
  const comment = await payloadOf(call)
  if (!comment) throw new Error('Invalid comment response')
  return comment
}

const toServerAttachment = ({ type, data }: { type: string; data: unknown }) => {
  if (type === 'image') return { type: 'IMAGE', image: [data] }
  if (type === 'video') return { type: 'VIDEO', video: data }
  return type === 'link' ? { type: 'LINK', link: data } : { type: 'FILE', file: data }
}

const reactedUsers = orElse<ReactedUserPage>(DEFAULT_USER_REACT_DATA)(askFeed.getReactedUsers)

type Receiver = Pick<FeedPerson, 'domain' | 'workingEmail'>

function mailAddress({ domain, workingEmail }: Receiver) {
  if (domain.includes('@')) return domain
  // The company has addresses with several endings.
  if (workingEmail && isCompanyMail(workingEmail)) return workingEmail
  const { COMPANY_MAIL_DOMAIN } = buildConstants
  if (!domain || !COMPANY_MAIL_DOMAIN) throw new Error('No mail address')
  return `${domain}@${COMPANY_MAIL_DOMAIN}`
}

/**
 * Loads one page of users to whom a post can be sent by e-mail. Like the next function it rejects if the
 * request fails, so that a list can tell a failure from an empty result.
 */
export async function findShareableUsers(search: ShareableUserSearch) {
  const { users } = (await FeedApi.searchShareableUser(search)).data
  return Array.isArray(users) ? (users as FeedPerson[]) : []
}

export async function findMentionUsers(textSearch: string, groupId?: string) {
  const { users } = (await FeedApi.searchMentionUsers(textSearch, groupId)).data
  return (users as FeedPerson[])
    .filter((person) => person?.displayName || person?.domain)
    .map(withName)
    .map(({ userId, domain, displayName, title, avatar, department, workingEmail }) => ({
      userId,
      domain,
      displayName,
      title,
      avatar,
      department,
      workingEmail,
    }))
}

/**
 * Requests for posts and comments. A failed request returns a neutral value, except where the caller needs
 * the error: sending and editing a comment, reacting to a post and loading a link preview reject.
 */
export const FeedServices = {
  async getFeeds(offset: number, limit: number, appLang: string): Promise<FeedPage> {
    try {
      const page: Partial<ServerFeedPage> = (await FeedApi.getFeeds(offset, limit)).data
      if (page.feeds && page.users && page.groups) {
        return CoreServices.formatFeedList(page as ServerFeedPage, appLang)
      }
      return page.feedIds?.length === 0 ? { listFeed: [], canPost: false } : FAILED_PAGE
    } catch {
      return FAILED_PAGE
    }
  },

  getFeedDetail: orNothing(askFeed.getFeedDetail),

  getFeedReactedUsers: (feedId: string, emojiId: string, offset: number, limit: number) =>
    reactedUsers({ feedId, emojiId, offset, limit }),

  createFeed: orNothing(async (input: CreateFeedInput) => {
    const { content, groupId, langCode, hashtag, attachment = [], contact } = input
    const { data } = await FeedApi.createFeed({
      multiLanguageData: {
        [langCode]: {
          message: content,
          listHashtag: hashtag,
          attachment: attachment.map(toServerAttachment),
        },
      },
      privacyGroupId: groupId,
      isSendMail: input.isNotifyGroupMail ?? false,
      startDate: input.startDate,
      expirationDate: input.expirationDate,
      ...(contact && {
        supportContacts: [{ type: contact.type, supportContactId: contact.supportContactId }],
      }),
    })
    return FeedHelper.formatFeed(data, LanguageHelper.decodeLang(langCode))
  }),

  pinFeed: orFalse(async (feedId: string, groupId: string) => {
    await FeedApi.pinFeed(feedId, groupId)
    return true
  }),
  unpinFeed: orFalse(async (feedId: string, groupId: string) => {
    await FeedApi.unpinFeed(feedId, groupId)
    return true
  }),
  // A post that someone else has already deleted counts as deleted, too.
  deleteFeed: (feedId: string) => FeedApi.deleteFeed(feedId).then(() => true, isMissing),

  async reactFeed(reaction: { feedId: string; action: string }) {
    await FeedApi.reactFeed(reaction)
    return true
  },

  getCommentList: orElse([])(askFeed.getCommentList),

  async commentFeed(comment: CommentBody) {
    const rawComment = await storedComment(FeedApi.commentFeed(comment))
    const { feedId, parentCommentId } = comment
    return FeedHelper.formatUserComment({ rawComment, feedId, parentCommentId })
  },

  reactComment: orFalse(async (feedId: string, commentId: string, reactIcon: string) => {
    await FeedApi.reactComment(feedId, commentId, reactIcon)
    return true
  }),

  getCommentReactions: (feedId: string, commentId: string, emojiId: string, offset: number, limit: number) =>
    reactedUsers({ feedId, commentId, emojiId, offset, limit }),

  /** Returns the edit itself, because the response does not contain the mentioned users. */
  async editComment(edit: CommentEdit) {
    await storedComment(FeedApi.editComment(edit))
    return edit
  },

  deleteComment: (commentId: string) => payloadOf(FeedApi.deleteComment(commentId)).then(Boolean, isMissing),

  searchShareableUser: orNobody(findShareableUsers),

  shareEmail: orFalse(async ({ feedId, userList }: { feedId: string; userList: Receiver[] }) => {
    await FeedApi.shareEmail({ feedId, toEmails: userList.map(mailAddress) })
    return true
  }),

  searchMentionUsers: orNobody(findMentionUsers),

  feedMetrics: orNothing(async (metric: ViewMetric) => (await FeedApi.feedMetrics(metric)).data),

  async parseLink({ url }: { url: string }): Promise<LinkPreviewAnswer> {
    return (await UtilApi.parseLink(url)).data
  },
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    FeedServices: typeof FeedServices
    CoreServices: typeof CoreServices
  }
}
registerServices({ FeedServices, CoreServices })
