/** The files that the app has written, by path. They are lost when the page closes. */
export const storedFiles = new Map<string, Blob>()

/** Decodes a data: URL by hand, because the page's security policy blocks requests to it. */
function readDataAddress(uri: string) {
  const comma = uri.indexOf(',')
  const content = uri.slice(comma + 1)
  if (!uri.slice(0, comma).endsWith(';base64')) return new Blob([decodeURIComponent(content)])
  return new Blob([Uint8Array.from(atob(content), (char) => char.charCodeAt(0))])
}

/** Reads the content of a path or a URL. */
export async function readFile(address: string): Promise<Blob> {
  const path = address.replace(/^file:\/\//, '')
  const stored =
    storedFiles.get(path) ?? (path === address ? undefined : storedFiles.get(decodeURIComponent(path)))
  if (stored) return stored
  if (address.startsWith('data:')) return readDataAddress(address)
  return (await fetch(address)).blob()
}
