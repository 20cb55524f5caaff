import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import type { CutPart } from './types'

export type { CutPicture } from './types'

export const cutPart: CutPart = async (path, part, size) => {
  const picture = await ImageManipulator.manipulate(path).renderAsync()
  const originX = Math.floor(part.x * picture.width)
  const originY = Math.floor(part.y * picture.height)
  const width = Math.min(Math.round(part.width * picture.width), picture.width - originX)
  const height = Math.min(Math.round(part.height * picture.height), picture.height - originY)
  const cut = ImageManipulator.manipulate(picture).crop({ originX, originY, width, height }).resize(size)
  const { uri } = await (await cut.renderAsync()).saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })
  return { path: uri, mime: 'image/jpeg' }
}
