import { Symbols } from '@/foundation/constants/AppConstants'
import { RegexHelper } from '@/foundation/helpers/RegexHelper'

export interface ShieldedText {
  textEncode: string
  originHashTags: string[]
}

/** Replaces each hashtag with a marker, so that a translation does not change it. */
export function encodeHashTags(text: string): ShieldedText {
  const originHashTags: string[] = []
  const textEncode = text.replace(RegexHelper.LIST_HASHTAG_REG, (hashTag) => {
    originHashTags.push(hashTag)
    return Symbols.hashTagEncode
  })
  return { textEncode, originHashTags }
}

export const decodeHashTags = ({ textEncode, originHashTags }: ShieldedText) =>
  // The replacement is a function, because "$&" has a special meaning in a replacement string.
  originHashTags.reduce((text, hashTag) => text.replace(Symbols.hashTagEncode, () => hashTag), textEncode)
