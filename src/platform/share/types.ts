export interface ShareContent {
  title?: string
  message?: string
  url?: string
}

export interface Sharing {
  shareText(content: ShareContent): Promise<void>
  /** Offers a local file to other apps; a browser saves it. */
  shareFile(uri: string, name: string, mime?: string): Promise<void>
}
