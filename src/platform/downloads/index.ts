import { storedFiles } from '@/platform/files/storedFiles'
import type { Download } from './types'

/** The browser sends its own cookies. A page cannot set the `Cookie` header. */
export const download: Download = async ({ url, path, headers, signal, onBegin, onProgress }) => {
  const { Cookie: _, ...allowed } = headers
  const answer = await fetch(url, { headers: allowed, signal })
  const type = answer.headers.get('content-type')
  onBegin(type)
  const chunks: Uint8Array<ArrayBuffer>[] = []
  let written = 0
  const reader = answer.body?.getReader()
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    chunks.push(part.value)
    written += part.value.length
    onProgress(written)
  }
  signal.throwIfAborted()
  storedFiles.set(path, new Blob(chunks, { type: type ?? '' }))
  return answer.status
}
