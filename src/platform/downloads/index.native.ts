import { fetch } from 'expo/fetch'
import { File } from 'expo-file-system'
import { fileUrl } from '@/platform/files/fileUrl'
import type { Download } from './types'

export const download: Download = async ({ url, path, headers, signal, onBegin, onProgress }) => {
  // "omit", because the system's cookies would replace those in `headers`.
  const answer = await fetch(url, { headers, signal, credentials: 'omit' })
  onBegin(answer.headers.get('content-type'))
  // React Native's signal has no `throwIfAborted`.
  if (signal.aborted) throw new Error('The download was stopped')

  const file = new File(fileUrl(path))
  file.create({ intermediates: true, overwrite: true })
  const writer = file.writableStream().getWriter()
  let written = 0
  try {
    const reader = answer.body?.getReader()
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      await writer.write(part.value)
      written += part.value.length
      onProgress(written)
    }
  } finally {
    await writer.close()
  }
  return answer.status
}
