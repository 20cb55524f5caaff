import type { EventOverviewItem } from '@/features/feed'
import { createQueryKeys } from '@/foundation/query/createQueryKeys'
import { changePages, type PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { dayjs } from '@/i18n/dayjs'
import type { EventDetail } from '../model/EventDetail'

export type EventDate = Parameters<typeof dayjs>[0]

export const eventQueryKeys = createQueryKeys('Event', {
  detail: (eventId: string) => ({
    queryKey: [eventId],
    contextQueries: {
      multiLangContent: (language: string) => ({
        queryKey: [language],
        contextQueries: { location: (locationId: string) => [locationId] },
      }),
      attachment: (isCorporate: boolean) => [isCorporate],
    },
  }),
  personalEventByDate: (date: EventDate) => [dayjs(date).format('DD-MM-YYYY')],
  invitationSuggestions: null,
  invitationSearch: (text: string) => [text],
})

/** Writes an event to the cache. Unlike the other updaters, creates the cache entry if it is missing. */
export const updateEventDetailData = (eventId: string, event: EventDetail) =>
  void queryClient.setQueryData<EventDetail>(eventQueryKeys.detail(eventId).queryKey, event)

/** Removes an event from a cached day. `eventKey` is the `icalUId` of a group event, else the `id`. */
export const removePersonalEvent = (eventKey: string, date: EventDate) =>
  void queryClient.setQueryData<PagedList<EventOverviewItem>>(
    eventQueryKeys.personalEventByDate(date).queryKey,
    (list) =>
      list &&
      changePages(list, (page) =>
        page.some(({ id }) => id === eventKey) ? page.filter(({ id }) => id !== eventKey) : page,
      ),
  )
