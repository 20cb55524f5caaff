import { memo } from 'react'
import { View } from 'react-native'
import { EventCard } from '@/features/groups-events/components'
import { push } from '@/foundation/navigation/navigationService'
import type { EventHit } from '../../model/hits'
import { type SearchScreenType, useSearchVisit } from '../../model/SearchVisit'
import { itemStyles } from './itemStyles'

type Props = { data: EventHit; screenType?: SearchScreenType }

export const EventItem = memo(function EventItem({ data, screenType }: Props) {
  const visit = useSearchVisit()
  const { id = '', groupId, location } = data
  const card = {
    image: data.cover,
    title: data.subject,
    startEvent: data.startEvent,
    endEvent: data.endEvent,
    onPress() {
      visit.saveSuggestion('event', id, data)
      push('eventDetail', { id, groupId })
    },
  }
  return (
    <View style={itemStyles.space}>
      {screenType === 'search' ? (
        <EventCard.InfoHorizontal {...card} location={location} />
      ) : (
        <EventCard.SuggestSearch {...card} />
      )}
    </View>
  )
})
