import { lineIcon } from './drawing/createIcon'

export const GifIcon = lineIcon('M8 8H6a2 2 0 0 0-2 2v4a2 2 0 0 0 2 2h2v-4H7m5-4v8m4-4h3m1-4h-4v8')
