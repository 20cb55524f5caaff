import { lineIcon } from './drawing/createIcon'

export const AgentWebSearch = lineIcon(
  'M21 12a9 9 0 1 0-9 9M3.6 9h16.8M3.6 15h7.9M11.5 3a17 17 0 0 0 0 18m1-18a17 17 0 0 1 2.574 8.62M15 18a3 3 0 1 0 6 0a3 3 0 1 0-6 0m5.2 2.2L22 22',
)
