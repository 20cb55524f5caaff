import { useState } from 'react'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

type Props = {
  /** Start and end, joined by " - ". */
  time: string
  isOnGoing: boolean
}

const WIDEST = deviceWidth * 0.6

/** The time of an event on one line, or start and end on two lines if one line is too wide. */
export function EventTime({ time, isOnGoing }: Props) {
  // The text that was too wide. Any other text is first shown on one line and measured.
  const [wide, setWide] = useState<string>()
  const ends = time.split(' - ')
  return (
    <BaseText
      variant="subtitle2"
      textColor={isOnGoing ? Colors.orange_03 : Colors.black_01}
      style={styles.time}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.width > WIDEST) setWide(time)
      }}
    >
      {wide === time && ends.length === 2 ? ends.join('\n') : time}
    </BaseText>
  )
}

const styles = StyleSheet.create({ time: { flexShrink: 1 } })
