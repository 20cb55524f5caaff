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
  const bytes = new Uint8Array(await answer.arrayBuffer())
  return saveFile(`export_${messageId}.${format.toLowerCase()}`, (path) => files.write(path, bytes))
}
