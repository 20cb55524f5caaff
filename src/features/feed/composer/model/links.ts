import { RegexHelper } from '@/foundation/helpers/RegexHelper'

export const linksIn = (text: string): string[] => text.match(RegexHelper.URL_MULTI_REG) ?? []

/** Returns "docs.company.com" for "https://docs.company.com/a". Shown if a page has no title. */
export const hostOf = (url: string) => RegexHelper.URL_MULTI_REG.exec(url)?.[2]

export type LinkChoice = { parseLinks: string[]; parseLinkIndex?: number }

/**
 * Previews the newest link. If the author has chosen an earlier one, keeps its index while the number of
 * links stays the same.
 */
export function followLinks({ parseLinks, parseLinkIndex }: LinkChoice, found: string[]): LinkChoice {
  const isSame = found.length === parseLinks.length
  if (isSame && found.every((url, index) => url === parseLinks[index])) return { parseLinks, parseLinkIndex }
  const keepsChoice = isSame && parseLinkIndex !== undefined && parseLinkIndex < parseLinks.length - 1
  return { parseLinks: found, parseLinkIndex: keepsChoice ? parseLinkIndex : found.length - 1 }
}
