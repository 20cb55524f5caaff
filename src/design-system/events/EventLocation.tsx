import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { Marker } from '@/design-system/icons/Marker'
import { eventPlaces } from '@/i18n/helpers/eventPlaces'
import { EventLine, type EventLineLook, withRest } from './EventLine'

type Props = EventLineLook & { rawLocation?: string }

/** The room of an event. */
export const EventLocation = memo(function EventLocation({ rawLocation, iconSize = 20, ...look }: Props) {
  const { rooms } = eventPlaces(rawLocation)
  if (!rooms.length) return null
  return <EventLine {...look} Icon={Marker} iconSize={iconSize} text={withRest(rooms[0], rooms)} />
}, isEqual)
