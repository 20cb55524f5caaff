import { lineIcon } from './drawing/createIcon'

export const CommandIcon = lineIcon('M7 9a2 2 0 1 1 2-2v10a2 2 0 1 1-2-2h10a2 2 0 1 1-2 2V7a2 2 0 1 1 2 2z')
