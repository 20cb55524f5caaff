import type { SvgTextProps } from './svgTextProps'

/** Renders the SVG as an image, so that scripts and links inside it do not work. */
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
