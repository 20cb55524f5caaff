/** The system's own store of pictures that were shown or are about to be. */
export type ImageCache = {
  /** Fetches pictures that will be shown soon. */
  fetchAhead(addresses: string[]): Promise<unknown>
  clearMemory(): Promise<unknown>
  clearDisk(): Promise<unknown>
}
