import { useEffect, useRef, useState } from 'react'
import { Fading } from '@/design-system/feedback/Fading'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { dayjs } from '@/i18n/dayjs'
import { device } from '@/platform/device'
import { TimeDialog } from './TimeDialog'
import { type TimeOfDay, TimeWheels } from './TimeWheels'

type Props = {
  isOpen: boolean
  /** Date and time to start from; the present time when not given. */
  value?: string
  onPick: (time: TimeOfDay) => void
  onClose: () => void
}

const timeOf = (value?: string): TimeOfDay => {
  const date = dayjs(value || undefined)
  return { hour: date.hour(), minute: date.minute() }
}

/** A dialog that closes with its answer; on iOS wheels in place, which stay and report every turn. */
export function TimePicker({ isOpen, value, onPick, onClose }: Props) {
  if (device.platform === 'ios') {
    return (
      <Fading isShown={isOpen}>
        <InlineWheels value={value} onPick={onPick} />
      </Fading>
    )
  }
  const close = (time?: TimeOfDay) => {
    onClose()
    if (time) onPick(time)
  }
  return isOpen ? <TimeDialog start={timeOf(value)} onClose={close} /> : null
}

const REST_MS = 200

function InlineWheels({ value, onPick }: Pick<Props, 'value' | 'onPick'>) {
  const [time, setTime] = useState(() => timeOf(value))
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  const report = useRef(onPick)
  report.current = onPick
  useEffect(() => () => clearTimeout(pause.current), [])

  const turn = (next: TimeOfDay) => {
    setTime(next)
    // A turn is over once the wheel has come to rest.
    clearTimeout(pause.current)
    pause.current = setTimeout(() => report.current(next), REST_MS)
  }
  return <TimeWheels time={time} onChange={turn} style={styles.inline} />
}

const styles = StyleSheet.create({
  inline: { marginTop: Spacing.XS, borderRadius: Radius.S, backgroundColor: Colors.grey_01 },
})
