import { RegexHelper } from './RegexHelper'

// Stricter than the shared pattern: a match in the middle of a foreign number would dial a stranger.
const NATIONAL_NUMBER = /(?<![\d+])(?:\+?84)?0?([1345789]\d{8})\b/

/** The national form of the first phone number in the text, or the text unchanged. */
export function formatPhoneNumber(text: string): string {
  const digits = NATIONAL_NUMBER.exec(text)?.[1]
  return digits ? `0${digits}` : text
}

export const isPhoneNumber = (text: string) => RegexHelper.NATION_CODE_REG.test(text)

export const samePhoneNumber = (a?: string | null, b?: string | null) =>
  !!a && !!b && formatPhoneNumber(a) === formatPhoneNumber(b)
