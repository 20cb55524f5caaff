import type { ArtifactShare } from '../../model/records'

export type ArtifactShareSheetProps = {
  conversationId: string
  /** The path of the file in its conversation. */
  path: string
  /** May be empty. */
  title: string
  /** The current share status, if the viewer has loaded it. */
  shareStatus?: ArtifactShare
  onShareStatusChange?: (share: ArtifactShare) => void
}
