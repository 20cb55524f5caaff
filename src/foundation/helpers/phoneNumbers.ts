import { RegexHelper } from './RegexHelper'

// Stricter than the shared pattern: a match in the middle of a foreign number would dial a stranger.
const NATIONAL_NUMBER = /(?<![\d+])(\+?84)?0?([1345789]\d{8})\b/

/** The national form of the first phone number in the text, or the text unchanged. */
export function formatPhoneNumber(text: string): string {
  const digits = NATIONAL_NUMBER.exec(text)?.[2]
  return digits ? `0${digits}` : text
}

/** Keeps the country code: from another country, the national form of a number dials a stranger. */
export function dialledNumber(text: string): string {
  const [, code, digits] = NATIONAL_NUMBER.exec(text) ?? []
  return digits ? `${code ? '+84' : '0'}${digits}` : text
}

// The shared pattern misses a third of the mobile numbers of some countries, such as +8613612345678.
const LONG_NUMBER = /(?<!\d)\d{10,15}(?!\d)/

export const isPhoneNumber = (text: string) =>
  RegexHelper.NATION_CODE_REG.test(text) || LONG_NUMBER.test(text)

export const samePhoneNumber = (a?: string | null, b?: string | null) =>
  !!a && !!b && formatPhoneNumber(a) === formatPhoneNumber(b)
