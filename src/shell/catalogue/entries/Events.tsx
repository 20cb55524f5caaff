import { EventOverview } from '@/features/feed/components'
import { EventCard } from '@/features/groups-events/components'
import { dayjs } from '@/i18n/dayjs'
import { seededPicture } from '../samples'
import type { CatalogueEntry } from '../types'

const inHours = (hours: number) => dayjs().add(hours, 'hour').format('YYYY-MM-DDTHH:mm:ss')

const event = {
  id: 'workshop',
  startEvent: inHours(-1),
  endEvent: inHours(1.5),
  location: 'Garden Room;https://teams.zuridor.example/l/19;Sky Lounge',
  organizer: 'mai.tran@zuridor.example',
  content: {
    en: { subject: 'Ideas for next year', label: 'Workshop', cover: seededPicture('workshop') },
    vi: { subject: 'Ý tưởng cho năm tới', label: 'Hội thảo', cover: seededPicture('workshop') },
  },
}
const past = { ...event, startEvent: inHours(-30), endEvent: inHours(-3), location: '', content: {} }
const found = {
  ...event,
  title: event.content.en.subject,
  image: event.content.en.cover,
  onPress: () => undefined,
}

const both = (draw: (data: typeof event | typeof past) => React.ReactNode) => () => (
  <>
    {draw(event)}
    {draw(past)}
  </>
)

export const entries: CatalogueEntry[] = [
  { name: 'In a calendar', render: both((data) => <EventCard showTimeOnly data={data} />) },
  { name: 'In an agenda', render: both((data) => <EventCard.HomeEvent data={data} />) },
  { name: 'With its cover', render: both((data) => <EventOverview data={data} lang="en" maxWidth={300} />) },
  {
    name: 'Found',
    render: () => (
      <>
        <EventCard.InfoHorizontal {...found} />
        <EventCard.InfoHorizontal {...found} image={null} location="" />
      </>
    ),
  },
  { name: 'Suggested', render: () => <EventCard.SuggestSearch {...found} /> },
]
