import { type MultilangOptions, translate } from '@/design-system/text/translate'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { i18n } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/textKeys'
import type { MultilangTitle, TaskRecord } from '../model/TaskRecord'
import { readJsonRecord } from './readJson'

/** A record before its title has been created. */
export type UntitledTask = Omit<TaskRecord, 'multilangTitle' | 'hasActionTask' | 'canDelegate'>
export type TaskKind = 'task' | 'request'

type TitleOptions = MultilangOptions | ((lng: string) => MultilangOptions)

const everyLanguage = (word: (lng: string) => string): MultilangTitle => ({
  defaultValue: word(i18n.language),
  ...(Object.fromEntries(LANGUAGE_LIST_WITH_PRIORITY.map((lng) => [lng, word(lng)])) as Record<
    AppLanguageCode,
    string
  >),
})

export const translateTitleTask = (key: TextKey, options: TitleOptions = {}) =>
  everyLanguage((lng) => translate(key, { ...(typeof options === 'function' ? options(lng) : options), lng }))

export const translateTitleTaskString = (text: string) => everyLanguage(() => text)

const isPlainTask = ({ type }: UntitledTask) => type.displayName === 'Task'

/** The name of the request in its title: its type, or its service if it has no special type. */
const nameOf = (record: UntitledTask, lng: string) => {
  const { type, taskService } = record
  return isPlainTask(record)
    ? translate('work.serviceType', { context: taskService.type, defaultValue: taskService.displayName, lng })
    : translate('work.taskType', { context: type.value, defaultValue: type.displayName, lng })
}

/** The values that most titles contain. A missing value is an empty string. */
const factsOf = (record: UntitledTask) => {
  const requestID = record.RequestID?.Value ?? ''
  return {
    requestID,
    assignTo: record.assignTo.displayName ?? '',
    category: record.Category?.Value ?? '',
    envelope: `${record.EnvTypeName?.Value ?? ''} ${requestID}`,
  }
}

const ESIGN_GREETINGS: Record<string, TextKey | undefined> = {
  SIGNER: 'work.greetingSigningEsign',
  STAMPER: 'work.greetingStamperEsign',
}

export function getGreetingEsignTask(record: UntitledTask) {
  const recipient = readJsonRecord<{ role?: unknown }>(record.recipientContactInfo?.Value)
  const role = String(recipient?.role ?? '').toUpperCase()
  return translateTitleTask(ESIGN_GREETINGS[role] ?? 'work.greetingReviewingEsign', {
    AssignToFullName: record.assignTo.displayName ?? '',
  })
}

export const getGreetingEsignForm = () => translateTitleTaskString('')

/** The title of an e-form of version 2. It names the form's type, or else what the back end calls its service. */
function titleOfForm(key: TextKey, record: UntitledTask) {
  const { assignTo, requestID: contractNumber } = factsOf(record)
  return translateTitleTask(key, (lng) => ({
    assignTo,
    displayName: isPlainTask(record) ? record.taskService.displayName : nameOf(record, lng),
    contractNumber,
  }))
}

/** The title of a task, in which the requester asks the assignee to act. */
export function getGreetingTask(record: UntitledTask): MultilangTitle {
  const { type, version } = record.taskService
  const { requestID, assignTo, category, envelope } = factsOf(record)
  if (type === 'ESign') return getGreetingEsignTask(record)
  if (type === 'DIdiz') {
    return translateTitleTask('work.titleTaskFormat_DIdiz', { assignTo, contractNumber: envelope })
  }
  if (type === 'EForm' && version === 2) return titleOfForm('work.titleTaskFormat_EForm', record)
  // The usual title would still ask the assignee to pick up the parcel.
  if (type === 'AF' && isClosed(record)) return titleOfClosed(record)
  if (type === 'AF') return translateTitleTask('work.titleTaskFormat_AF', { assignTo, category, requestID })
  if (type === 'EXPENSE') {
    return translateTitleTask('work.titleTaskFormat_EXPENSE', { id: record.id, assignTo })
  }
  return translateTitleTask('work.taskGreeting', (lng) => ({
    AssignToFullName: assignTo,
    TaskTypeName: nameOf(record, lng),
    RequestID: requestID,
  }))
}

/** A request in one of these statuses has no pending action. */
const CLOSED_STATUSES = [
  'complete',
  'close',
  'delivered',
  'pickedUp',
  'reject',
  'cancel',
  'cancelled',
  'failed',
  'expired',
]

export const isClosed = ({ status }: Pick<TaskRecord, 'status'>) =>
  CLOSED_STATUSES.includes(status.value ?? '')

/** The name of the request, and its number if it has one. */
function titleOfClosed(record: UntitledTask) {
  const { requestID } = factsOf(record)
  const number = requestID ? ` #${requestID}` : ''
  return everyLanguage((lng) => `${nameOf(record, lng)}${number}`)
}

/** The title of a request. Unless the request is closed, it tells the requester whose action is pending. */
export function getGreetingForms(record: UntitledTask): MultilangTitle {
  const { type, version } = record.taskService
  const { requestID, assignTo, category, envelope } = factsOf(record)
  if (type === 'ESign') return getGreetingEsignForm()
  if (type === 'AF' && record.type.value === 'af_postal_request') {
    return translateTitleTask('work.tilePostalRequestFormat_AF', { taskID: record.id })
  }
  if (isClosed(record)) return titleOfClosed(record)
  if (type === 'DIdiz') {
    return translateTitleTask('work.titleRequestFormat_DIdiz', { assignTo, contractNumber: envelope })
  }
  if (type === 'EForm' && version === 2) return titleOfForm('work.titleRequestFormat_EForm', record)
  if (type === 'AF') {
    return translateTitleTask('work.titleRequestFormat_AF', { category, requestID, assignTo })
  }
  if (record.status.value === 'draft' || record.status.value === 'processing') {
    return translateTitleTask('work.messageRequest.inQueueProcessing')
  }
  if (!record.assignTo.displayName && !record.assignTo.domain) {
    return translateTitleTaskString(`${record.type.displayName} #${requestID}`)
  }
  return translateTitleTask('work.titleRequestFormat', (lng) => ({
    // Support requests of all types are processed. Nobody approves them.
    context: isPlainTask(record) || type === 'ESP' ? type : undefined,
    displayName: nameOf(record, lng),
    id: requestID,
    // The text for e-forms has the request's id under this name.
    contractNumber: requestID,
    assignTo,
  }))
}

export const getTitleTask = (kind: TaskKind, record: UntitledTask) =>
  kind === 'request' ? getGreetingForms(record) : getGreetingTask(record)
