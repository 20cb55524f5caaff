import { FontFamily, FontSize } from '@/design-system/theme/tokens'

const SMALLEST = 10

let context: CanvasRenderingContext2D | null | undefined

/** A browser cannot shrink a text to its box by itself: the size at which the text fits, within reason. */
export function fitText(text: string, width: number) {
  context ??= document.createElement('canvas').getContext('2d')
  if (!context) return {}
  context.font = `${FontSize.M}px ${FontFamily.medium}`
  const fontSize = Math.floor((2 * FontSize.M * width) / context.measureText(text).width) / 2
  return fontSize < FontSize.M ? { fontSize: Math.max(fontSize, SMALLEST) } : {}
}
