import { decodeHashTags, encodeHashTags } from '@/foundation/utils/hashTagShield'
import { dayjs } from '@/i18n/dayjs'
import { formatMultilangContent, removeNullObjectEntries } from '@/i18n/helpers/multilingual'
import type {
  ServerComment,
  ServerContact,
  ServerFeed,
  ServerFeedEntry,
  ServerGroup,
} from '../api/serverRecords'
import type { FeedComment } from '../model/FeedComment'
import {
  type FeedItem,
  type FeedSupportContact,
  type GroupRole,
  type MentionMap,
  USER_WALL_CATEGORY,
} from '../model/FeedItem'
import { formatUserReaction, INITIAL_COMMENT_REACTION, updateFeedReaction } from '../model/reactions'
import { FeedFormatHelper } from './formatFeedAttachment'
import { formatMultilangData } from './formatMultilangData'

export type ExpireStatus = 'expired' | 'expire-today' | 'expire-tomorrow' | 'normal'

const ANONYMOUS: GroupRole = {
  roleId: 'ANONYMOUS',
  enableEvent: false,
  enablePinHotNew: false,
  enablePost: false,
}

export function getCurrentUserRole(entry: ServerFeedEntry, feedId: string): GroupRole | undefined {
  if (entry.currentUserRole) return entry.currentUserRole
  return entry.currentUserRoles ? entry.currentUserRoles[feedId] : ANONYMOUS
}

/** On a wall, the owner's connections may react and comment. In a group this depends on the user's role. */
export const checkInteractionEnable = (group: ServerGroup, role?: GroupRole, connected?: boolean) =>
  group.categoryId === USER_WALL_CATEGORY
    ? (connected ?? true)
    : role?.enableComment === true || role?.roleId === 'ADMIN'

function formatSupportContact(contact: ServerContact): FeedSupportContact {
  const { supportContactId, type, domain, title, department, avatar } = contact
  return {
    supportContactId,
    type,
    domain: domain ?? '',
    title: title ?? '',
    department: department ?? '',
    multiLanguageData: formatMultilangContent(removeNullObjectEntries(contact.multiLanguageData ?? {})),
    ...(avatar ? { avatar } : {}),
  }
}

function buildFeed(entry: ServerFeedEntry, appLang: string): FeedItem {
  const feed = entry.feed ?? ({} as ServerFeed)
  const languages = formatMultilangData(feed, appLang)
  const author = entry.users[feed.fromUserId]
  const group = entry.groups[feed.privacyGroupId]
  if (!author || !group) throw new Error('A post needs its author and its group')
  const currentUserRole = getCurrentUserRole(entry, feed.feedId)
  const hasCounts = Object.keys(feed.totalReaction ?? {}).length > 0
  const supportContacts = (feed.supportContacts ?? []).filter(Boolean)

  return {
    id: feed.feedId,
    author,
    authorRoleGroup: feed.authorRoleGroup,
    createdAt: feed.createdTime ?? 0,
    currentUserRole,
    group: {
      ...group,
      id: group.groupId,
      domainUserOwnerGroup: entry.users[group.createdUserId ?? '']?.domain,
    },
    interactionEnabled: checkInteractionEnable(group, currentUserRole, entry.connected),
    mention: formatMentions(feed.mentionData),
    supportContacts: supportContacts.length ? supportContacts.map(formatSupportContact) : undefined,
    dynamicLink: feed.dynamicLink,
    totalComment: feed.totalComment,
    totalReaction: hasCounts
      ? formatUserReaction(feed.totalReaction, feed.userReacted)
      : INITIAL_COMMENT_REACTION,
    isFromUserWall: feed.postToUserWall === true && group.categoryId === USER_WALL_CATEGORY,
    isPin: feed.isPin ?? false,
    expirationDate: feed.expirationDate ?? '',
    startDate: feed.startDate ?? '',
    isPublic: feed.isPublish,
    totalView: feed.totalView ?? 0,
    ...languages,
  }
}

// Both run in linear time, because a post may be long and full of "<".
const TAG_TEXT_TAG = /^[^<\r\n]*<.[^>\r\n]*>.[^<\r\n]*<.[^>\r\n]*>/m
const CLOSED_TAG = /^[^<\r\n]*<.+\/>/m

/** Uses the account name if a user has no display name, because a mention needs a name to show. */
export const withName = <Person extends { displayName?: string | null; domain?: string | null }>(
  person: Person,
) => ({ ...person, displayName: person.displayName || person.domain || '' })

/** Adds the user ids, which the server may send only as keys, and removes users who no longer exist. */
const formatMentions = (mentions?: MentionMap | null): MentionMap | undefined =>
  mentions
    ? Object.fromEntries(
        Object.entries(mentions).flatMap(([userId, person]) =>
          person ? [[userId, { ...withName(person), userId }]] : [],
        ),
      )
    : undefined

export const FeedHelper = {
  updateFeedReaction,
  formatSupportContact,
  encodeHashTags,
  decodeHashTags,

  /** Converts a post from the server. Throws unless it has an author, a group, and a text or attachments. */
  formatFeed(entry: ServerFeedEntry, appLang: string): FeedItem {
    try {
      return buildFeed(entry, appLang)
    } catch {
      throw new Error('Invalid feed origin')
    }
  },

  formatUserComment({
    rawComment,
    feedId,
    parentCommentId,
  }: {
    rawComment: ServerComment
    feedId: string
    parentCommentId?: string
  }): FeedComment {
    return {
      id: rawComment.commentId,
      feedId,
      parentCommentId,
      message: String(rawComment.message ?? ''),
      updatedTime: rawComment.createdTime ?? '',
      author: withName(rawComment.user),
      attachment: FeedFormatHelper.formatCommentAttachment(rawComment.attachment),
      status: 'Success',
      mention: formatMentions(rawComment.mentionData),
      totalReply: rawComment.totalReply,
      totalReaction: formatUserReaction(rawComment.totalReaction, rawComment.userReacted),
      edited: rawComment.edited,
      admin: rawComment.admin,
      role: rawComment.user.roleGroup,
      hasReplyComment: (rawComment.totalReply ?? 0) > 0,
      replyComments: [],
      replyCommentPage: 0,
      isLastComment: true,
    }
  },

  getFeedExpireStatus(date: Parameters<typeof dayjs>[0]): ExpireStatus {
    const now = dayjs()
    const end = dayjs(date)
    if (end.isBefore(now)) return 'expired'
    if (end.isSame(now, 'day')) return 'expire-today'
    return end.isSame(now.add(1, 'day'), 'day') ? 'expire-tomorrow' : 'normal'
  },

  /** False if the post has markup in any language, because the composer edits only plain text. */
  checkFeedCanEditContent: ({ multilangContent }: Pick<FeedItem, 'multilangContent'>) =>
    !Object.values(multilangContent).some(
      ({ message }) => TAG_TEXT_TAG.test(message) || CLOSED_TAG.test(message),
    ),
}
