export interface Splash {
  /** Fades the boot splash out; further calls do nothing. */
  hide(): Promise<void>
}
