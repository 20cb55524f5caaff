/** A file on the device, or in a browser a blob: or data: URL. */
export interface LocalFile {
  uri: string
  name: string
  /** The content type for the file's part of a multipart form. */
  type: string
}

export interface Files {
  /** Converts a local file to a value for `FormData`. */
  toFormFile(file: LocalFile): Promise<Blob>
  /** A folder for the app's own use, with a slash at the end. All paths here are plain, without "file://". */
  temporaryFolder: string
  /** The folder for files that the user saves, with a slash at the end. */
  downloadFolder: string
  fileExists(path: string): Promise<boolean>
  /** Overwrites an existing file. */
  write(path: string, content: string | Uint8Array<ArrayBuffer>, encoding?: 'utf8' | 'base64'): Promise<void>
  /** Copies the file at `source`, a path or URL, to `path`. Overwrites an existing file. */
  save(source: string, path: string): Promise<void>
  remove(path: string): Promise<void>
  /** Deletes the temporary folder, and the user's files that libraries have left in other folders. */
  emptyTemporaryFolder(): Promise<void>
  /**
   * Deletes the files in these folders that were more than a day old when the app started. Call only at app start,
   * when no screen uses them.
   */
  removeOldFiles(): Promise<void>
  /** The size in bytes. */
  sizeOf(address: string): Promise<number>
  /**
   * Copies a photo-library picture, or a still of a video, as a JPEG. Scales it down to `largestWidth`. Creates
   * missing folders and overwrites an existing file.
   */
  copyLibraryPicture(source: string, path: string, largestWidth?: number): Promise<void>
  /** Copies a video or other item of the photo library, with the user's edits. Overwrites an existing file. */
  copyLibraryVideo(source: string, path: string): Promise<void>
}
