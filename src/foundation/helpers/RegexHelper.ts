import type { KeepMissing } from './KeepMissing'

const VIETNAMESE = 'àáâãèéêìíòóôõùúýđĩũơưăạảấầẩẫậắằẳẵặẹẻẽềểễếệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹ'

/**
 * The shared regular expressions. Each getter returns a new RegExp, because a shared global one would keep
 * its `lastIndex` and fail every second `test`. To loop with `exec`, store the RegExp in a variable first.
 */
export const RegexHelper = {
  get HASHTAG_REG() {
    return new RegExp(`#[\\w\u017f\u212a${VIETNAMESE}]*`, 'gim')
  },
  get LIST_HASHTAG_REG() {
    return new RegExp(`#[\\w${VIETNAMESE}]+`, 'gm')
  },
  get MENTION_REG() {
    return new RegExp(`@[a-z\\d${VIETNAMESE}]*`, 'gim')
  },
  /** Matches only if the whole text is one URL. */
  get URL_REG() {
    return /^https?:\/\/[a-z\d.-]+\.[a-z]{2,}(?::\d+)?(?:[/?#]\S*)?$/gi
  },
  /** Groups: scheme, host, host without its top-level part, top-level part, port, path. */
  get URL_MULTI_REG() {
    return /(?<!["=(<>])\b(https?):\/\/(([a-z\d.-]+)\.([a-z]{2,}))(?::(\d+))?((?=[/?#])[^\s<>"']*[^\s<>"'.,;:!?)\]}])?/gi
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
