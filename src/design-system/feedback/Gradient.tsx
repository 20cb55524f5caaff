import type { ComponentType } from 'react'

type Props = {
  colors: readonly string[]
  /** Where each colour stands, from 0 to 1. Without them they stand equally far apart. */
  stops?: readonly number[]
}

/** Fills its parent with colours from left to right. */
export const Gradient: ComponentType<Props> = ({ colors, stops }) => {
  const steps = stops ? colors.map((color, index) => `${color} ${stops[index] * 100}%`) : colors
  return (
    <div
      style={{
        position: 'absolute',
        inset: 0,
        backgroundImage: `linear-gradient(to right, ${steps.join(', ')})`,
      }}
    />
  )
}
