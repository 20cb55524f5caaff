export type MediaKind = 'All' | 'Photos'

/** One picture or video of the device. */
export interface MediaNode {
  uri: string
  name?: string
  /** A MIME type, or only "image" or "video". */
  type: string
  /** In seconds; 0 for a picture. */
  duration?: number
  /** In bytes; absent where the file would have to be loaded first. */
  size?: number
  width?: number
  height?: number
  /** A still picture, where the system cannot draw one from `uri`. */
  poster?: string
}

export interface MediaPage {
  nodes: MediaNode[]
  /** Where the next page starts; absent on the last one. */
  next?: string
}

export interface MediaLibrary {
  /** Newest first. */
  getPage(request: { kind: MediaKind; after?: string; count: number }): Promise<MediaPage>
  /** Hears that the person shares other pictures with the app than before; returns the way out. */
  onSharedSetChange(listener: () => void): () => void
  /** The address of the file itself, which may have to be loaded first. */
  fileOf(uri: string): Promise<string>
  /** Only where there is no library: lets the person add files, and tells whether any came. */
  addFiles?: (kind: MediaKind) => Promise<boolean>
  /** What was added so is not for the next person. */
  forgetFiles?: () => void
}
