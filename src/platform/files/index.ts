import type { Files } from './types'

export type { LocalFile } from './types'

/** Read by hand: the page's security policy lets no request go to a data: address. */
function readDataAddress(uri: string) {
  const comma = uri.indexOf(',')
  const content = uri.slice(comma + 1)
  if (!uri.slice(0, comma).endsWith(';base64')) return new Blob([decodeURIComponent(content)])
  return new Blob([Uint8Array.from(atob(content), (char) => char.charCodeAt(0))])
}

const toFormFile: Files['toFormFile'] = async ({ uri, name, type }) => {
  const content = uri.startsWith('data:') ? readDataAddress(uri) : await (await fetch(uri)).blob()
  return new File([content], name, { type })
}

// A browser hands over the picked file itself: there is no library to copy from.
const noLibrary = async () => {
  throw new Error('A browser has no photo library')
}

export const files: Files = {
  toFormFile,
  temporaryFolder: '/',
  fileExists: async () => false,
  copyLibraryPicture: noLibrary,
  copyLibraryVideo: noLibrary,
}
