/*
 * Red outlined circle around an exclamation mark, for the smaller size 18.
 */
import { lineIcon } from './drawing/createIcon'

export const ErrorTextInputIcon = lineIcon('M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0m9-4v4m0 4h.01', {
  size: 18,
  ink: '#EC2323',
})
