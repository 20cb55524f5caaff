import type { KeepMissing } from './KeepMissing'

const VIETNAMESE = 'àáâãèéêìíòóôõùúýđĩũơưăạảấầẩẫậắằẳẵặẹẻẽềểễếệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹ'

/**
 * The shared text patterns. Each read gives a fresh pattern: a shared global one would keep its search
 * position and fail every second test. To walk through matches, read the pattern once and keep it.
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
  /** The whole text is one web address. */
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
  /** Finds out whether a text holds a phone number. The look-behind keeps long digit runs linear. */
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
  /** Cuts an assistant answer into runs of lines and whole fenced code blocks. */
  get SPLIT_LINE_CONTENT() {
    return /[^\s`].*?$\s*(?<!```)|\s*```\w*[\s\S]*?```$\s*/gm
  },
  get SHORTEN_FILE_NAME() {
    return /(?<=^.{10}).{25,}(?=.{5}\.)/gm
  },

  /** Trims the text and keeps only the first blank of every run inside it. */
  removeBreakLineRedundant<T extends string | null | undefined>(text: T): KeepMissing<T> {
    return (text ? text.replace(RegexHelper.BREAK_LINE_REDUNDANT, '') : text) as KeepMissing<T>
  },
}
