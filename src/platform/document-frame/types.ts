import type { ComponentType, Ref } from 'react'

export interface DocumentFrameHandle {
  /** Runs a script in the document. What it hands to `ReactNativeWebView.postMessage` arrives as a message. */
  run(script: string): void
  /**
   * What the frame shows, as the path of a PNG file. Whoever asks for it removes it. With `needsContent` it fails while
   * there is nothing but one colour.
   */
  takePicture(needsContent?: boolean): Promise<string>
}

/**
 * A document that somebody else has written, scripts and all, where it reaches nothing of the app, its session or the
 * device. It fills its parent and never leads anywhere else.
 */
export type DocumentFrame = ComponentType<{
  ref?: Ref<DocumentFrameHandle>
  html: string
  /** What the document is called. */
  title: string
  /** False: nothing that stands in the document runs. */
  hasScripts: boolean
  /** False: it moves with what lies around it. Default true. */
  canScroll?: boolean
  backgroundColor?: string
  onLoad?: () => void
  onMessage?: (text: string) => void
  /** Somebody has pressed a link. */
  onLink?: (href: string) => void
}>
