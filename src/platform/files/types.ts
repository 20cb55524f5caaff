/** A file on the device (or, in a browser, behind a blob: or data: address). */
export interface LocalFile {
  uri: string
  name: string
  /** The content type that the part of a form declares. */
  type: string
}

export interface Files {
  /** What a multipart form takes for a local file. */
  toFormFile(file: LocalFile): Promise<Blob>
  /** The app's alone. Ends in a slash. Paths here are plain paths, without "file://". */
  temporaryFolder: string
  /** Where people look for what they have saved; ends in a slash. */
  downloadFolder: string
  fileExists(path: string): Promise<boolean>
  /** An earlier file gives way. */
  write(path: string, content: string | Uint8Array<ArrayBuffer>, encoding?: 'utf8' | 'base64'): Promise<void>
  /** Copies what stands at an address to a path; an earlier file there gives way. */
  save(source: string, path: string): Promise<void>
  remove(path: string): Promise<void>
  /** Removes whatever lies in the temporary folder, and what libraries have left of the person elsewhere. */
  emptyTemporaryFolder(): Promise<void>
  /** In bytes. */
  sizeOf(address: string): Promise<number>
  /** Copies a photo-library picture as a JPEG; 0 × 0 keeps its own size. Missing folders are made. */
  copyLibraryPicture(source: string, path: string, width: number, height: number): Promise<void>
  /** As it is. */
  copyLibraryVideo(source: string, path: string): Promise<void>
}
