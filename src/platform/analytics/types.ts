/** No operation throws. */
export interface Analytics {
  logScreenView(screenName: string, screenClass: string): void
  setUserId(id: string): void
  setUserProperty(name: string, value: string): void
}
