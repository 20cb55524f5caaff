import { withoutDirections } from '@/foundation/helpers/plainText'
import { files } from '@/platform/files'

const UNNAMED = 'artifact-file.txt'

/** The name may come from another user's artifact, so it must not lead out of the folder. */
const plainName = (name: string) => {
  const last = withoutDirections(name).split(/[/\\]/).pop() ?? ''
  return ['', '.', '..'].includes(last) ? UNNAMED : last
}

export const downloadDir = () => files.downloadFolder

/** On Android users keep their files in the download folder, so a new one must not replace an earlier one. */
async function freePath(name: string) {
  const folder = downloadDir()
  if (folder === files.temporaryFolder) return folder + name
  let free = name
  for (let copy = 2; await files.fileExists(folder + free); copy++) {
    free = name.replace(/(\.\w+)?$/, ` (${copy})$1`)
  }
  return folder + free
}

/** Saves a file and returns its path. Uses the temporary folder if the download folder is not accessible. */
export async function saveFile(fileName: string, put: (path: string) => Promise<void>) {
  const name = plainName(fileName)
  const path = await freePath(name)
  try {
    await put(path)
    return path
  } catch (error) {
    const spare = files.temporaryFolder + name
    if (spare === path) throw error
    await put(spare)
    return spare
  }
}
