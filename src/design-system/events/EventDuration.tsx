import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { Clock } from '@/design-system/icons/Clock'
import { FontSize } from '@/design-system/theme/tokens'
import { formatDuration } from '@/i18n/helpers/eventDuration'
import type { DateInput } from '@/i18n/helpers/eventTimes'
import { EventLine, type EventLineLook } from './EventLine'

type Props = EventLineLook & { start: DateInput; end: DateInput }

/** The duration of an event. Renders nothing if the duration is unknown. */
export const EventDuration = memo(function EventDuration(props: Props) {
  const { start, end, iconSize = FontSize.XL, containerStyle, textStyle } = props
  const text = formatDuration(start, end)
  if (!text) return null
  return (
    <EventLine
      Icon={Clock}
      iconSize={iconSize}
      text={text}
      textStyle={textStyle}
      containerStyle={[WIDTH, containerStyle]}
    />
  )
}, isEqual)

// Keeps the duration readable beside a long location.
const WIDTH = { width: '30%', flexShrink: 0 } as const
