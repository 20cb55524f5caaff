import { useState } from 'react'
import { PixelRatio } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'

type Size = { width: number; height: number }

type Props = {
  src: string
  alt: string
  width?: number
  height?: number
  maxWidth: number
  onPress?: (src: string) => void
}

// Cached until the app closes, so that the layout of a text does not jump when it is shown again.
const measured = new Map<string, Size>()
const UNKNOWN = { width: 16, height: 9 }
/** Maximum ratio of height to width. A text can declare any size, and would push away everything below it. */
const HIGHEST = 10

/**
 * Android scales a picture down to its box while loading and reports that smaller size. So if the picture
 * fills the box, only its aspect ratio is known, and it counts as very large.
 */
function naturalSize({ width, height }: Size, box: Size): Size {
  const density = PixelRatio.get()
  const fillsBox = width + 2 > box.width * density || height + 2 > box.height * density
  return device.os === 'android' && fillsBox
    ? { width: width * 100, height: height * 100 }
    : { width, height }
}

/** A picture in a text, shown in its natural width but never wider than the text. */
export function RichImage({ src, alt, width, height, maxWidth, onPress }: Props) {
  const [, setLoaded] = useState<Size>()
  const natural = width && height ? { width, height } : measured.get(src)
  const shown = Math.min(width ?? natural?.width ?? maxWidth, maxWidth)
  const shape = natural ?? UNKNOWN
  const box = { width: shown, height: shown * Math.min(shape.height / shape.width, HIGHEST) }

  const picture = (
    <Picture
      source={{ uri: src }}
      accessibilityLabel={alt || undefined}
      contentFit="contain"
      style={[box, !natural && { backgroundColor: Colors.grey_15 }]}
      onLoad={({ source }) => {
        if (natural || !source.width || !source.height) return
        const size = naturalSize(source, box)
        measured.set(src, size)
        setLoaded(size)
      }}
    />
  )
  return onPress ? (
    <Touchable
      accessibilityLabel={alt || translate('general.inAppCamera.photo')}
      onPress={() => onPress(src)}
    >
      {picture}
    </Touchable>
  ) : (
    picture
  )
}
