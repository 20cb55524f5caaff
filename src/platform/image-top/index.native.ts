import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { fileUrl } from '@/platform/files/fileUrl'
import type { CutTop } from './types'

const orSay = (message: string) => () => {
  throw new Error(message)
}

export const cutTop: CutTop = async (path, ratio) => {
  const picture = await ImageManipulator.manipulate(fileUrl(path))
    .renderAsync()
    .catch(orSay('Failed to decode captured thumbnail'))
  const { width } = picture
  const height = Math.min(picture.height, Math.round(width * ratio))
  const top = await ImageManipulator.manipulate(picture)
    .crop({ originX: 0, originY: 0, width, height })
    .renderAsync()
    .catch(orSay('Failed to create thumbnail crop surface'))
  return (await top.saveAsync({ format: SaveFormat.PNG, base64: true })).base64 ?? ''
}
