import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { Clock } from '@/design-system/icons/Clock'
import { FontSize } from '@/design-system/theme/tokens'
import { formatDuration } from '@/i18n/helpers/eventDuration'
import type { DateInput } from '@/i18n/helpers/eventTimes'
import { EventLine, type EventLineLook } from './EventLine'

type Props = EventLineLook & { start: DateInput; end: DateInput }

/** How long an event lasts, where that is known. */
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

// A long place beside it must not cut it.
const WIDTH = { width: '30%', flexShrink: 0 } as const
