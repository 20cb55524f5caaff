import { lineIcon } from './drawing/createIcon'

export const AgentNewChatIcon = lineIcon(
  'M8 9h8m-8 4h6m-1.99 5.594L8 21v-3H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v5.5M16 19h6m-3-3v6',
)
