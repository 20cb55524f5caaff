import { ArtifactChart } from '@/design-system/icons/ArtifactChart'
import { ArtifactHtmlPage } from '@/design-system/icons/ArtifactHtmlPage'
import { ArtifactReactApp } from '@/design-system/icons/ArtifactReactApp'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { translate } from '@/design-system/text/translate'
import { dayjs } from '@/i18n/dayjs'

/** The first entry whose `part` occurs in the artifact type applies. */
const LOOKS: [part: string, badge: string, Icon: IconComponent][] = [
  ['html', 'HTML', ArtifactHtmlPage],
  ['react', 'REACT', ArtifactReactApp],
  ['svg', 'SVG', ArtifactChart],
]

export function getArtifactLook(artifactType: string | undefined): { badge?: string; Icon: IconComponent } {
  const [, badge, Icon = ArtifactReactApp] = LOOKS.find(([part]) => artifactType?.includes(part)) ?? []
  return { badge, Icon }
}

/** "Update 3 hours ago"; after a day the date. */
export function getUpdatedLine(updatedAt: string) {
  const time = dayjs(updatedAt)
  const when = dayjs().diff(time, 'hour') < 24 ? time.fromNow() : time.format('ll')
  return `${translate('general.update')} ${when}`
}

export type ArtifactTab = 'all' | 'inline' | 'react'

export const getArtifactKindFilter = (kind: string | undefined): Exclude<ArtifactTab, 'all'> =>
  kind === 'FILE' ? 'react' : 'inline'
