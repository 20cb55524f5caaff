/*
 * Upward arrow in white ink, so it needs a darker background.
 */
import { lineIcon } from './drawing/createIcon'

export const IconArrowUp = lineIcon('M12 5v14m6-8l-6-6m-6 6l6-6', { ink: '#FFFFFF' })
