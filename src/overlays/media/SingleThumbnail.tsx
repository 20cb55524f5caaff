import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { PlayOutlineIcon } from '@/design-system/icons/PlayOutlineIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { hexColorWithOpacity } from '@/foundation/helpers/figures'
import { useLanguage } from '@/i18n/useLanguage'
import type { MediaItem } from '../hosts/types'
import SmartImage, { type SmartImageProps } from './SmartImage'
import { posterOf, registerUrlVideoHandle, removeUrlVideoHandle } from './videoPosterQueue'

export type SingleThumbnailProps = {
  media: MediaItem
  width: number
  height: number
  style?: StyleProp<ViewStyle>
  imageBorderRadius?: number
  resizeMode?: SmartImageProps['resizeMode']
  isZoomable?: boolean
  /** The number of items that this tile stands for, shown as "+3". */
  totalRemaining?: number
  onPress?: () => void
  /** Called when a poster has been made for a video that has no thumbnail. */
  onLoadVideo?: (poster: { width: number; height: number; thumbnail: string }) => void
  onError?: () => void
}

type PosterProps = Pick<SingleThumbnailProps, 'onLoadVideo' | 'onError'> & {
  media: Pick<MediaItem, 'type' | 'path' | 'thumbnail'>
}

/** The still picture of a video: its own thumbnail, or a poster made by the queue. */
export function usePoster({ media, onLoadVideo, onError }: PosterProps) {
  const { type, path, thumbnail } = media
  const missing = type === 'video' && !thumbnail && path ? path : undefined
  const [, setMade] = useState<string>()
  const listeners = useRef({ onLoadVideo, onError })
  listeners.current = { onLoadVideo, onError }

  useEffect(() => {
    if (!missing) return
    const tell = ({ uri, width, height }: { uri: string; width: number; height: number }) =>
      listeners.current.onLoadVideo?.({ width, height, thumbnail: uri })
    const known = posterOf(missing)
    if (known) {
      tell(known)
      return
    }
    const listener = {
      onMade: (poster: { uri: string; width: number; height: number }) => {
        setMade(poster.uri)
        tell(poster)
      },
      onFailed: () => listeners.current.onError?.(),
    }
    registerUrlVideoHandle(missing, listener)
    return () => removeUrlVideoHandle(missing, listener)
  }, [missing])

  // Keep the URI here as well, because the app's poster cache may be cleared while this tile is visible.
  const own = useRef<{ path: string; uri: string }>(undefined)
  if (!missing) return thumbnail
  const known = posterOf(missing)
  if (known) own.current = { path: missing, uri: known.uri }
  return own.current?.path === missing ? own.current.uri : undefined
}

/** One tile of the media grid. */
export function SingleThumbnail(props: SingleThumbnailProps) {
  const { media, width, height, style, imageBorderRadius, resizeMode = 'cover', totalRemaining } = props
  const poster = usePoster(props)
  useLanguage()
  const [failed, setFailed] = useState(false)
  const isVideo = media.type === 'video' && !!media.path
  const size = { width, height }
  const round = imageBorderRadius ? { borderRadius: imageBorderRadius } : undefined

  const asset = media.localAsset as number | undefined
  return (
    <PressTarget
      onPress={props.onPress}
      label={translate(isVideo ? 'general.inAppCamera.video' : 'general.inAppCamera.photo')}
      style={isVideo ? [styles.video, size, round, style] : [styles.picture, style]}
    >
      {isVideo ? (
        poster && <SmartImage source={{ uri: poster }} imageStyle={[size, round]} />
      ) : (
        <SmartImage
          source={media.path ? { uri: media.path } : asset}
          assetPlaceholder={asset ?? (failed ? images.imagePlaceholder : undefined)}
          onError={() => setFailed(true)}
          resizeMode={resizeMode}
          isZoomable={props.isZoomable}
          imageStyle={[size, round, resizeMode === 'cover' && styles.ground]}
        />
      )}
      {isVideo && !totalRemaining ? (
        <View style={[styles.cover, styles.play, round]}>
          <PlayOutlineIcon width={48} color={Colors.white_01} />
        </View>
      ) : null}
      {totalRemaining ? (
        <View style={[styles.cover, styles.dim, round]}>
          <BaseText fontStyle="medium" textColor={Colors.white_01} style={styles.remaining}>
            {`+${totalRemaining}`}
          </BaseText>
        </View>
      ) : null}
      {media.isLoading ? (
        <View style={[styles.cover, styles.dim, round]}>
          <LoadingCustom size={30} tintColor={Colors.white_01} />
        </View>
      ) : null}
    </PressTarget>
  )
}

type PressTargetProps = {
  onPress?: () => void
  label: string
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** Without `onPress`, presses go to the view below. */
const PressTarget = ({ onPress, label, style, children }: PressTargetProps) =>
  onPress ? (
    <Touchable activeOpacity={0.85} accessibilityLabel={label} style={style} onPress={onPress}>
      {children}
    </Touchable>
  ) : (
    <View style={style}>{children}</View>
  )

const styles = StyleSheet.create({
  video: { backgroundColor: Colors.black_01, overflow: 'hidden' },
  picture: { justifyContent: 'center' },
  /** Placeholder colour until the picture has loaded. */
  ground: { backgroundColor: Colors.grey_15 },
  cover: {
    ...absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  play: { backgroundColor: hexColorWithOpacity(Colors.black_01, 0.05) },
  dim: { backgroundColor: hexColorWithOpacity(Colors.black_01, 0.3) },
  remaining: { fontSize: FontSize.XXL, lineHeight: FontSize.XXL, fontWeight: '500' },
})
