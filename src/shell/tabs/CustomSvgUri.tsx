import { useEffect, useState } from 'react'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { recolourSvg } from './recolourSvg'
import { SvgText } from './SvgText'

type CustomSvgUriProps = { uri: string; width?: number | string; height?: number | string; color?: string }

const DEFAULT_SIZE = 24
const sizeOf = (size: number | string) =>
  typeof size === 'number' ? size : Number.parseInt(size, 10) || DEFAULT_SIZE

/** An icon that the back end serves, in one colour when one is given. */
export function CustomSvgUri({ uri, width = DEFAULT_SIZE, height = DEFAULT_SIZE, color }: CustomSvgUriProps) {
  const [xml, setXml] = useState<string>()

  useEffect(() => {
    let isWanted = true
    // Not through the app's clients: the sign-in token has no business at a picture's address.
    fetch(uri)
      .then((answer) => answer.text())
      .then((text) => {
        if (isWanted && text.includes('<svg')) setXml(text)
      })
      .catch(() => undefined)
    return () => {
      isWanted = false
    }
  }, [uri])

  const size = { width: sizeOf(width), height: sizeOf(height) }
  if (!xml) return <BaseSkeleton {...size} borderRadius={size.width / 6} />
  return <SvgText {...size} xml={color ? recolourSvg(xml, color) : xml} />
}
