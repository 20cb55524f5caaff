import { toDay } from '@/design-system/inputs/monthDays'
import { capitalizeFirstLetter } from '@/foundation/helpers/plainText'
import { dayjs } from '@/i18n/dayjs'
import type { ApprovalAction, ApprovalActionDetails, ClarificationQuestion } from '../model/approval'
import { type ApprovalLayout, isAnswered, type Texts } from './answers'

export const DISPLAY_DATE_FORMAT = 'YYYY-MM-DD'

export type DateLimits = { minDate?: string; maxDate?: string }
export type ClarificationFieldError =
  { kind: 'email' | 'required' } | { kind: 'date_min' | 'date_max'; date: string }

const FULL_DATE = /^\d{4}-\d{2}-\d{2}$/
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/

/** Resolves "today", a full date, or the id of a question that is answered with a date. */
function resolveDateRef(reference: string | undefined, texts: Texts) {
  if (!reference) return undefined
  if (reference === 'today') return toDay()
  const date = FULL_DATE.test(reference) ? reference : texts[reference]
  return date && FULL_DATE.test(date) ? date : undefined
}

/** The earliest and the latest date allowed. Both may depend on the answers to other questions. */
export function getDateLimits({ dateRange }: ClarificationQuestion, texts: Texts): DateLimits {
  if (!dateRange) return {}
  const { maxMonthsAfter, maxDaysAfter } = dateRange
  const minDate = resolveDateRef(dateRange.notBefore, texts)
  const end = resolveDateRef(dateRange.notAfter, texts)
  const base = dayjs(minDate ?? toDay())
  const cap =
    typeof maxMonthsAfter === 'number'
      ? base.add(maxMonthsAfter, 'month')
      : typeof maxDaysAfter === 'number'
        ? base.add(maxDaysAfter, 'day')
        : undefined
  const [maxDate] = [cap && toDay(cap), end].filter((date) => date !== undefined).sort()
  return { minDate, maxDate }
}

export function getFieldError(
  question: ClarificationQuestion,
  selected: string[],
  custom: string,
  layout: ApprovalLayout,
  texts: Texts,
): ClarificationFieldError | undefined {
  const text = custom.trim()
  if (question.inputType === 'email' && text && !EMAIL.test(text)) return { kind: 'email' }
  if (question.inputType === 'date' && text) {
    const { minDate, maxDate } = getDateLimits(question, texts)
    if (minDate && text < minDate) return { kind: 'date_min', date: minDate }
    if (maxDate && text > maxDate) return { kind: 'date_max', date: maxDate }
  }
  if (layout === 'table' || question.optional) return undefined
  return isAnswered(question, selected, custom) ? undefined : { kind: 'required' }
}

export const toDigits = (text: string) => text.replace(/\D/g, '')

export const formatAmount = (text: string) => text.replace(/(?<=\d)(?=(\d{3})+(?!\d))/g, ',')

export const formatDisplayDate = (date: string) => dayjs(date).format(DISPLAY_DATE_FORMAT)

/** Formats a valid date as DD/MM/YYYY. Returns any other value unchanged. */
export function formatDetailValue(value: string) {
  const day = dayjs(value, 'YYYY-MM-DD', true)
  return FULL_DATE.test(value) && day.isValid() ? day.format('DD/MM/YYYY') : value
}

export function getActionFilePath({ args }: ApprovalAction) {
  return [args?.file_path, args?.path].find((path) => typeof path === 'string' && path !== '') as
    | string
    | undefined
}

/** Turns the name of an action or argument into words: `account_management` into "Account management". */
export const toWords = (name = '') =>
  capitalizeFirstLetter(
    name
      .replace(/_+|(?<=[a-z])(?=[A-Z])/g, ' ')
      .trim()
      .toLowerCase(),
  )

/**
 * The arguments of an action as rows, also nested ones. Shows empty values too, because they may clear a field.
 */
export function getArgRows(value: unknown, name = ''): NonNullable<ApprovalActionDetails['rows']> {
  if (!value || typeof value !== 'object') {
    return name || value ? [{ label: toWords(name), value: String(value ?? '') || 'N/A' }] : []
  }
  const isList = Array.isArray(value)
  const rows = Object.entries(value).flatMap(([key, entry]) =>
    getArgRows(entry, isList ? name : `${name} ${key}`),
  )
  return rows.length ? rows : getArgRows('', name)
}
