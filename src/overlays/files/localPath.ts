import { withoutDirections } from '@/foundation/helpers/plainText'
import { files } from '@/platform/files'
import { DOCUMENT_ENDING, endingOf } from './isDocument'

/** A file name has at most 255 bytes. Many letters, such as the Thai and Chinese ones, take three. */
const longestOf = (name: string) => (/[\u0800-\uffff]/.test(name) ? 80 : 100)

/** A short 64-bit hash, so that the URLs opened on one device do not collide. */
function hash(text: string) {
  let a = 0xdeadbeef
  let b = 0x41c6ce57
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index)
    a = Math.imul(a ^ code, 2654435761)
    b = Math.imul(b ^ code, 1597334677)
  }
  return (a >>> 0).toString(36) + (b >>> 0).toString(36)
}

/** The file name in a URL, or an empty string. */
export function lastSegment(url: string) {
  try {
    return withoutDirections(decodeURIComponent(new URL(url).pathname.split('/').pop() ?? ''))
  } catch {
    return ''
  }
}

/** File names come from other users, so remove everything that could lead out of the folder. */
function plainName(name: string) {
  const plain = name
    .replace(/[/\\\p{Cc}]/gu, '')
    .replace(/^[\s.]+/, '')
    .trim()
  const longest = longestOf(plain)
  if (plain.length <= longest) return plain
  const extension = /\.[^.]{1,8}$/.exec(plain)?.[0] ?? ''
  // Half an emoji at the end could not be part of a URL.
  return plain.slice(0, longest - extension.length).replace(/[\uD800-\uDBFF]$/, '') + extension
}

/** The local path of a download. Files with the same name from different URLs get different folders. */
export function localPath({ hashId, url, fileName }: { hashId: string; url: string; fileName: string }) {
  const remoteName = lastSegment(url)
  const name = plainName(fileName) || plainName(remoteName) || 'file'
  // Many titles have no extension, by which viewers recognise the type of a file.
  const extension = DOCUMENT_ENDING.exec(remoteName)?.[0] ?? endingOf(url) ?? endingOf(fileName) ?? ''
  return `${files.temporaryFolder}${hash(hashId)}/${name}${DOCUMENT_ENDING.test(name) ? '' : extension}`
}
