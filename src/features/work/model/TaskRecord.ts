import type { ServerMeta, ServerTaskHistory } from '../api/serverRecords'

/** A value of the back end: its code, and how the back end words it. */
export type Worded = { value?: string; displayName: string }

export type TaskPerson = { domain?: string | null; avatar?: string | null; displayName?: string | null }

/** A sentence in every app language; `defaultValue` is the language of the moment when it was made. */
export type MultilangTitle = Record<string, string> & { defaultValue: string }

export type MetaRow<Value = string> = Omit<ServerMeta, 'Value'> & { Value: Value }

export type TaskFile = {
  name?: string | null
  file_name?: string | null
  fileName?: string | null
  url?: string | null
}

export type AssetField = { Key: string; Value?: string | null; DisplayName?: string | null }
/** One item of an IT request, with what is told of it. */
export type AssetItem = { name: string; asset: AssetField[] }

type TextMeta = (typeof TEXT_METAS)[number]

/** What a request carries beside its head depends on its type. */
type Metas = { [Key in TextMeta]?: MetaRow } & {
  recipientContactInfo?: MetaRow
  /** JSON, or the record itself. */
  Resolution?: MetaRow<string | object>
  /** Files; of a face enrolment the addresses of its photos. */
  Attachments?: Partial<MetaRow<(TaskFile | string)[] | undefined>>
  ListAsset?: MetaRow<AssetItem[]>
  IsActionDelegate?: MetaRow<boolean>
  IsActionReceive?: MetaRow<boolean>
  ExpenseCycle?: MetaRow<{ name?: string } | null>
  /** Which of "approve", "reject" and "delegate" an expense offers. */
  FlowActions?: MetaRow<string[]>
}

/** One task or request, as lists, cards and details show it. */
export type TaskRecord = Metas & {
  id: number
  /** Tells apart the rows of a list that holds a task more than once. */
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
  /** The task still waits for somebody to act. */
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

/** The values that are kept, by key, and their kinds; everything else that the back end sends is dropped. */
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
