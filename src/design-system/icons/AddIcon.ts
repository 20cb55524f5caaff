import { lineIcon } from './drawing/createIcon'

export const AddIcon = lineIcon('M12 5v14m-7-7h14', { size: 14, ink: '#FFFFFF' })
