import { type ArtifactRenderKind, getArtifactFileExtension } from './documents/artifactTypes'
import type { ArtifactViewerParams } from './loadArtifact'

/** What an artifact can be saved as: its own format first. */
export const getDownloadExtensions = (kind: ArtifactRenderKind | undefined) =>
  kind ? [getArtifactFileExtension(kind), ...(kind === 'react-file' ? [] : ['png'])] : []

export function getExportName(params: ArtifactViewerParams, extension: string) {
  if ('path' in params && params.path) {
    return (params.path.split('/').pop() ?? '').replace(/\.[^./]+$/, () => `.${extension}`)
  }
  const title = 'title' in params ? params.title : undefined
  return `${(title || 'artifact').replace(/[^\w-]+/g, '-')}.${extension}`
}

const VIEW_BOX = /viewBox\s*=\s*["'][\d.+-]+\s+[\d.+-]+\s+([\d.]+)\s+([\d.]+)["']/i

/** The page around a drawing leaves this much free on both sides together. */
const MARGIN = 32

/** How high the frame has to be for the whole drawing. */
export function computeSvgExportHeight(source: string, window: { width: number; height: number }) {
  const [, width, height] = (VIEW_BOX.exec(source) ?? []).map(Number)
  return width ? Math.ceil(((window.width - MARGIN) * height) / width + MARGIN) : window.height
}
