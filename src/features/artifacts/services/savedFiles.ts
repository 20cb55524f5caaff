import { fetchPlain } from '@/foundation/http/assistant/fetchPlain'
import { inPathEach, ROOT } from '@/foundation/http/assistant/paths'
import { downloadDir, saveFile } from '@/overlays/files/saveFile'
import { files } from '@/platform/files'
import { fileUrl } from '@/platform/files/fileUrl'
import { plainFetch } from '@/platform/plain-fetch'
import type { PlainAnswer } from '@/platform/plain-fetch/types'
import { share } from '@/platform/share'
import { ArtifactApi } from '../api/ArtifactApi'
import type { SharedArtifact } from '../model/records'

/** Addresses that need no download: the file is on the device or in the browser's memory. */
const LOCAL = /^(\/|(content|file|blob|data):)/
const saveTextFile = (text: string, fileName: string) => saveFile(fileName, (path) => files.write(path, text))
const saveBinaryFile = (base64: string, fileName: string) =>
  saveFile(fileName, (path) => files.write(path, base64, 'base64'))

const bytesOf = async (answer: PlainAnswer) => new Uint8Array(await answer.arrayBuffer())

/**
 * Offers a saved file to other apps, or downloads it in a browser. Ignores a failure: on Android the file is
 * in the download folder already, elsewhere the user has to try again.
 */
const shareFile = async (path: string, type: string) => {
  await share.shareFile(fileUrl(path), path.split('/').pop() ?? '', type).catch(() => undefined)
}

const textOfBase64 = (base64: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (char) => char.charCodeAt(0)))

/** Loads, saves and shares the assistant's files. Functions that only save a file resolve with its path. */
export const savedFiles = {
  downloadDir,
  saveTextFile,
  saveBinaryFile,

  async downloadArtifactFile(conversationId: string, path: string) {
    const text = await ArtifactApi.getArtifactFileContent(conversationId, path)
    return saveTextFile(text, path)
  },

  /** `artifactPath` is what follows "artifacts/" in a share link. */
  async getSharedArtifactContent(artifactPath: string): Promise<SharedArtifact> {
    const answer = await fetchPlain(`${ROOT}/artifacts/${inPathEach(artifactPath)}`, {
      headers: { Accept: '*/*' },
    })
    if (answer.headers.get('content-type')?.includes('application/json')) {
      const { content, artifactType, variant } = (await answer.json()).data
      return { content, fileName: null, artifactType, variant: variant ?? null }
    }
    const disposition = answer.headers.get('content-disposition') ?? ''
    const fileName = /filename="([^"]*)"/.exec(disposition)?.[1] ?? null
    const text = await answer.text()
    const content = text.startsWith('data:') ? textOfBase64(text.split(',')[1] ?? '') : text
    return { content, fileName, artifactType: null, variant: null }
  },

  /** Saves a local or remote file and offers it to other apps. */
  async downloadAndShareFile(source: string, fileName: string, mimeType: string) {
    let path: string
    if (LOCAL.test(source)) {
      path = await saveFile(fileName, (target) => files.save(source, target))
    } else {
      const answer = await plainFetch(source, {})
      if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
      const bytes = await bytesOf(answer)
      path = await saveFile(fileName, (target) => files.write(target, bytes))
    }
    await shareFile(path, mimeType)
  },
  shareFile,
}
