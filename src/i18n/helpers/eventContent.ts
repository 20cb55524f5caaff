import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { removeHtmlXssAttacker } from '@/foundation/helpers/richText'
import { LanguageHelper } from '@/i18n/LanguageHelper'

export interface EventContent {
  label?: string
  bodyPreview?: string
  cover?: string
  subject?: string
}

const toContent = ({ label, bodyPreview, cover, subject }: EventContent): EventContent => ({
  label,
  bodyPreview: removeHtmlXssAttacker(bodyPreview),
  cover,
  subject,
})

/** A server event's texts by app language; an event without language blocks speaks Vietnamese. */
export function formatMultilangEventContent(
  event: Record<string, any>,
): Partial<Record<string, EventContent>> {
  const found = LANGUAGE_LIST_WITH_PRIORITY.flatMap((code) => {
    // Events alone name Indonesian so.
    const block = event[code === 'id' ? 'indo' : LanguageHelper.encodeLang(code)]
    return block ? [[code, toContent(block)] as const] : []
  })
  return found.length > 0 ? Object.fromEntries(found) : { vi: toContent(event) }
}

/** An event's texts in one language, else in the first that it has. */
export const eventContentIn = (content: Partial<Record<string, EventContent>> = {}, language: string) =>
  content[language] ?? Object.values(content)[0]
