export interface KeyboardChange {
  /** 0 when the keyboard closes. */
  height: number
  /** The duration of the animation in milliseconds. */
  duration: number
}

export interface SystemKeyboard {
  subscribe(listener: (change: KeyboardChange) => void): () => void
  dismiss(): void
  /** Whether the keyboard is open. In a browser a focused text field counts as an open keyboard. */
  isOpen(): boolean
}
