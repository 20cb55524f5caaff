import { useQuery } from '@tanstack/react-query'
import { EventServices } from '../services/EventServices'
import { eventQueryKeys } from './eventQueryKeys'

/** The files of an event. The query fails if the event has none. */
export const useQueryEventAttachments = ({
  eventId = '',
  isCorporateEvent = false,
}: {
  eventId?: string
  isCorporateEvent?: boolean
}) =>
  useQuery({
    queryKey: eventQueryKeys.detail(eventId)._ctx.attachment(isCorporateEvent).queryKey,
    queryFn: () => EventServices.getAttachment({ eventId, isCorporateEvent }),
    enabled: !!eventId,
  })
