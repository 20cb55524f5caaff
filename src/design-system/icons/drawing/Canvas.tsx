import { type CSSProperties, memo } from 'react'
import { shapeProps } from './shapeProps'
import type { Canvas as CanvasType, PressArea as PressAreaType } from './types'

/** With a fractional size, a shape that touches the edge of the view box would be clipped. */
const rigid: CSSProperties = { flexShrink: 0, overflow: 'visible' }

/** Plain svg elements: a feed row draws a dozen icons, and a component for every path would cost more. */
export const Canvas: CanvasType = (props) => {
  const { drawing, width, height, ink, strokeWidth, testID } = props
  const line = drawing.kind === 'line'
  return (
    <svg
      aria-hidden="true"
      data-testid={testID}
      width={width}
      height={height}
      viewBox={drawing.viewBox}
      fill="none"
      stroke={line ? ink : undefined}
      strokeWidth={line ? strokeWidth : undefined}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={rigid}
    >
      {drawing.shapes.map((shape, index) => (
        <path key={index} {...shapeProps(shape, props)} />
      ))}
    </svg>
  )
}

/** Browsers have no `hitSlop`: a transparent element around the icon receives the press. */
export const PressArea: PressAreaType = memo(function PressArea({ hitSlop }) {
  if (!hitSlop) return null
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop
  return (
    <div
      style={{ position: 'absolute', zIndex: 0, top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  )
})
