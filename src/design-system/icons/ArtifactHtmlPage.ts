import { lineIcon } from './drawing/createIcon'

export const ArtifactHtmlPage = lineIcon(
  'M4 8h16M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zm4-2v4',
)
