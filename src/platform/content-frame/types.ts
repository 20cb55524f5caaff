import type { ComponentType } from 'react'

/**
 * Server markup that only a browser lays out well, such as a table, in a frame that cannot reach the app.
 * Whoever writes the markup picks its tags and attributes; styles stand in "data-style".
 */
export type ContentFrame = ComponentType<{
  html: string
  /** What a screen reader calls it. */
  title: string
  css: string
  width: number
  /** What to reserve until the content is measured. */
  expectedHeight: number
  onLink: (href: string) => void
}>

/** A player of another site. */
export type PlayerFrame = ComponentType<{ src: string; title: string; width: number; height: number }>
