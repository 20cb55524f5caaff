import { Asset } from 'expo-asset'
import type { CSSProperties, SyntheticEvent } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { onceOnline } from './onceOnline'
import type { PictureProps, PictureSource, Picture as PictureType } from './pictureTypes'

export type { PictureProps }

const fill: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' }

const FITS = { stretch: 'fill', center: 'scale-down', repeat: 'cover' } as const

function addressOf(source: PictureSource | undefined) {
  if (typeof source === 'number') return Asset.fromModule(source).uri
  return (typeof source === 'string' ? source : source?.uri) || undefined
}

function look(
  { contentFit, resizeMode = 'cover', contentPosition }: PictureProps,
  stand?: string,
  fit?: string,
) {
  const objectFit = contentFit ?? FITS[resizeMode as keyof typeof FITS] ?? resizeMode
  const style: CSSProperties = { ...fill, objectFit, objectPosition: contentPosition }
  if (!stand) return style
  const backgroundSize = fit === 'cover' || fit === 'contain' ? fit : 'auto'
  return { ...style, background: `url(${JSON.stringify(stand)}) center / ${backgroundSize} no-repeat` }
}

const loadOnceOnline = (image: HTMLImageElement, address: string) =>
  onceOnline(() => {
    image.style.visibility = 'visible'
    image.src = address
  })

/**
 * A picture clipped to the box that `style` describes. List rows contain several pictures, so this renders a
 * plain `img` and changes it directly after loading, without a re-render.
 */
export const Picture: PictureType = (props) => {
  const { source, placeholder, placeholderContentFit, transition, onLoad, onError } = props
  const address = addressOf(source)
  const stand = addressOf(placeholder)

  const loaded = ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
    image.style.background = 'none'
    if (image.getAttribute('src') !== address) return
    if (transition) image.animate([{ opacity: 0 }, { opacity: 1 }], transition)
    onLoad?.({ source: { width: image.naturalWidth, height: image.naturalHeight } })
  }
  const failed = ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
    const isStand = image.getAttribute('src') !== address
    // Hides the browser's icon for a broken picture.
    if (stand && stand !== address && !isStand) image.src = stand
    else image.style.visibility = 'hidden'
    if (isStand) return
    if (address) loadOnceOnline(image, address)
    onError?.()
  }

  return (
    <View testID={props.testID} style={[styles.box, props.style]}>
      {address || stand ? (
        <img
          // A recycled list row must not show its previous picture while the new one loads.
          key={address}
          src={address}
          alt={props.accessibilityLabel ?? ''}
          decoding="async"
          loading="lazy"
          style={look(props, stand, placeholderContentFit)}
          onLoad={loaded}
          onError={failed}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
