import type { CanvasProps, Shape } from './types'

export const LINE_WIDTH = 1.75

/** The attributes of one path, with names that both SVG elements and react-native-svg accept. */
export function shapeProps(shape: string | Shape, { drawing, ink, strokeWidth }: CanvasProps) {
  const inkFill = drawing.kind === 'solid' ? ink : undefined
  if (typeof shape === 'string') return { d: shape, fill: inkFill }
  const { fill, stroke } = shape
  if (drawing.kind === 'line' && fill) return { ...shape, stroke: stroke ?? 'none' }
  if (drawing.kind === 'line') return shape
  return {
    ...shape,
    fill: fill ?? (stroke ? undefined : inkFill),
    strokeWidth: shape.strokeWidth ?? strokeWidth,
  }
}
