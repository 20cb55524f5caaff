import { getDocumentAsync } from 'expo-document-picker'
import { makeVideoPoster } from '@/platform/video-poster'
import type { MediaLibrary, MediaNode } from './types'

export type { MediaKind, MediaNode } from './types'

/** Browsers have no photo library. This one contains the files that were picked since the page was opened. */
let library: MediaNode[] = []

const isPicture = ({ type }: MediaNode) => type.startsWith('image/')

const measurePicture = (uri: string) =>
  new Promise<Partial<MediaNode>>((resolve) => {
    const picture = new Image()
    picture.onload = () => resolve({ width: picture.naturalWidth, height: picture.naturalHeight })
    picture.onerror = () => resolve({})
    picture.src = uri
  })

const readDuration = (uri: string) =>
  new Promise<number | undefined>((resolve) => {
    const video = document.createElement('video')
    video.onloadedmetadata = () => resolve(Number.isFinite(video.duration) ? video.duration : undefined)
    video.onerror = () => resolve(undefined)
    video.src = uri
  })

async function measureVideo(uri: string): Promise<Partial<MediaNode>> {
  const [duration, still] = await Promise.all([
    readDuration(uri),
    makeVideoPoster(uri).catch(() => undefined),
  ])
  return { duration, poster: still?.uri, width: still?.width, height: still?.height }
}

export const mediaLibrary: MediaLibrary = {
  async getPage({ kind, after = '0', count }) {
    const nodes = kind === 'Photos' ? library.filter(isPicture) : library
    const end = Number(after) + count
    return { nodes: nodes.slice(Number(after), end), next: end < nodes.length ? String(end) : undefined }
  },
  onSharedSetChange: () => () => {},
  fileOf: async (uri) => uri,
  async addFiles(kind, multiple) {
    const { assets } = await getDocumentAsync({
      type: kind === 'Photos' ? ['image/*'] : ['image/*', 'video/*'],
      multiple,
      base64: false,
    })
    const nodes = (assets ?? [])
      .map(({ uri, name, size, mimeType = '' }): MediaNode => ({ uri, name, size, type: mimeType }))
      .filter((node) => isPicture(node) || (kind === 'All' && node.type.startsWith('video/')))
    const added = await Promise.all(
      nodes.map(async (node) => ({
        ...node,
        ...(await (isPicture(node) ? measurePicture(node.uri) : measureVideo(node.uri))),
      })),
    )
    library = [...added, ...library]
    return added
  },
  forgetFiles() {
    for (const { uri } of library) URL.revokeObjectURL(uri)
    library = []
  },
}
