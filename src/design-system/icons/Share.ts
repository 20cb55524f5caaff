/*
 * Forward arrow with a curved, tapering tail, drawn as one closed outline.
 */
import { lineIcon } from './drawing/createIcon'

export const Share = lineIcon('M13 4v4C6.425 9.028 3.98 14.788 3 20c-.037.206 5.384-5.962 10-6v4l8-7z')
