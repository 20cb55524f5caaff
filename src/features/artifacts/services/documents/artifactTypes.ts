export type ArtifactRenderKind = 'svg' | 'react-file' | 'page' | 'chart'

/** A React component in a single file. */
export const REACT_ARTIFACT_TYPE = 'application/vnd.artifact.react'
const SVG = 'image/svg+xml'
const HTML = 'text/html'

/** How an artifact is rendered. Undefined for an unsupported type. */
export function getArtifactRenderKind(
  artifactType: string,
  variant?: string | null,
): ArtifactRenderKind | undefined {
  if (artifactType === HTML) return variant === 'page' ? 'page' : 'chart'
  if (artifactType === SVG) return 'svg'
  return artifactType === REACT_ARTIFACT_TYPE ? 'react-file' : undefined
}

export const getArtifactFileExtension = (kind: ArtifactRenderKind) =>
  kind === 'svg' ? 'svg' : kind === 'react-file' ? 'jsx' : 'html'

const TYPES: Record<string, string | undefined> = {
  svg: SVG,
  jsx: REACT_ARTIFACT_TYPE,
  tsx: REACT_ARTIFACT_TYPE,
  html: HTML,
  htm: HTML,
}

export function getArtifactTypeFromFileName(name: string): { artifactType: string } | undefined {
  const [, ending = ''] = /\.([^.]*)$/.exec(name.toLowerCase()) ?? []
  const artifactType = Object.hasOwn(TYPES, ending) ? TYPES[ending] : undefined
  return artifactType ? { artifactType } : undefined
}
