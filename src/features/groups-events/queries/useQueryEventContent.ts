import { useQuery } from '@tanstack/react-query'
import { UtilServices } from '@/foundation/utils/UtilServices'
import type { EventContent } from '@/i18n/helpers/eventContent'
import type { EventDetail } from '../model/EventDetail'
import { eventQueryKeys } from './eventQueryKeys'

async function translateContent(content: EventContent, language: string): Promise<EventContent> {
  const { label, bodyPreview, subject = '', cover } = content
  const into = (text?: string) => (text ? UtilServices.translate(text, language) : '')
  const [translatedSubject, translatedLabel, translatedBody] = await Promise.all([
    UtilServices.translate(subject, language),
    into(label),
    into(bodyPreview),
  ])
  return {
    bodyPreview: translatedBody || 'N/A',
    label: translatedLabel,
    subject: translatedSubject || 'N/A',
    cover,
  }
}

/** The texts of an event in one language: its own, or a translation of those in `defaultLanguage`. */
export function useQueryEventContent(language: string, defaultLanguage: string, event?: EventDetail) {
  const own = event?.content[language]
  const original = event?.content[defaultLanguage]
  const { data, fetchStatus, isError, isLoading, isPending } = useQuery({
    queryKey: eventQueryKeys.detail(event?.id ?? '')._ctx.multiLangContent(language).queryKey,
    queryFn: () => {
      if (!original) throw new Error('Invalid event detail')
      return translateContent(original, language)
    },
    // Texts that are part of the event need no cache entry of their own.
    enabled: !own && !!original,
    refetchOnMount: 'always',
  })
  if (own)
    return { data: own, fetchStatus: 'idle' as const, isError: false, isLoading: false, isPending: false }
  const meanwhile = isLoading && original ? { cover: original.cover, subject: original.subject } : undefined
  return { data: data ?? (meanwhile as EventContent | undefined), fetchStatus, isError, isLoading, isPending }
}
