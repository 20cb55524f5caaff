import type { ComponentType } from 'react'

type Props = {
  colors: readonly string[]
  /** Position of each colour, from 0 to 1. By default the colours are spaced evenly. */
  stops?: readonly number[]
  /** Default "right". */
  towards?: 'right' | 'bottom'
}

/** Fills its parent with a linear gradient. */
export const Gradient: ComponentType<Props> = ({ colors, stops, towards = 'right' }) => {
  const steps = stops ? colors.map((color, index) => `${color} ${stops[index] * 100}%`) : colors
  return (
    <div
      style={{
        position: 'absolute',
        inset: 0,
        backgroundImage: `linear-gradient(to ${towards}, ${steps.join(', ')})`,
      }}
    />
  )
}
