export type MediaKind = 'All' | 'Photos'

/** One picture or video of the device. */
export interface MediaNode {
  uri: string
  name?: string
  /** A MIME type, or only "image" or "video". */
  type: string
  /** In seconds; 0 for a picture. */
  duration?: number
  /** In bytes; undefined if the file would have to be downloaded first. */
  size?: number
  width?: number
  height?: number
  /** Changes when the user edits the picture, whose `uri` stays the same. */
  modifiedAt?: number
  /** A preview image, where the system cannot create one from `uri`. */
  poster?: string
}

export interface MediaPage {
  nodes: MediaNode[]
  /** The cursor of the next page; undefined on the last page. */
  next?: string
}

export interface MediaLibrary {
  /** Newest first. */
  getPage(request: { kind: MediaKind; after?: string; count: number }): Promise<MediaPage>
  /**
   * Calls the listener when the user changes which photos the app may access. Returns the unsubscribe
   * function.
   */
  onSharedSetChange(listener: () => void): () => void
  /** The URL of the file itself, which may have to be downloaded first. */
  fileOf(uri: string): Promise<string>
  /** Only on iPhones: lets a user who shares selected photos with the app share others. */
  shareMore?: () => Promise<void>
  /** Only where there is no photo library: lets the user add files and returns them. */
  addFiles?: (kind: MediaKind, isMultiple: boolean) => Promise<MediaNode[]>
  /** Removes the added files, so that the next user does not see them. */
  forgetFiles?: () => void
}
