/** The fields that callers may use. The provider's record has more. */
export type PickedGif = { media: { id: string; url: string; aspectRatio: number } }

/** The GIF provider's dialog, which covers the whole app. */
export interface GifPicker {
  show(): void
  hide(): void
  /** This and `onSelected` return the unsubscribe function. */
  onDismissed(listener: () => void): () => void
  onSelected(listener: (event: PickedGif) => void): () => void
}
