import { ArtifactServices } from '../services/ArtifactServices'
import {
  type ArtifactRenderKind,
  getArtifactRenderKind,
  getArtifactTypeFromFileName,
} from './documents/artifactTypes'
import { buildArtifactHtml } from './documents/buildArtifactHtml'

/** An artifact from a share link, a file of a conversation, or an artifact from the user's own list. */
export type ArtifactViewerParams =
  | { artifactPath: string }
  | { conversationId: string; path: string; artifactType: string; title: string }
  | { artifactId: string; artifactType: string; title: string }

/** The location of an artifact that is stored as a file. */
export type FileReference = { conversationId: string; path: string }

type FetchedArtifact = {
  artifactType: string
  variant?: string | null
  content: string
  /** The artifact's id, if it is the user's own. */
  ownedId?: string
  thumbnailUrl?: string | null
  file?: FileReference
}

export type LoadedArtifact = FetchedArtifact & { kind: ArtifactRenderKind; html: string }

export class UnsupportedArtifact extends Error {
  constructor(artifactType: string) {
    super(`Unsupported artifact type: ${artifactType}`)
  }
}

async function fetchArtifact(params: ArtifactViewerParams): Promise<FetchedArtifact> {
  if ('artifactPath' in params) {
    const { content, fileName, artifactType, variant } = await ArtifactServices.getSharedArtifactContent(
      params.artifactPath,
    )
    const known = artifactType ?? (fileName ? getArtifactTypeFromFileName(fileName)?.artifactType : undefined)
    return { content, variant, artifactType: known ?? `unknown/${fileName || 'unknown'}` }
  }
  if ('path' in params) {
    const { conversationId, path, artifactType } = params
    const content = await ArtifactServices.getArtifactFileContent(conversationId, path)
    return { content, artifactType, file: { conversationId, path } }
  }
  const { path, conversationId, ...artifact } = await ArtifactServices.getArtifactContent(params.artifactId)
  return {
    ...artifact,
    ownedId: params.artifactId,
    file: path ? { conversationId: conversationId ?? '', path } : undefined,
  }
}

export async function loadArtifact(
  params: ArtifactViewerParams,
  primaryColor: string,
): Promise<LoadedArtifact> {
  const artifact = await fetchArtifact(params)
  const kind = getArtifactRenderKind(artifact.artifactType, artifact.variant)
  if (!kind) throw new UnsupportedArtifact(artifact.artifactType)
  return { ...artifact, kind, html: await buildArtifactHtml(kind, artifact.content, primaryColor) }
}
