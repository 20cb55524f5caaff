import type { ComponentType, Ref } from 'react'

export interface DocumentFrameHandle {
  /** Runs a script, which can send text to `onMessage` with `ReactNativeWebView.postMessage`. */
  run(script: string): void
  /**
   * Captures what the frame shows as a PNG file and returns its path. The caller must delete the file. With
   * `needsContent`, rejects if the picture has only one colour.
   */
  takePicture(needsContent?: boolean): Promise<string>
}

/**
 * Shows an untrusted document with its scripts, without access to the app, the session or the device. It
 * fills its parent and cannot navigate to another page.
 */
export type DocumentFrame = ComponentType<{
  ref?: Ref<DocumentFrameHandle>
  html: string
  /** The document's name for screen readers. */
  title: string
  /** False blocks all scripts of the document. */
  hasScripts: boolean
  /** False if the document scrolls together with the content around it. Default: true. */
  canScroll?: boolean
  backgroundColor?: string
  onLoad?: () => void
  onMessage?: (text: string) => void
  /** Called when the user presses a link. */
  onLink?: (href: string) => void
}>
