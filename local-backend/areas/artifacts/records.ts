export interface StoredArtifact {
  id: string
  title: string
  /** "FILE" for a file of a conversation. */
  kind: 'FILE' | 'INLINE'
  artifactType: string
  variant: string | null
  content: string
  thumbnailUrl: string | null
  updatedAt: string
  conversationId: string
  /** Path of the artifact's file in the conversation, if it has one. */
  path: string | null
}

export interface Share {
  shareId: string
  ownerDomain: string
  conversationId: string
  path: string
  visibility: 'ORG' | 'SPECIFIC'
  /** null means always the latest version. */
  version: number | null
  grantees: string[]
}
