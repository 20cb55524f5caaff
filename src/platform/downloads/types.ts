export interface DownloadRequest {
  url: string
  /** The path of the new file. Creates missing folders and overwrites an existing file. */
  path: string
  headers: Record<string, string>
  signal: AbortSignal
  /** Called when the response headers have arrived. */
  onBegin(contentType: string | null): void
  onProgress(bytesWritten: number): void
}

/** Resolves with the HTTP status once the file is written. Rejects if the download is interrupted. */
export type Download = (request: DownloadRequest) => Promise<number>
