/** Tells whether a URL is the one that a connector's sign-in returns to. */
export const isMcpCallback = (address: string) => address.includes('mcp-callback')

/** Reads the result of the sign-in from the callback URL. */
export function getMcpCallbackStatus(address: string) {
  const [, status] = /[?&]mcp=([^&]*)/.exec(address) ?? []
  try {
    return status === undefined ? undefined : decodeURIComponent(status)
  } catch {
    return status
  }
}
