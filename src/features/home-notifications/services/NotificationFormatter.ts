import type { UserOverviewRecord } from '@/features/profiles'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { NotificationEntry } from '../api/serverRecords'
import { forAll, ENotificationTemplate as T, templateGroups } from '../model/ENotificationTemplate'
import type { NotificationContents, NotificationRecord } from '../model/NotificationModel'
import * as social from './formatSocial'
import * as work from './formatWork'
import { decodeNotiHTMLToText } from './wordNotification'

/** The languages that the back end has worded it in. */
const wordedIn = ({ multiLanguageData }: NotificationEntry) =>
  Object.entries(multiLanguageData ?? {}).filter(([, text]) => text?.message)

/** The back end words it, in the languages that it knows. Without any text the sentence is empty. */
function formatNotiAnniversary(entry: NotificationEntry): NotificationContents {
  const { groupName } = entry
  // Of two texts for one language the first counts.
  const worded = wordedIn(entry)
  return LanguageHelper.remapDataWithPriorityLang(Object.fromEntries(worded.reverse()), ({ message }) => ({
    boldWords: [groupName],
    message: decodeNotiHTMLToText(message),
  }))
}

const BOLD_WORDS = /<b>(.+?)<\/b>/g

/** Worded by the back end as well; nothing when it has left out which transaction it is about. */
function formatNotiExpense(entry: NotificationEntry): NotificationContents | undefined {
  const { multiLanguageData, customData } = entry
  if (!multiLanguageData || !customData || !('transactionId' in customData)) return undefined
  const { transactionId, fromName } = customData
  return LanguageHelper.remapDataWithPriorityLang(Object.fromEntries(wordedIn(entry)), ({ message }) => ({
    boldWords: [transactionId, fromName, ...[...message.matchAll(BOLD_WORDS)].map(([, words]) => words)],
    message: decodeNotiHTMLToText(message),
  }))
}

type Format = (entry: NotificationEntry, reader: social.Reader) => NotificationContents | undefined

const formats = new Map<string, Format>([
  [T.FeedPosted, social.formatNotiFeed],
  [T.COMMENT, social.formatNotiComment],
  [T.LIKE, social.formatNotiLike],
  [T.mention, social.formatNotiMention],
  [T.PINHOTNEWS, ({ userName }) => social.formatNotiHotnews(userName)],
  [
    T.connection,
    ({ userName, customData }) =>
      social.formatNotiConnect(userName, customData?.isConnectTogether === 'true'),
  ],
  [T.changeRole, social.formatChangedRole],
  [T.anniversary, formatNotiAnniversary],
  [T.ApprovalFailed, work.formatNotiApprovalFail],
  ...forAll<Format>([T.PROCESS_SUCCESS, T.PROCESS_FAILED, T.PROCESS_PICKED_UP], (entry) =>
    work.formatNotiStatusProcess(entry, entry.templateId),
  ),
  ...forAll<Format>(
    [T.TASKAPPROVE, T.TASKREJECT, T.Failed, T.REQUESTLEAVE, T.REQUESTWFH, T.NEWTASK, T.DELEGATED_PARCEL],
    (entry) => work.formatNotiActionTask(entry, entry.templateId),
  ),
  ...forAll(templateGroups.expense, formatNotiExpense),
])

const textOrNull = (value: unknown) => (value === null || value === undefined ? null : String(value))

/** What the back end has left out of an entry costs no more than its own part of the sentence. */
function fillGaps(entry: NotificationEntry, users: UserOverviewRecord[]): NotificationEntry {
  const sender = users.find(({ userId }) => userId === entry.fromUserId)
  return {
    ...entry,
    userName: textOrNull(entry.userName ?? sender?.displayName) ?? '',
    objectId: textOrNull(entry.objectId),
    fromGroupId: textOrNull(entry.fromGroupId),
    groupName: textOrNull(entry.groupName),
    createdTime: entry.createdTime ?? 0,
    // At least the one that it tells of.
    totalLike: entry.totalLike ?? 1,
    totalComment: entry.totalComment ?? 1,
  }
}

/** A notification's record without its sentences. */
function getFormattedNotiWithoutContent(
  entry: NotificationEntry,
  users: UserOverviewRecord[],
  viewedList: string[],
): Omit<NotificationRecord, 'content'> {
  const { notificationId, templateId, userName, objectId, fromGroupId, groupName, customData } = entry
  const { createdTime, totalLike, totalComment } = entry
  const person = (id: string) => users.find(({ userId }) => userId === id)
  return {
    notificationId,
    templateId,
    userName,
    objectId,
    fromGroupId,
    groupName,
    customData,
    createdTime,
    totalLike,
    totalComment,
    fromUser: person(entry.fromUserId),
    toUser: person(entry.toUserId),
    owner: person(entry.ownerId),
    isViewed: viewedList.includes(notificationId),
  }
}

export const NotificationFormatter = {
  fillGaps,
  getFormattedNotiWithoutContent,
  formatNotiConnect: social.formatNotiConnect,
  /** What a notification says, by language; nothing when the app cannot word it. */
  formatContent: (entry: NotificationEntry, reader: social.Reader) =>
    formats.get(entry.templateId)?.(entry, reader),
}
