import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { Clock } from '@/design-system/icons/Clock'
import { FontSize } from '@/design-system/theme/tokens'
import { formatDuration } from '@/foundation/helpers/native/eventDuration'
import type { DateInput } from '@/foundation/helpers/native/eventTimes'
import { EventLine, type EventLineLook } from './EventLine'

type Props = EventLineLook & { start: DateInput; end: DateInput }

/** How long an event lasts. */
export const EventDuration = memo(function EventDuration(props: Props) {
  const { start, end, iconSize = FontSize.XL, containerStyle, textStyle } = props
  return (
    <EventLine
      Icon={Clock}
      iconSize={iconSize}
      text={formatDuration(start, end)}
      textStyle={textStyle}
      containerStyle={[WIDTH, containerStyle]}
    />
  )
}, isEqual)

const WIDTH = { width: '30%' } as const
