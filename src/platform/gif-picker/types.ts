/** What callers may count on; the provider's own record holds more. */
export type PickedGif = { media: { id: string; url: string; aspectRatio: number } }

/** The provider's dialog over the whole app. */
export interface GifPicker {
  show(): void
  hide(): void
  /** Both return the way out. */
  onDismissed(listener: () => void): () => void
  onSelected(listener: (event: PickedGif) => void): () => void
}
