/** What the assistant asks before it may act, and what the person decides. */

export interface ClarificationOption {
  /** Shown, kept and sent as it is, with its "(Recommended)". */
  label: string
  description?: string
}

export interface ClarificationQuestion {
  id: string
  question: string
  header?: string
  section?: string
  options?: ClarificationOption[]
  multiSelect?: boolean
  /** Only an explicit false hides the free answer of a question with options. */
  allowCustom?: boolean
  optional?: boolean
  inputType?: 'email' | 'date' | 'amount' | 'long_text' | 'text'
  maxLength?: number
  dateRange?: {
    /** "today", a date such as 2026-01-31, or the id of another question. */
    notBefore?: string
    notAfter?: string
    maxMonthsAfter?: number
    maxDaysAfter?: number
  }
}

export interface ClarificationArgs {
  questions?: ClarificationQuestion[]
  /** "form" and "table" are shown as a list, everything else page by page. */
  layout?: string
  [field: string]: unknown
}

export interface ApprovalActionDetails {
  title?: string
  kind?: string
  rows?: { label: string; value: string }[]
  note?: string
  approveLabel?: string
  rejectLabel?: string
}

export interface ApprovalAction {
  name: string
  args?: Record<string, unknown>
  description?: string
  details?: ApprovalActionDetails
}

export interface ApprovalRequest {
  type: 'approval_request'
  actionRequests: ApprovalAction[]
  /** Carried along; the app never reads it. */
  reviewConfigs?: unknown
}

export interface ClarificationAnswer {
  id: string
  selected: string[]
  custom?: string
}

export type ApprovalDecision =
  | { type: 'approve' | 'reject' }
  | {
      type: 'edit'
      editedAction: {
        name: 'request_clarification'
        args: ClarificationArgs & { answers: ClarificationAnswer[]; closed?: true }
      }
    }

export const CLARIFICATION = 'request_clarification'

/** Lists without their lost entries: one of these would keep a whole request from being shown, and so answered. */
export function withoutGaps<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutGaps) as Value
  if (!value || typeof value !== 'object') return value
  return Object.fromEntries(Object.entries(value).map(([name, entry]) => [name, withoutGaps(entry)])) as Value
}

const textOf = (value: unknown): string => {
  if (value === null || value === undefined) return ''
  return typeof value === 'object' ? JSON.stringify(value) : String(value)
}
/** The fields, where there are any, as texts. */
const withTexts = <Item extends object>(item: Item, ...names: (keyof Item)[]): Item => ({
  ...item,
  ...Object.fromEntries(
    names.filter((name) => item[name] !== undefined).map((name) => [name, textOf(item[name])]),
  ),
})
const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null
const listOf = <Item>(value: Item[] | undefined) =>
  Array.isArray(value) ? value.filter(isRecord) : undefined

// The assistant writes its requests by itself. One field of a wrong kind must not keep a request from being drawn:
// nothing else can be asked before it is decided.

export const readableQuestion = (question: ClarificationQuestion): ClarificationQuestion => ({
  ...withTexts(question, 'id', 'question', 'header', 'section'),
  ...(question.options && {
    options: listOf(question.options)?.map((option) => withTexts(option, 'label', 'description')),
  }),
})

/** People see all that they approve, also what is no text. */
export const readableAction = (action: ApprovalAction): ApprovalAction => ({
  ...withTexts(action, 'name', 'description'),
  ...(isRecord(action.details) && {
    details: {
      ...withTexts(action.details, 'title', 'note', 'approveLabel', 'rejectLabel'),
      ...(action.details.rows && {
        rows: listOf(action.details.rows)?.map((row) => withTexts(row, 'label', 'value')),
      }),
    },
  }),
})
