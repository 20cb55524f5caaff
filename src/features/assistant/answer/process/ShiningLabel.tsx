import { memo, useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { Gradient } from '@/design-system/feedback/Gradient'
import { MotionView } from '@/design-system/feedback/MotionView'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'

export type ShiningLabelProps = {
  label: string
  variant: 'subtitle2' | 'body1'
  /** Hides the text until its width is known, so that it never shows without the shine. */
  startsHidden?: boolean
}

// A translucent white band moves over dark text on a white background, so only the letters seem to shine.
const BAND = [0, 0, 0.42, 1, 0.42, 0, 0].map((opacity) => `rgba(255, 255, 255, ${opacity})`)
const STOPS = [0, 0.3, 0.43, 0.5, 0.57, 0.7, 1]

/** One line of text over which a light passes from right to left, again and again. */
export const ShiningLabel = memo(function ShiningLabel({ label, variant, startsHidden }: ShiningLabelProps) {
  const [width, setWidth] = useState(0)
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.width) setWidth(nativeEvent.layout.width)
  }
  return (
    <View style={styles.box} onLayout={measure}>
      <BaseText
        variant={variant}
        numberOfLines={1}
        style={startsHidden && !width ? styles.hidden : undefined}
      >
        {label}
      </BaseText>
      {width ? (
        <MotionView
          motion={{
            from: { x: width },
            to: { x: -2 * width },
            duration: 2000,
            easing: 'linear',
            repeat: 'again',
          }}
          style={[styles.band, { width: 3 * width }]}
        >
          <Gradient colors={BAND} stops={STOPS} />
        </MotionView>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  hidden: { opacity: 0 },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, pointerEvents: 'none' },
})
