import { readFile } from '@/platform/files/storedFiles'
import type { CutTop } from './types'

export const cutTop: CutTop = async (path, ratio) => {
  const picture = await createImageBitmap(await readFile(path)).catch(() => {
    throw new Error('Failed to decode captured thumbnail')
  })
  const canvas = document.createElement('canvas')
  canvas.width = picture.width
  canvas.height = Math.min(picture.height, Math.round(picture.width * ratio))
  const surface = canvas.getContext('2d')
  if (!surface) throw new Error('Failed to create thumbnail crop surface')
  surface.drawImage(picture, 0, 0)
  return canvas.toDataURL('image/png').split(',')[1]
}
