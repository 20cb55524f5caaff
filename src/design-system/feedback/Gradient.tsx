import type { ComponentType } from 'react'

/** Fills its parent with colours from left to right. */
export const Gradient: ComponentType<{ colors: readonly string[] }> = ({ colors }) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      backgroundImage: `linear-gradient(to right, ${colors.join(', ')})`,
    }}
  />
)
