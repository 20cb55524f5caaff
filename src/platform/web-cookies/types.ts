export interface WebCookies {
  /** What pages shown inside the app hold for a host, in the form of a "Cookie" header. */
  headerFor(host: string): Promise<string>
  /** Forgets what pages shown inside the app have kept about the person. */
  clear(): Promise<void>
}
