/** Opens a URL outside the app. Rejects if the URL is not safe or no app can open it. */
export type OpenUrl = (url: string) => Promise<void>
