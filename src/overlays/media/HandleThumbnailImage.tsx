import { type ComponentType, memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { GridImageSke } from '@/design-system/feedback/skeletons/GridImageSke'
import { StyleSheet } from '@/design-system/theme/styles'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { MediaItem } from '../hosts/types'
import { SQUARE } from './firstMediaSize'
import { COLLAGE_OF_MANY, gridTiles } from './gridLayout'
import { SingleThumbnail } from './SingleThumbnail'
import SmartImage, { type SmartImageProps } from './SmartImage'
import { useController } from './useController'

export type HandleThumbnailImageProps = {
  mediaList: MediaItem[]
  /** Of the whole grid. */
  maxWidth?: number
  /** Bounds of the heights that follow the first item's shape. */
  maxHeight?: number
  minHeight?: number
  /** Of each tile. */
  styleImage?: StyleProp<ViewStyle>
  imageBorderRadius?: number
  resizeMode?: SmartImageProps['resizeMode']
  /** Receives the place of the pressed item in the list. */
  onPressItem?: (index: number) => void
  /** Stands in while the first picture is measured. */
  CustomSkeleton?: ComponentType
  /** Stands in when the first picture cannot be loaded. */
  CustomPlaceholder?: ComponentType
}

/** Pictures and videos as one tile or as a collage in the shape that suits the first of them. */
const HandleThumbnailImage = memo(function HandleThumbnailImage(props: HandleThumbnailImageProps) {
  const { mediaList, maxWidth = deviceWidth, maxHeight, minHeight, CustomSkeleton, CustomPlaceholder } = props
  const controller = useController(mediaList)
  const { fistMediaLayout, isFirstImageError } = controller.state
  const count = mediaList.length
  if (!count) return null

  if (controller.isCalculatingImage || controller.isCalculatingVideo) {
    const { onCalculated, updateIsErrorFirstMedia } = controller
    const still = controller.isCalculatingImage ? mediaList[0].path : mediaList[0].thumbnail
    return (
      <View>
        {CustomSkeleton && controller.isCalculatingImage ? (
          <CustomSkeleton />
        ) : (
          <GridImageSke maxWidth={maxWidth} maxHeight={maxHeight} numberOfImage={count} />
        )}
        <View style={styles.hidden} pointerEvents="none">
          {still ? (
            <SmartImage
              source={{ uri: still }}
              imageStyle={styles.measured}
              onLoad={onCalculated}
              onError={updateIsErrorFirstMedia}
            />
          ) : (
            <SingleThumbnail
              media={mediaList[0]}
              width={1}
              height={1}
              onLoadVideo={onCalculated}
              onError={updateIsErrorFirstMedia}
            />
          )}
        </View>
      </View>
    )
  }
  if (isFirstImageError && CustomPlaceholder) return <CustomPlaceholder />

  const tiles = gridTiles({ count, first: fistMediaLayout ?? SQUARE, width: maxWidth, maxHeight, minHeight })
  const height = Math.max(...tiles.map((tile) => tile.y + tile.height))
  const { onPressItem } = props
  return (
    <View style={{ width: maxWidth, height }}>
      {tiles.map(({ x, y, ...size }, index) => (
        <View key={index} style={[styles.tile, { left: x, top: y }]}>
          <SingleThumbnail
            {...size}
            media={mediaList[index]}
            style={props.styleImage}
            imageBorderRadius={props.imageBorderRadius}
            resizeMode={props.resizeMode}
            totalRemaining={count >= COLLAGE_OF_MANY && index === 4 ? count - 4 : undefined}
            onPress={onPressItem && (() => onPressItem(index))}
          />
        </View>
      ))}
    </View>
  )
}, isEqual)

export default HandleThumbnailImage

const styles = StyleSheet.create({
  hidden: { position: 'absolute', opacity: 0 },
  // Phones load a picture no larger than its view, and tell that size: a tiny one would not keep its shape.
  measured: { width: 100, height: 100 },
  tile: { position: 'absolute' },
})
