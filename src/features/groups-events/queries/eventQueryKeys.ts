import { createQueryKeys } from '@lukemorales/query-key-factory'
import { dayjs } from '@/i18n/dayjs'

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
  personalEventByDate: (date: Date | string | number) => [dayjs(date).format('DD-MM-YYYY')],
  invitationSuggestions: null,
})
