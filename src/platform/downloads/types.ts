export interface DownloadRequest {
  url: string
  /** Where the file goes. Missing folders are made, an earlier file gives way. */
  path: string
  headers: Record<string, string>
  signal: AbortSignal
  /** Called as soon as the answer begins. */
  onBegin(contentType: string | null): void
  onProgress(bytesWritten: number): void
}

/** Resolves with the status of the answer once the file is written; rejects when it breaks off. */
export type Download = (request: DownloadRequest) => Promise<number>
