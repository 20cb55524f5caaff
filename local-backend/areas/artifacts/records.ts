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
  /** Of the file that holds it, in its conversation. */
  path: string | null
}

export interface Share {
  shareId: string
  ownerDomain: string
  conversationId: string
  path: string
  visibility: 'ORG' | 'SPECIFIC'
  /** null follows the latest one. */
  version: number | null
  grantees: string[]
}
