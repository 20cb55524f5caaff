import type { UserOverviewRecord } from '@/features/profiles'
import type { TextKey } from '@/i18n/textKeys'
import type { NotificationEntry } from '../api/serverRecords'
import {
  dataOf,
  getDescriptionTranslate,
  getMessagesTranslate,
  getNotiContentTranslate,
} from './wordNotification'

/** The signed-in user, and the users who occur in the page of notifications. */
export type Reader = { userId: string; userWallId: string; users: UserOverviewRecord[] }

/** The options for one name, two names, or one name and a number of others. */
function manyComments(entry: NotificationEntry) {
  const { userName, totalComment } = entry
  const { anotherUserName } = dataOf(entry)
  const others = totalComment - 1
  const named = anotherUserName ? 'double' : 'single'
  return {
    options: {
      context: anotherUserName && totalComment > 2 ? 'multi' : named,
      userName,
      anotherUserName,
      totalUser: others,
    },
    // The spaces prevent the same digit inside a name from being shown in bold.
    boldWords: [userName, anotherUserName, ` ${others} `],
  }
}

function manyReactions(entry: NotificationEntry) {
  const { totalLike } = entry
  if (totalLike > 2) return 'multi'
  return dataOf(entry).anotherUserName && totalLike === 2 ? 'double' : 'single'
}

export function formatNotiFeed(entry: NotificationEntry, { userWallId }: Reader) {
  const { userName, groupName, fromGroupId } = entry
  const excerpts = getDescriptionTranslate(entry)
  if (fromGroupId === userWallId && dataOf(entry).isUserWall) {
    const sentence = { options: { userName }, boldWords: [userName], excerpts }
    return getNotiContentTranslate('notification.userPostedYourWall', sentence)
  }
  return getNotiContentTranslate('notification.userPostedInGroup', {
    options: { userName, groupName },
    boldWords: [userName, groupName],
    excerpts,
  })
}

export function formatNotiComment(entry: NotificationEntry, { userId, userWallId, users }: Reader) {
  const { userName, groupName, ownerId, fromUserId, fromGroupId } = entry
  if (dataOf(entry).isReply === 'true') {
    return getNotiContentTranslate('notification.userReplyYourComment', manyComments(entry))
  }
  if (ownerId !== userId && ownerId === fromUserId) {
    const sentence = { options: { userName }, boldWords: [userName] }
    return getNotiContentTranslate('notification.userCommentOnTheirPost', sentence)
  }
  if (ownerId !== userId && fromGroupId !== userWallId) {
    const otherName = users.find((user) => user.userId === ownerId)?.displayName ?? ''
    return getNotiContentTranslate('notification.userCommentedOtherPost', {
      options: { userName, otherName, groupName },
      boldWords: [userName, otherName, groupName],
    })
  }
  return getNotiContentTranslate('notification.userCommentYourPost', manyComments(entry))
}

type Liked = { reaction: TextKey; like: TextKey; namesGroup?: true; quotes?: true }

/** The texts for a reaction to a post or a comment. Likes have texts of their own. */
const reactedTo = {
  postOnWall: {
    reaction: 'notification.userReactAPostInYourWall',
    like: 'notification.userLikeAPostInYourWall',
    namesGroup: true,
    quotes: true,
  },
  ownCommentOnWall: {
    reaction: 'notification.userReactYourCommentInYourWall',
    like: 'notification.userLikeYourCommentInYourWall',
  },
  ownComment: {
    reaction: 'notification.userReactYourCommentInGroup',
    like: 'notification.userLikeYourCommentInGroup',
    namesGroup: true,
  },
  ownPostOnWall: {
    reaction: 'notification.userReactYourPostInYourWall',
    like: 'notification.userLikeYourPostInYourWall',
    quotes: true,
  },
  ownPost: {
    reaction: 'notification.userReactYourPostInGroup',
    like: 'notification.userLikeYourPostInGroup',
    namesGroup: true,
    quotes: true,
  },
} satisfies Record<string, Liked>

function whatWasReactedTo(entry: NotificationEntry, { userId, userWallId }: Reader): Liked {
  const isOwn = entry.ownerId === userId
  const isOnWall = entry.fromGroupId === userWallId
  if (isOnWall && !isOwn) return reactedTo.postOnWall
  if (dataOf(entry).commentId) return isOnWall ? reactedTo.ownCommentOnWall : reactedTo.ownComment
  return isOnWall ? reactedTo.ownPostOnWall : reactedTo.ownPost
}

export function formatNotiLike(entry: NotificationEntry, reader: Reader) {
  const { userName, groupName, totalLike } = entry
  const { anotherUserName, reactIcon } = dataOf(entry)
  const { reaction, like, namesGroup, quotes } = whatWasReactedTo(entry, reader)
  const context = manyReactions(entry)
  return getNotiContentTranslate(reactIcon === 'like' ? like : reaction, {
    options: { context, userName, anotherUserName, groupName, totalLike: totalLike - 1 },
    boldWords: [userName, namesGroup && groupName, anotherUserName],
    excerpts: quotes && getDescriptionTranslate(entry),
  })
}

export function formatNotiMention(entry: NotificationEntry) {
  const { userName, groupName } = entry
  if (dataOf(entry).commentId) {
    return getNotiContentTranslate('notification.userMentionInComment', manyComments(entry))
  }
  return getNotiContentTranslate('notification.userMentionInAPostInGroup', {
    options: { userName, groupName },
    boldWords: [userName, groupName],
  })
}

export const formatNotiHotnews = (userName: string) =>
  getNotiContentTranslate('notification.userPinnedAHotnews', { options: { userName }, boldWords: [userName] })

export const formatNotiConnect = (fromUser: string, isMutual: boolean) =>
  getNotiContentTranslate(isMutual ? 'notification.messageFullConnect' : 'notification.messageLessConnect', {
    options: { fromUser },
    boldWords: [fromUser],
  })

export function formatChangedRole(entry: NotificationEntry) {
  const { userName: adminName, groupName } = entry
  const context: string = dataOf(entry).changedRole ?? ''
  return getNotiContentTranslate('notification.changeRoleGroupTo', {
    options: { context, adminName, groupName },
    boldWords: [groupName, context, adminName, ...getMessagesTranslate('notification.roleName', { context })],
  })
}
