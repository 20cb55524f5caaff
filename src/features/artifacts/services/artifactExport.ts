import { type ArtifactRenderKind, getArtifactFileExtension } from './documents/artifactTypes'
import type { ArtifactViewerParams } from './loadArtifact'

/** The file extensions that an artifact can be saved with, its own format first. */
export const getDownloadExtensions = (kind: ArtifactRenderKind | undefined) =>
  kind ? [getArtifactFileExtension(kind), ...(kind === 'react-file' ? [] : ['png'])] : []

/** A file name has at most 255 bytes, and a Thai or Chinese letter takes three. */
const MOST_LETTERS = 80

export function getExportName(params: ArtifactViewerParams, extension: string) {
  if ('path' in params && params.path) {
    return (params.path.split('/').pop() ?? '').replace(/\.[^./]+$/, () => `.${extension}`)
  }
  const title = 'title' in params ? params.title : undefined
  const name = (title || 'artifact').slice(0, MOST_LETTERS).replace(/[^\p{L}\p{M}\p{N}_-]+/gu, '-')
  return `${name}.${extension}`
}

const VIEW_BOX = /viewBox\s*=\s*["'][\d.+-]+\s+[\d.+-]+\s+([\d.]+)\s+([\d.]+)["']/i

/** Padding of the page around a drawing, as the sum of two opposite sides. */
const MARGIN = 32

/** The frame height that shows the whole drawing. */
export function computeSvgExportHeight(source: string, window: { width: number; height: number }) {
  const [, width, height] = (VIEW_BOX.exec(source) ?? []).map(Number)
  return width ? Math.ceil(((window.width - MARGIN) * height) / width + MARGIN) : window.height
}
