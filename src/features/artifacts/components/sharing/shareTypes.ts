import type { ArtifactShare } from '../../model/records'

export type ArtifactShareSheetProps = {
  conversationId: string
  /** The file's, in its conversation. */
  path: string
  /** May be empty. */
  title: string
  /** As far as the viewer knows it. */
  shareStatus?: ArtifactShare
  onShareStatusChange?: (share: ArtifactShare) => void
}
