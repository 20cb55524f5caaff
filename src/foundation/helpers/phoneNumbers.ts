import { RegexHelper } from './RegexHelper'

// Stricter than the shared pattern: a match in the middle of a foreign number would dial a stranger.
const NATIONAL_NUMBER = /(?<![\d+])(\+?84)?0?([1345789]\d{8})\b/

/**
 * Removes the gaps in "+66 812345678", "+84 (0)912345678" and "+95 9 123456789". Otherwise the digits after a gap
 * would look like a national number. Removes the zero after the gap too, except for Italy, where it is dialled.
 */
const joinCountryCode = (text: string) =>
  text.replace(
    /\(?((?:\+|\b00)\d{1,3})(?:[\s().-]|\(0\))+(?:([1-9]\d{0,2})[\s().-]+)?(?:(?<!39\D+)0)?(?=\d{8})/,
    '$1$2',
  )

/** The national form of the first phone number in the text, or the text unchanged. */
export function formatPhoneNumber(text: string): string {
  const digits = NATIONAL_NUMBER.exec(joinCountryCode(text))?.[2]
  return digits ? `0${digits}` : text
}

/** Keeps the country code: from another country, the national form of a number dials a stranger. */
export function dialledNumber(text: string): string {
  const number = joinCountryCode(text)
  const [, code, digits] = NATIONAL_NUMBER.exec(number) ?? []
  return digits ? `${code ? '+84' : '0'}${digits}` : number
}

// The shared pattern misses a third of the mobile numbers of some countries, such as +8613612345678.
const LONG_NUMBER = /(?<!\d)\d{10,15}(?!\d)/

export const isPhoneNumber = (text: string) =>
  RegexHelper.NATION_CODE_REG.test(text) || LONG_NUMBER.test(text)

export const samePhoneNumber = (a?: string | null, b?: string | null) =>
  !!a && !!b && formatPhoneNumber(a) === formatPhoneNumber(b)
