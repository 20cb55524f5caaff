import { useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { SkeletonBand } from './SkeletonBand'

export type BaseSkeletonProps = {
  /** Defaults to the window's width. */
  width?: number
  height?: number
  borderRadius?: number
  background?: string
  /** Gradient of the sweeping band, from left to right. */
  colors?: readonly string[]
  /** Milliseconds for one pass of the band. */
  duration?: number
  /** False: a flat block without a sweep. */
  isActive?: boolean
  mt?: number
  mb?: number
  ml?: number
  mr?: number
  style?: StyleProp<ViewStyle>
}

/** Grey placeholder for loading content, with a light band that sweeps across it. */
export function BaseSkeleton({
  width = deviceWidth,
  height = 12.5,
  borderRadius = 15,
  background = '#F4F5F7',
  colors = [background, '#ffffff99', background],
  duration = 1500,
  isActive = true,
  mt,
  mb,
  ml,
  mr,
  style,
}: BaseSkeletonProps) {
  const hasSwept = useRef(isActive)
  if (isActive) hasSwept.current = true
  return (
    <View
      style={[
        styles.block,
        {
          width,
          height,
          borderRadius,
          backgroundColor: background,
          marginTop: mt,
          marginBottom: mb,
          marginLeft: ml,
          marginRight: mr,
        },
        style,
      ]}
    >
      {hasSwept.current ? (
        <SkeletonBand
          // Restarts the animation when the size changes.
          key={`${width}x${height}`}
          colors={colors}
          travel={width || deviceWidth}
          duration={duration}
          isPaused={!isActive}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
})
