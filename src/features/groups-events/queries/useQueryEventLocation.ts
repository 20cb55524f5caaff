import { useQuery } from '@tanstack/react-query'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { UtilServices } from '@/foundation/utils/UtilServices'
import type { MeetingRoom } from '../model/EventDetail'
import { eventQueryKeys } from './eventQueryKeys'

/** How to find a meeting room, in one language. */
export function useQueryEventLocation(
  eventId: string,
  language: AppLanguageCode,
  defaultLanguage: AppLanguageCode,
  { uniqueId = '', desc, displayName = '' }: MeetingRoom,
) {
  const { data } = useQuery({
    queryKey: eventQueryKeys.detail(eventId)._ctx.multiLangContent(language)._ctx.location(uniqueId).queryKey,
    queryFn: () => {
      if (desc[language]) return desc[language]
      const original = desc[defaultLanguage]
      return original ? UtilServices.translate(original, language) : displayName
    },
  })
  return { data }
}
