/*
 * Chain link with a six-toothed gear at the lower right, built around a hub at about (19, 19).
 */
import { lineIcon } from './drawing/createIcon'

export const LinkRefreshIcon = lineIcon(
  'M9 15l6-6m-4-3l.463-.536a5 5 0 0 1 7.86 6.049m-7.033 7.306a5.07 5.07 0 0 1-6.814-.285a4.97 4.97 0 0 1 0-7.071L6 11m15.001 8a2 2 0 0 1-4 0a2 2 0 0 1 4 0m-2-3.5V17m0 4v1.5m3.031-5.25l-1.299.75m-3.463 2l-1.3.75m0-3.5l1.3.75m3.463 2l1.3.75',
)
