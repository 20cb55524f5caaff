import { useState } from 'react'
import { View } from 'react-native'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { StarFillIcon } from '@/design-system/icons/StarFillIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useRating } from './RatingProvider'

type Props = { index: number; width?: number; height?: number }

/** One star of the row. It is lit if the finger is, or was last, to the right of its left edge. */
export function Star({ index, width = 40, height = 40 }: Props) {
  const { positionHandler, updateLayoutStar } = useRating()
  const [edge, setEdge] = useState(0)
  return (
    <View
      style={[styles.star, { width, height }]}
      onLayout={({ nativeEvent: { layout } }) => {
        setEdge(layout.x)
        updateLayoutStar(layout, index)
      }}
    >
      <StarFillIcon width={width} height={height} color={Colors.grey_09} />
      <TransitionView style={[styles.light, positionHandler > edge && styles.lit]}>
        <StarFillIcon width={width} height={height} color={Colors.orange_06} />
      </TransitionView>
    </View>
  )
}

const styles = StyleSheet.create({
  star: { pointerEvents: 'none' },
  light: { position: 'absolute', opacity: 0, transitionProperty: 'opacity', transitionDuration: '200ms' },
  lit: { opacity: 1 },
})
