import { lineIcon } from './drawing/createIcon'

export const AgentArtifactsIcon = lineIcon(
  'M3 12l3 3l3-3l-3-3zm12 0l3 3l3-3l-3-3zM9 6l3 3l3-3l-3-3zm0 12l3 3l3-3l-3-3z',
)
