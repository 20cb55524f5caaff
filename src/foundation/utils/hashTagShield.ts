import { Symbols } from '@/foundation/constants/AppConstants'
import { RegexHelper } from '@/foundation/helpers/RegexHelper'

export interface ShieldedText {
  textEncode: string
  originHashTags: string[]
}

/** Puts a marker in the place of each hashtag, so that a translation leaves them alone. */
export function encodeHashTags(text: string): ShieldedText {
  const originHashTags: string[] = []
  const textEncode = text.replace(RegexHelper.LIST_HASHTAG_REG, (hashTag) => {
    originHashTags.push(hashTag)
    return Symbols.hashTagEncode
  })
  return { textEncode, originHashTags }
}

export const decodeHashTags = ({ textEncode, originHashTags }: ShieldedText) =>
  // A function as replacement: "$&" in a text must stay as it is.
  originHashTags.reduce((text, hashTag) => text.replace(Symbols.hashTagEncode, () => hashTag), textEncode)
