import type { KeepMissing } from './KeepMissing'

const VIETNAMESE = 'àáâãèéêìíòóôõùúýđĩũơưăạảấầẩẫậắằẳẵặẹẻẽềểễếệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹ'
const THAI_AND_CHINESE = '\u0e01-\u0e3a\u0e40-\u0e4e\u0e50-\u0e59\u3005\u3007\u3400-\u4dbf\u4e00-\u9fff'

/** For a character class: Thai, and Chinese with its punctuation marks. No spaces separate their words. */
export const WITHOUT_SPACES = `${THAI_AND_CHINESE}\u3001-\u303f\uff01-\uff5e`

/** For a character class: what ends a URL in a text. No space separates it from a Chinese punctuation mark. */
export const ENDS_URL = `\\s<>"'，。、；：！？（）《》「」【】“”…`

const HOST = '(([a-z\\d.-]+)\\.([a-z]{2,}))(?::(\\d+))?'
/** A URL in a text. Punctuation marks after it do not belong to it. */
export const URL_SOURCE = `\\b(https?)://${HOST}((?=[/?#])[^${ENDS_URL}]*[^${ENDS_URL}.,;:!?)\\]}])?`

/** To remove URLs before a search for hashtags: a "#gid" in them is none. Global, so only for `replace`. */
export const EVERY_URL = new RegExp(URL_SOURCE, 'gi')

/**
 * The shared regular expressions. Each getter returns a new RegExp, because a shared global one would keep
 * its `lastIndex` and fail every second `test`. To loop with `exec`, store the RegExp in a variable first.
 */
export const RegexHelper = {
  get HASHTAG_REG() {
    return new RegExp(`#[\\w\u017f\u212a${VIETNAMESE}${THAI_AND_CHINESE}]*`, 'gim')
  },
  get LIST_HASHTAG_REG() {
    return new RegExp(`#[\\w${VIETNAMESE}${THAI_AND_CHINESE}]+`, 'gm')
  },
  get MENTION_REG() {
    return new RegExp(`@[a-z\\d${VIETNAMESE}${THAI_AND_CHINESE}]*`, 'gim')
  },
  /** Matches only if the whole text is one URL. */
  get URL_REG() {
    return /^https?:\/\/[a-z\d.-]+\.[a-z]{2,}(?::\d+)?(?:[/?#]\S*)?$/gi
  },
  /** Groups: scheme, host, host without its top-level part, top-level part, port, path. */
  get URL_MULTI_REG() {
    return new RegExp(`(?<!["=(<>])${URL_SOURCE}`, 'gi')
  },
  get IMAGE_MULTI_REG() {
    return /https?:\/\/[a-z\d.-]+\.[a-z.]{2,6}(?:\/[\w.?=&-]*)*\.(?:png|jpeg|jpg|webp)/gi
  },
  get XSS_VULNERABLE_REG() {
    return /originalsrc=[^\s>]*(?=[\s>])/gm
  },
  /** Tests for a phone number in a text. The look-behind keeps the search linear on long runs of digits. */
  get NATION_CODE_REG() {
    return /(?<![+|01345789])[+|01345789]*[1345789]\d{8}\b/
  },
  get EMAIL_REG() {
    return /^(?:mailto:)?\w+(?:\.[a-zA-Z\d]+)?@[a-zA-Z_]+(?:\.[a-zA-Z_]{2,}){1,3}$/
  },
  get MOV_FILE_REG() {
    return /^(.*)\.mov$/is
  },
  get EMBEDED_LINK_REG() {
    return /<div class="media"><oembed url="(.*)"><\/oembed><\/div>/gm
  },
  get BREAK_LINE_REDUNDANT() {
    return /^\s+|(?<=\s)\s|\s+$/g
  },
  /** Splits an assistant answer into text lines and whole fenced code blocks. */
  get SPLIT_LINE_CONTENT() {
    return /[^\s`].*?$\s*(?<!```)|\s*```\w*[\s\S]*?```$\s*/gm
  },
  get SHORTEN_FILE_NAME() {
    return /(?<=^.{10}).{25,}(?=.{5}\.)/gm
  },

  /** Trims the text and reduces every run of whitespace to its first character. */
  removeBreakLineRedundant<T extends string | null | undefined>(text: T): KeepMissing<T> {
    return (text ? text.replace(RegexHelper.BREAK_LINE_REDUNDANT, '') : text) as KeepMissing<T>
  },
}
