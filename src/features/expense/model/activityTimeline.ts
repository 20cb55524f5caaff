import type { Instance } from 'mobx-state-tree'
import { type MultilangOptions, translate } from '@/design-system/text/translate'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import { lastSegment } from '@/overlays/files/localPath'
import type { TransactionActivityModel, UserOwner } from './records'
import type { Transaction } from './TransactionModel'

/** Returns an empty string for a status without a translation. */
const statusText = (key: TextKey, context?: string | null) =>
  translate(key, { context: context ?? '', defaultValue: '' } satisfies MultilangOptions)

export const stepText = (status?: string | null) => statusText('expense.labelStepStatus', status)

const moment = (time: string | null) =>
  time ? dayjs(time).format(DATE_TIME_LOCALE_FORMAT.shortFullDate) : ''

const personOf = ({ avatar, displayName, department, domain, title }: UserOwner) => ({
  avatar: avatar ?? undefined,
  displayName,
  departmentInfo: department ?? undefined,
  domain,
  jobTitle: title ?? '',
})

/** The extension decides how a file is shown. The name of a picture is an id without one, unlike its URL. */
const fileNameOf = (name: string, url: string) => (/\.\w+$/.test(name) ? name : lastSegment(url) || name)

type Activity = Instance<typeof TransactionActivityModel>

const rowOf = ({ createdByUser, createdAt, status, content, attachments }: Activity) => ({
  ...personOf(createdByUser),
  timeMsg: moment(createdAt),
  content: [statusText('expense.transactionDetail.activityActionStatus', status), content]
    .filter(Boolean)
    .join('\n'),
  attachments: attachments.map(({ fileName, size = 0, url }) => ({
    fileName: fileNameOf(fileName, url),
    size,
    url,
  })),
})

export type ActivityRow = ReturnType<typeof rowOf>

/**
 * The history of a transaction. While it is in progress, the first row is the person whose action is pending.
 */
export function activityTimeline(
  activities: readonly Activity[],
  transaction: Transaction | null,
  currentStep: string,
): ActivityRow[] {
  const rows = activities.map(rowOf)
  if (!transaction?.pic.displayName || transaction.status !== 'in_progress') return rows
  const { pic, createdAt } = transaction
  const waiting = { ...personOf(pic), departmentInfo: pic.department ?? '' }
  return [{ ...waiting, content: currentStep, timeMsg: moment(createdAt), attachments: [] }, ...rows]
}
