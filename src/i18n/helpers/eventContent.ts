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

/** Returns a server event's texts by app language. An event without language blocks is in Vietnamese. */
export function formatMultilangEventContent(
  event: Record<string, any>,
): Partial<Record<string, EventContent>> {
  const blocks = LANGUAGE_LIST_WITH_PRIORITY.flatMap((code) => {
    // Only events use the key "indo" for Indonesian.
    const block = event[code === 'id' ? 'indo' : LanguageHelper.encodeLang(code)]
    return block ? [[code, toContent(block)] as const] : []
  })
  // A language without a translation can have a block without a title, which would show as an empty event.
  const titled = blocks.filter(([, { subject }]) => subject)
  const found = titled.length > 0 || event.subject ? titled : blocks
  return found.length > 0 ? Object.fromEntries(found) : { vi: toContent(event) }
}

/** Returns an event's texts in the given language, or else in the first available one. */
export const eventContentIn = (content: Partial<Record<string, EventContent>> = {}, language: string) =>
  content[language] ?? Object.values(content)[0]
