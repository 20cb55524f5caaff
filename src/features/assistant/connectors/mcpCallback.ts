/** The address that a connector's sign-in returns to. */
export const isMcpCallback = (address: string) => address.includes('mcp-callback')

/** How the sign-in went, as that address tells it. */
export function getMcpCallbackStatus(address: string) {
  const [, status] = /[?&]mcp=([^&]*)/.exec(address) ?? []
  try {
    return status === undefined ? undefined : decodeURIComponent(status)
  } catch {
    return status
  }
}
