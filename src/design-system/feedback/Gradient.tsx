import type { ComponentType } from 'react'

type Props = {
  colors: readonly string[]
  /** Where each colour stands, from 0 to 1. Without them they stand equally far apart. */
  stops?: readonly number[]
  /** Default "right". */
  towards?: 'right' | 'bottom'
}

/** Fills its parent with colours, from left to right or from the top down. */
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
