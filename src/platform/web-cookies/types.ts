export interface WebCookies {
  /** The cookies that web views have stored for a host, in the form of a "Cookie" header. */
  headerFor(host: string): Promise<string>
  /** Deletes the cookies that web views have stored. */
  clear(): Promise<void>
}
