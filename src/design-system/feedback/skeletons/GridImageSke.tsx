import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'

const GAP = 4

export type GridImageSkeProps = {
  maxWidth?: number
  maxHeight?: number
  numberOfImage?: number
  style?: StyleProp<ViewStyle>
}

const Block = ({ width, height }: { width: number; height: number }) => (
  <BaseSkeleton width={width} height={height} borderRadius={0} isActive={false} />
)

/** Placeholder for the pictures of a post until their sizes are known. */
export function GridImageSke({
  maxWidth = deviceWidth,
  maxHeight,
  numberOfImage = 4,
  style,
}: GridImageSkeProps) {
  const side = (maxWidth - GAP) / 2
  const small = <Block width={side} height={side} />
  const tall = <Block width={side} height={2 * side + GAP} />
  const pair = (
    <View style={styles.column}>
      {small}
      {small}
    </View>
  )
  const columns =
    numberOfImage <= 1
      ? [<Block key="only" width={maxWidth} height={maxHeight || maxWidth} />]
      : [numberOfImage <= 3 ? tall : pair, numberOfImage === 2 ? tall : pair]
  return (
    <View style={[styles.row, style]}>
      {columns[0]}
      {columns[1]}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  column: { gap: GAP },
})
