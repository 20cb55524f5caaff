/** The types of the assistant's requests for approval, and of the user's decisions. */

export interface ClarificationOption {
  /** Stored and sent unchanged, including a "(Recommended)" at its end. */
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
  /** Only `false` removes the text field from a question with options. */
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
  /** Not used by the app. */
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

/**
 * Removes null entries from all lists. A single one would keep the request from rendering, and so from being
 * answered.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls) as Value
  if (!value || typeof value !== 'object') return value
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [name, withoutNulls(entry)]),
  ) as Value
}

const textOf = (value: unknown): string => {
  if (value === null || value === undefined) return ''
  return typeof value === 'object' ? JSON.stringify(value) : String(value)
}
/** Converts the named fields to strings, if they are defined. */
const withTexts = <Item extends object>(item: Item, ...names: (keyof Item)[]): Item => ({
  ...item,
  ...Object.fromEntries(
    names.filter((name) => item[name] !== undefined).map((name) => [name, textOf(item[name])]),
  ),
})
const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null
const listOf = <Item>(value: Item[] | undefined) =>
  Array.isArray(value) ? value.filter(isRecord) : undefined

// The assistant generates its requests itself. A field of the wrong type must not keep a request from
// rendering, because the user cannot ask anything else before deciding on it.

export const readableQuestion = (question: ClarificationQuestion): ClarificationQuestion => ({
  ...withTexts(question, 'id', 'question', 'header', 'section'),
  ...(question.options && {
    options: listOf(question.options)?.map((option) => withTexts(option, 'label', 'description')),
  }),
})

/** Also shows values that are not strings, because users must see everything they approve. */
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
