import type { ComponentType } from 'react'

/**
 * Shows server HTML that only a browser can lay out well, such as a table, in a frame that cannot access the
 * app. The caller must pass only safe tags and attributes, and styles in `data-style`.
 */
export type ContentFrame = ComponentType<{
  html: string
  /** The frame's name for screen readers. */
  title: string
  css: string
  width: number
  /** The height to reserve until the content is measured. */
  expectedHeight: number
  onLink: (href: string) => void
}>

/** An embedded video player of another site. */
export type PlayerFrame = ComponentType<{ src: string; title: string; width: number; height: number }>
