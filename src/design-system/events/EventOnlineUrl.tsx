import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { VideoIcon } from '@/design-system/icons/VideoIcon'
import { eventPlaces } from '@/i18n/helpers/eventPlaces'
import { getMeetingPlatformFromUrl } from '@/i18n/helpers/eventTimes'
import { EventLine, type EventLineLook, withRest } from './EventLine'

type Props = EventLineLook & { rawLocation?: string }

/** The platform on which an event is held online. */
export const EventOnlineUrl = memo(function EventOnlineUrl({ rawLocation, iconSize = 20, ...look }: Props) {
  const { links } = eventPlaces(rawLocation)
  if (!links.length) return null
  const platform = getMeetingPlatformFromUrl(links[0])
  return <EventLine {...look} Icon={VideoIcon} iconSize={iconSize} text={withRest(platform, links)} />
}, isEqual)
