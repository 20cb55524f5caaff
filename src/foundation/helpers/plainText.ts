import type { KeepMissing } from './KeepMissing'
import { RegexHelper, URL_SOURCE } from './RegexHelper'
import { sleep } from './sleep'

type CutOptions = { prefixLen?: number; suffixLen?: number; symbolReplace?: string }

export const isEmail = (text: string) => RegexHelper.EMAIL_REG.test(text)

export const isUrl = (text?: string | null) => !!text && RegexHelper.URL_REG.test(text)

const URL_IN_TEXT = new RegExp(URL_SOURCE, 'i')

/** The URL in a text such as "Online: https://teams.example/1 (code 5)". Without a URL, the text itself. */
export const linkIn = (text: string) => URL_IN_TEXT.exec(text)?.[0] ?? text

/** "A B C D E" becomes "A B. C. D. E"; names of up to three words stay whole. */
export function formatName(name: string): string {
  const words = name.trim().split(/\s+/)
  if (words.length <= 3) return name
  const initials = words.slice(1, -1).map((word) => `${word.charAt(0).toUpperCase()}.`)
  return [words[0], ...initials, words.at(-1)].join(' ')
}

const FOLDED_LETTERS: [RegExp, string][] = [
  [/[àáâãăạảấầẩẫậắằẳẵặ]/gi, 'a'],
  [/[èéêẹẻẽếềểễệ]/gi, 'e'],
  [/[ìíĩỉị]/gi, 'i'],
  [/[òóôõơọỏốồổỗộớờởỡợ]/gi, 'o'],
  [/[ùúũưụủứừửữự]/gi, 'u'],
  [/[ýỳỵỷỹ]/gi, 'y'],
  [/đ/gi, 'd'],
  [/[\u0300\u0301\u0303\u0309\u0323]/g, ''],
]

/** Folds Vietnamese letters to plain lower-case ones, so that a search finds them without diacritics. */
export const convertViToEn = (text: string) =>
  FOLDED_LETTERS.reduce((folded, [letters, plain]) => folded.replace(letters, plain), text)

/**
 * For searches on the device: ignores capitals, Vietnamese accents, and the space that keyboards add after a
 * completed word.
 */
export const foldForSearch = (text: string) => convertViToEn(text.trim().toLowerCase())

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** Trims spaces and collapses runs of them. Tabs and line breaks stay. */
export function truncateWhiteSpace<T>(value: T): KeepMissing<T> {
  if (typeof value !== 'string') return value as KeepMissing<T>
  return value.replace(/ +/g, ' ').replace(/^ | $/g, '') as KeepMissing<T>
}

export function ellipsizeText(text: string, options: CutOptions = {}): string {
  const { prefixLen = 30, suffixLen = 3, symbolReplace = '...' } = options
  return text.replace(/.+/g, (line) =>
    line.length < prefixLen + suffixLen ? line : line.slice(0, prefixLen) + symbolReplace,
  )
}

/** Keeps the start of a long file name and its extension. */
export function shortenFileName(name: string, options: CutOptions = {}): string {
  const { prefixLen = 30, suffixLen = 0, symbolReplace = '...' } = options
  return name.replace(/.+/g, (line) => {
    const end = line.lastIndexOf('.') - suffixLen
    return end > prefixLen ? line.slice(0, prefixLen) + symbolReplace + line.slice(end) : line
  })
}

/**
 * Removes the characters that reverse the text after them: "Ann\u202Efdp.exe" would read "Annexe.pdf". Names
 * in Arabic or Hebrew do not need them.
 */
export const withoutDirections = <Name extends string | null | undefined>(fileName: Name) =>
  fileName?.replace(/[\u202A-\u202E\u2066-\u2069]/g, '') as Name

export const escapeRegExp = (text: string) => text.replace(/[-/\\^$*+?.()|[\]{}]/g, '\\$&')

/** Makes a file name safe for the "name" of a multipart part. */
export const encodeRFC5987ValueChars = (text: string) =>
  encodeURIComponent(text).replace(/['()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)

/** A short suffix for local identifiers; not unique. */
export const getRandomString = () => Math.random().toString(36).slice(2, 5).padEnd(3, '0')

export const getRandomInRange = (min: number, max: number) => min + Math.random() * (max - min)

/** iPhones read "https://a.vn\@b.vn" as a URL of b.vn, which would then receive the cookies of a.vn. */
const BACKSLASH_IN_HOST = /^https:\/\/[^/?#]*\\/i

/** The host of an https URL without a user name. Downloads use it to choose the cookies to send. */
export function getDomainByUrl(url: string): string | undefined {
  if (BACKSLASH_IN_HOST.test(url)) return undefined
  try {
    const { protocol, username, hostname } = new URL(url)
    return protocol === 'https:' && !username ? hostname : undefined
  } catch {
    return undefined
  }
}

export const Sleep = (milliseconds = 1000) => sleep(milliseconds)
