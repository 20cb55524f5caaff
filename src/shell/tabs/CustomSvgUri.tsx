import { useQuery } from '@tanstack/react-query'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { recolourSvg } from './recolourSvg'
import { SvgText } from './SvgText'

type CustomSvgUriProps = { uri: string; width?: number | string; height?: number | string; color?: string }

const DEFAULT_SIZE = 24
const sizeOf = (size: number | string) =>
  typeof size === 'number' ? size : Number.parseInt(size, 10) || DEFAULT_SIZE

/**
 * Does not use the app's HTTP clients, because they would send the access token to the server of the image.
 */
async function fetchSvg(uri: string) {
  const xml = await (await fetch(uri)).text()
  if (!xml.includes('<svg')) throw new Error('Not a drawing')
  return xml
}

/** An SVG icon from the back end. With `color`, the whole icon has that color. */
export function CustomSvgUri({ uri, width = DEFAULT_SIZE, height = DEFAULT_SIZE, color }: CustomSvgUriProps) {
  // The query cache repeats a failed request when the connection returns.
  const { data: xml } = useQuery({
    queryKey: ['@ICON', uri],
    queryFn: () => fetchSvg(uri),
    staleTime: Number.POSITIVE_INFINITY,
  })
  const size = { width: sizeOf(width), height: sizeOf(height) }
  if (!xml) return <BaseSkeleton {...size} borderRadius={size.width / 6} />
  return <SvgText {...size} xml={color ? recolourSvg(xml, color) : xml} />
}
