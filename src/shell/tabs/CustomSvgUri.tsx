import { useQuery } from '@tanstack/react-query'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { recolourSvg } from './recolourSvg'
import { SvgText } from './SvgText'

type CustomSvgUriProps = { uri: string; width?: number | string; height?: number | string; color?: string }

const DEFAULT_SIZE = 24
const sizeOf = (size: number | string) =>
  typeof size === 'number' ? size : Number.parseInt(size, 10) || DEFAULT_SIZE

/** Not through the app's clients: the sign-in token has no business at a picture's address. */
async function fetchSvg(uri: string) {
  const xml = await (await fetch(uri)).text()
  if (!xml.includes('<svg')) throw new Error('Not a drawing')
  return xml
}

/** An icon that the back end serves, in one colour when one is given. */
export function CustomSvgUri({ uri, width = DEFAULT_SIZE, height = DEFAULT_SIZE, color }: CustomSvgUriProps) {
  // The cache asks again when the connection is back.
  const { data: xml } = useQuery({
    queryKey: ['@ICON', uri],
    queryFn: () => fetchSvg(uri),
    staleTime: Number.POSITIVE_INFINITY,
  })
  const size = { width: sizeOf(width), height: sizeOf(height) }
  if (!xml) return <BaseSkeleton {...size} borderRadius={size.width / 6} />
  return <SvgText {...size} xml={color ? recolourSvg(xml, color) : xml} />
}
