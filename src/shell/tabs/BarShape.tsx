import { memo } from 'react'
import { Canvas } from '@/design-system/icons/drawing/Canvas'
import type { Shape } from '@/design-system/icons/drawing/types'

/** How far the drawing extends above the bar, for the shadow. */
export const ABOVE = 30
const CORNER = 30
const NOTCH = 50 / 0.85

/** The outline of the bar, with rounded corners and a notch for the centre button. */
function outline(width: number, height: number) {
  const centre = width / 2
  const [left, right] = [centre - NOTCH, centre + NOTCH]
  const notchFloor = ABOVE + 30
  return [
    `M0 ${ABOVE + CORNER}Q0 ${ABOVE} ${CORNER} ${ABOVE}`,
    `L${left} ${ABOVE}C${left + 0.4 * NOTCH} ${ABOVE} ${centre - 25} ${notchFloor} ${centre} ${notchFloor}`,
    `C${centre + 25} ${notchFloor} ${right - 0.4 * NOTCH} ${ABOVE} ${right} ${ABOVE}`,
    `L${width - CORNER} ${ABOVE}Q${width} ${ABOVE} ${width} ${ABOVE + CORNER}`,
    `L${width} ${height}L0 ${height}Z`,
  ].join('')
}

// Strokes of increasing width behind the shape look like a soft shadow on every platform.
const shadow: Omit<Shape, 'd'>[] = [1, 2, 3, 4, 5, 7, 9, 12].map((strokeWidth) => ({
  stroke: '#000000',
  strokeWidth,
  opacity: 0.01,
  transform: 'matrix(1 0 0 1 0 -2)',
}))

const FADE = 24

/** A gradient above the bar: list content fades out instead of ending at a hard edge. */
const fade = (width: number, color: string): Shape[] =>
  Array.from({ length: FADE }, (_, step) => ({
    d: `M0 ${ABOVE - FADE + step}h${width}v1H0Z`,
    fill: color,
    opacity: ((step + 1) / FADE) ** 2,
  }))

type BarShapeProps = { width: number; height: number; color: string }

export const BarShape = memo(function BarShape({ width, height, color }: BarShapeProps) {
  const d = outline(width, height)
  const shapes: Shape[] = [
    ...fade(width, color),
    ...shadow.map((layer) => ({ ...layer, d })),
    { d, fill: color },
  ]
  return (
    <Canvas
      drawing={{
        kind: 'solid',
        ink: color,
        size: [width, height],
        viewBox: `0 0 ${width} ${height}`,
        shapes,
      }}
      width={width}
      height={height}
      ink={color}
      strokeWidth={0}
    />
  )
})
