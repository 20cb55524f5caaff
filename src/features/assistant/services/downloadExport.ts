import { fetchPlain } from '@/foundation/http/assistant/fetchPlain'
import { at } from '@/foundation/http/assistant/paths'
import { saveFile } from '@/overlays/files/saveFile'
import { files } from '@/platform/files'

/** Saves an answer as a document and returns the path of the file. */
export async function downloadExport(messageId: string, format: string) {
  const answer = await fetchPlain(at('messages', messageId, 'exports'), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: '*/*' },
    body: JSON.stringify({ format }),
  })
  // The sign-in or maintenance page of the company can come with a successful status.
  const isPage = answer.headers.get('content-type')?.includes('text/html')
  if (isPage && !/^html?$/i.test(format)) throw new Error('The answer is a page')
  const bytes = new Uint8Array(await answer.arrayBuffer())
  return saveFile(`export_${messageId}.${format.toLowerCase()}`, (path) => files.write(path, bytes))
}
