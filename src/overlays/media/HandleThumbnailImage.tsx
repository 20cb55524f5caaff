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
  /** Width of the whole grid. */
  maxWidth?: number
  /** Limits for heights that depend on the first item's aspect ratio. */
  maxHeight?: number
  minHeight?: number
  /** Style of each tile. */
  styleImage?: StyleProp<ViewStyle>
  imageBorderRadius?: number
  resizeMode?: SmartImageProps['resizeMode']
  isZoomable?: boolean
  /** Called with the index of the pressed item. */
  onPressItem?: (index: number) => void
  /** Shown while the first picture is being measured. */
  CustomSkeleton?: ComponentType
  /** Shown if the first picture cannot be loaded. */
  CustomPlaceholder?: ComponentType
}

/** Shows items as a single tile or a collage, whose layout depends on the first item's aspect ratio. */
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
            isZoomable={props.isZoomable}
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
  // Phones scale a picture down to its view and report that size. A tiny view would distort the ratio.
  measured: { width: 100, height: 100 },
  tile: { position: 'absolute' },
})
