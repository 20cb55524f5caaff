import { files } from '@/platform/files'

const UNNAMED = 'artifact-file.txt'

/** The name may come from somebody else's artifact: nothing of it may lead out of the folder. */
const plainName = (name: string) => {
  const last = name.split(/[/\\]/).pop() ?? ''
  return ['', '.', '..'].includes(last) ? UNNAMED : last
}

export const downloadDir = () => files.downloadFolder

/** Gives the path of the saved file. Some systems keep their download folder to themselves; the file then lies with the temporary ones. */
export async function saveFile(fileName: string, put: (path: string) => Promise<void>) {
  const name = plainName(fileName)
  const path = downloadDir() + name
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
