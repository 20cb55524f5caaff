import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { MediaItem as MediaRecord } from '../../hosts/types'
import HandleThumbnailImage from '../HandleThumbnailImage'
import { VideoPlayer } from './VideoPlayer'
import type { ViewerState } from './viewerState'

type Props = { media: MediaRecord; index: number; state: ViewerState }

const PAGES_KEPT_BESIDE = 2

function PicturePage({ media }: { media: MediaRecord }) {
  const [mediaList] = useState([media])
  /** Shows the thumbnail until the size of the full picture is known. */
  const [Standin] = useState(() => () => (
    <>
      {media.thumbnail ? (
        <HandleThumbnailImage
          mediaList={[{ ...media, path: media.thumbnail }]}
          maxWidth={deviceWidth}
          resizeMode="contain"
          CustomSkeleton={Waiting}
        />
      ) : (
        <Waiting />
      )}
    </>
  ))
  return (
    <HandleThumbnailImage
      mediaList={mediaList}
      maxWidth={deviceWidth}
      resizeMode="contain"
      isZoomable
      styleImage={styles.centred}
      CustomSkeleton={Standin}
    />
  )
}

const Waiting = () => (
  <View style={styles.waiting}>
    <LoadingCustom size={32} tintColor={Colors.white_01} />
  </View>
)

/** One page of the viewer. Pages far from the visible one render nothing. */
export const MediaItem = observer(function MediaItem({ media, index, state }: Props) {
  const [isNear] = useState(() => computed(() => Math.abs(state.page - index) <= PAGES_KEPT_BESIDE))
  const [isActive] = useState(() => computed(() => state.currentIndex === index))
  if (!isNear.get()) return null
  if (media.type !== 'video') return <PicturePage media={media} />
  return (
    <VideoPlayer
      source={{ uri: media.path }}
      activating={isActive.get()}
      width={media.width}
      height={media.height}
      poster={media.thumbnail}
    />
  )
})

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  waiting: { height: 200, alignItems: 'center', justifyContent: 'center' },
})
