import { SvgXml } from 'react-native-svg'
import type { SvgTextProps } from './svgTextProps'

export const SvgText = ({ xml, width, height }: SvgTextProps) => (
  <SvgXml xml={xml} width={width} height={height} onError={() => undefined} />
)
