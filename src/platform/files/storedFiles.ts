/** The page's own files, by path. They live as long as the page. */
export const storedFiles = new Map<string, Blob>()

/** Read by hand: the page's security policy lets no request go to a data: address. */
function readDataAddress(uri: string) {
  const comma = uri.indexOf(',')
  const content = uri.slice(comma + 1)
  if (!uri.slice(0, comma).endsWith(';base64')) return new Blob([decodeURIComponent(content)])
  return new Blob([Uint8Array.from(atob(content), (char) => char.charCodeAt(0))])
}

/** What stands at a path or an address. */
export async function readFile(address: string): Promise<Blob> {
  const path = address.replace(/^file:\/\//, '')
  const stored =
    storedFiles.get(path) ?? (path === address ? undefined : storedFiles.get(decodeURIComponent(path)))
  if (stored) return stored
  if (address.startsWith('data:')) return readDataAddress(address)
  return (await fetch(address)).blob()
}
