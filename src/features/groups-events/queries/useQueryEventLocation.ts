import { useQuery } from '@tanstack/react-query'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { UtilServices } from '@/foundation/utils/UtilServices'
import type { MeetingRoom } from '../model/EventDetail'
import { eventQueryKeys } from './eventQueryKeys'

/**
 * Directions to a meeting room in one language: its own, or a translation of those in `defaultLanguage`. If
 * both are missing, the name of the room.
 */
export function useQueryEventLocation(
  eventId: string,
  language: AppLanguageCode,
  defaultLanguage: AppLanguageCode,
  { uniqueId, desc, displayName = '' }: MeetingRoom,
) {
  const original = desc[defaultLanguage]
  const own = desc[language] || (original ? undefined : displayName)
  const { data } = useQuery({
    queryKey: eventQueryKeys
      .detail(eventId)
      ._ctx.multiLangContent(language)
      ._ctx.location(uniqueId || displayName).queryKey,
    queryFn: () => UtilServices.translate(original ?? '', language),
    // Directions that are part of the event need no cache entry of their own.
    enabled: own === undefined,
  })
  return { data: own ?? data }
}
