import type { ServerMeta, ServerTaskHistory } from '../api/serverRecords'

/** A value of the back end: its code, and the back end's own text for it. */
export type Worded = { value?: string; displayName: string }

export type TaskPerson = { domain?: string | null; avatar?: string | null; displayName?: string | null }

/**
 * A text in every app language. `defaultValue` is in the language that was active when the text was created.
 */
export type MultilangTitle = Record<string, string> & { defaultValue: string }

export type MetaRow<Value = string> = Omit<ServerMeta, 'Value'> & { Value: Value }

export type TaskFile = {
  name?: string | null
  file_name?: string | null
  fileName?: string | null
  url?: string | null
}

export type AssetField = { Key: string; Value?: string | null; DisplayName?: string | null }
/** One item of an IT request, with its fields. */
export type AssetItem = { name: string; asset: AssetField[] }

type TextMeta = (typeof TEXT_METAS)[number]

/** Fields that only some types of requests have. */
type Metas = { [Key in TextMeta]?: MetaRow } & {
  recipientContactInfo?: MetaRow
  /** JSON text, or the object itself. */
  Resolution?: MetaRow<string | object>
  /** Files, or the URLs of the photos in a face enrolment. */
  Attachments?: Partial<MetaRow<(TaskFile | string)[] | undefined>>
  ListAsset?: MetaRow<AssetItem[]>
  IsActionDelegate?: MetaRow<boolean>
  IsActionReceive?: MetaRow<boolean>
  ExpenseCycle?: MetaRow<{ name?: string } | null>
  /** The actions that an expense offers: "approve", "reject" and "delegate". */
  FlowActions?: MetaRow<string[]>
}

/** One task or request, as lists, cards and details show it. */
export type TaskRecord = Metas & {
  id: number
  /** Unique within a list that contains a task more than once. */
  uniqueId: number
  createdDate: string
  title?: string | null
  description?: string | null
  creator: TaskPerson
  assignTo: TaskPerson
  isActive: boolean
  taskService: { id: number; displayName: string; type: string; version: number }
  type: Worded
  status: Worded
  actionDate?: string | null
  taskAction: Worded
  taskHistories?: ServerTaskHistory[]
  multilangTitle: MultilangTitle
  /** The task still needs an action. */
  hasActionTask: boolean
  canDelegate: boolean
}

const TEXT_METAS = [
  'StartDate',
  'EndDate',
  'Note',
  'RootDomain',
  'Amount',
  'SeeDetail',
  'Details',
  'AmountText',
  'CurrencyCode',
  'headerFields',
  'Group',
  'Category',
  'Subcategory',
  'Summary',
  'WorkflowID',
  'leaveTypeCode',
  'RequestID',
  'Capture',
  'EnvCategoryName',
  'EnvTypeName',
  'Title',
  'EmailMessage',
  'PrivateMessage',
  'Sender',
  'SenderInfo',
  'ParcelType',
  'PayerShipping',
  'Recipients',
  'LinkOrderTracking',
  'ServiceTypeName',
  'AssetType',
  'TotalQuotaAmount',
  'TotalUseAmount',
  'ExpiredTime',
] as const

/** The supported fields by key, with their types. All other fields of the response are dropped. */
export const TaskMetaTypeSupports: Record<string, string | undefined> = {
  ...Object.fromEntries(TEXT_METAS.map((key) => [key, 'string'])),
  recipientContactInfo: 'recipientContactInfo',
  Resolution: 'Resolution',
  Attachments: 'Attachments',
  Files: 'Attachments',
  ListAsset: 'list-asset',
  IsActionDelegate: 'boolean',
  IsActionReceive: 'boolean',
  ExpenseCycle: 'ExpenseCycle',
  FlowActions: 'FlowActions',
}
