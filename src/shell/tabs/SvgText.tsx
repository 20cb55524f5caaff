import type { SvgTextProps } from './svgTextProps'

/** Drawn as an image: whatever scripts or links a foreign drawing holds stay dead in it. */
export const SvgText = ({ xml, width, height }: SvgTextProps) => (
  <img
    alt=""
    decoding="sync"
    draggable={false}
    width={width}
    height={height}
    src={`data:image/svg+xml,${encodeURIComponent(xml)}`}
  />
)
