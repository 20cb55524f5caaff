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
  /** Initial date and time. Defaults to the current time. */
  value?: string
  onPick: (time: TimeOfDay) => void
  onClose: () => void
}

const timeOf = (value?: string): TimeOfDay => {
  const date = dayjs(value || undefined)
  return { hour: date.hour(), minute: date.minute() }
}

/**
 * Opens a dialog that reports the time when it closes. On iOS, shows inline wheels that report every change.
 */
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
    // Reports the time only after the wheel has stopped.
    clearTimeout(pause.current)
    pause.current = setTimeout(() => report.current(next), REST_MS)
  }
  return <TimeWheels time={time} onChange={turn} style={styles.inline} />
}

const styles = StyleSheet.create({
  inline: { marginTop: Spacing.XS, borderRadius: Radius.S, backgroundColor: Colors.grey_01 },
})
