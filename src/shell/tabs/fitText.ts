import { FontFamily, FontSize } from '@/design-system/theme/tokens'

const SMALLEST = FontSize.S

let context: CanvasRenderingContext2D | null | undefined

/**
 * Returns a smaller font size if the text does not fit, but not below `SMALLEST`. Browsers do not support
 * `adjustsFontSizeToFit`.
 */
export function fitText(text: string, width: number, size: number) {
  context ??= document.createElement('canvas').getContext('2d')
  if (!context) return {}
  context.font = `${size}px ${FontFamily.medium}`
  const fontSize = Math.floor((2 * size * width) / context.measureText(text).width) / 2
  return fontSize < size ? { fontSize: Math.max(fontSize, SMALLEST) } : {}
}
