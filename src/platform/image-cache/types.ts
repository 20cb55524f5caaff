/** The cache of the images that the app shows. */
export type ImageCache = {
  /** Loads images that will be shown soon. */
  fetchAhead(addresses: string[]): Promise<unknown>
  clearMemory(): Promise<unknown>
  clearDisk(): Promise<unknown>
}
