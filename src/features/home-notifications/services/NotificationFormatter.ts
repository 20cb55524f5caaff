import type { UserOverviewRecord } from '@/features/profiles'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { NotificationEntry } from '../api/serverRecords'
import { forAll, ENotificationTemplate as T, templateGroups } from '../model/ENotificationTemplate'
import type { NotificationContents, NotificationRecord } from '../model/NotificationModel'
import * as social from './formatSocial'
import * as work from './formatWork'
import { decodeNotiHTMLToText } from './wordNotification'

/** The server's texts of a notification, without the empty ones. */
const wordedIn = ({ multiLanguageData }: NotificationEntry) =>
  Object.entries(multiLanguageData ?? {}).filter(([, text]) => text?.message)

/** The server writes the text of anniversaries. Languages without one use that of another language. */
function formatNotiAnniversary(entry: NotificationEntry): NotificationContents {
  const { groupName } = entry
  // Two server codes can mean the same app language. The reversed order lets the first text win.
  const worded = wordedIn(entry)
  return LanguageHelper.remapDataWithPriorityLang(Object.fromEntries(worded.reverse()), ({ message }) => ({
    boldWords: [groupName],
    message: decodeNotiHTMLToText(message),
  }))
}

const BOLD_WORDS = /<b>(.+?)<\/b>/g

/** The server writes the text of expenses too. Undefined if the transaction id is missing. */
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

/** Fills in missing fields of an entry, so that the rest of its text can still be shown. */
function fillGaps(entry: NotificationEntry, users: UserOverviewRecord[]): NotificationEntry {
  const sender = users.find(({ userId }) => userId === entry.fromUserId)
  return {
    ...entry,
    userName: textOrNull(entry.userName ?? sender?.displayName) ?? '',
    objectId: textOrNull(entry.objectId),
    fromGroupId: textOrNull(entry.fromGroupId),
    groupName: textOrNull(entry.groupName),
    createdTime: entry.createdTime ?? 0,
    // At least 1, because the notification itself reports one.
    totalLike: entry.totalLike ?? 1,
    totalComment: entry.totalComment ?? 1,
  }
}

/** The record of a notification without its texts. */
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
  /** The text of a notification by language. Undefined for an unknown template or an incomplete entry. */
  formatContent: (entry: NotificationEntry, reader: social.Reader) =>
    formats.get(entry.templateId)?.(entry, reader),
}
