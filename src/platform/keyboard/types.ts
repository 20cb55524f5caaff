export interface KeyboardChange {
  /** 0 when the keyboard goes away. */
  height: number
  /** How long the keyboard takes to get there, in milliseconds. */
  duration: number
}

export interface SystemKeyboard {
  subscribe(listener: (change: KeyboardChange) => void): () => void
  dismiss(): void
  /** Whether somebody can type right now. A desktop shows no keyboard: there a focused field counts. */
  isOpen(): boolean
}
