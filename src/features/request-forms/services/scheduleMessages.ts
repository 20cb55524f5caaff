import type { TextKey } from '@/i18n/textKeys'

type Translator = { t: (key: string) => string }

const PREFIX = 'No Content-'

// Parts of the server's messages, by which the app recognizes why there are no days.
const PHRASES = [
  ['đã được đăng ký', 'EXISTS'],
  ['vượt quá số ngày được cho phép', 'EXCEED'],
  ['Không tìm thấy lịch làm việc', 'NOT_FOUND'],
  ['timesheet is locked', 'TIMEKEEPING'],
] as const

export type NoDaysCode = (typeof PHRASES)[number][1] | 'UNKNOWN'

const texts: Record<Exclude<NoDaysCode, 'UNKNOWN'>, TextKey> = {
  EXISTS: 'work.leaveScreen.existsRegister',
  EXCEED: 'work.leaveScreen.allowedLimit',
  NOT_FOUND: 'work.leaveScreen.contactCBC',
  TIMEKEEPING: 'work.leaveScreen.timesheetLocked',
}

const stripNoContentPrefix = (text: string) => (text.startsWith(PREFIX) ? text.slice(PREFIX.length) : text)

const normalizeMessage = (text: string) =>
  text
    .normalize('NFC')
    .replace(/[\u200B\uFEFF\u00A0\s]+/g, ' ')
    .trim()

/** Finds out from the server's message why the schedule has no days. */
export function classifyEFormNoContentMessage(text: string): { code: NoDaysCode; cleanText: string } {
  const cleanText = normalizeMessage(stripNoContentPrefix(text))
  const [, code] = PHRASES.find(([phrase]) => cleanText.includes(phrase)) ?? []
  return { code: code ?? 'UNKNOWN', cleanText }
}

export const mapEFormErrToI18n = (i18n: Translator, code: NoDaysCode, cleanText: string) =>
  code === 'UNKNOWN' ? cleanText || i18n.t('general.somethingWentWrong') : i18n.t(texts[code])
