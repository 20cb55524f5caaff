import type { ArtifactVisibility } from '@/foundation/constants/AppConstants'

/** Artifacts as the back end sends them. */

export interface ArtifactSummary {
  id: string
  title: string
  kind?: string
  artifactType: string
  thumbnailUrl?: string | null
  updatedAt: string
}
export interface ArtifactContent {
  artifactType: string
  variant?: string | null
  content: string
  thumbnailUrl?: string | null
  path?: string | null
  conversationId?: string | null
}
export interface SharedArtifact {
  content: string
  fileName: string | null
  artifactType: string | null
  variant: string | null
}
export interface ArtifactShare {
  shareId?: string | null
  link?: string | null
  visibility?: ArtifactVisibility | null
  version?: number | null
  grantees?: string[]
}
export interface ArtifactShareBody {
  path: string
  /** null stops sharing. */
  visibility: ArtifactVisibility | null
  /** null is the latest published version. */
  version: number | null
  grantees?: string[]
}
export interface ArtifactFileVersion {
  id: string
  version: number
  createdAt: string
}

/** An artifact inside an answer, which may still be streaming. */
export interface StreamedArtifact {
  identifier: string
  artifactType: string
  variant?: string | null
  content: string
  done?: boolean
}

export interface ArtifactFileRef {
  path: string
  title: string
  version?: number
}
