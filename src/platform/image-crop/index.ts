import type { CutPart } from './types'

export type { CutPicture } from './types'

export const cutPart: CutPart = async (path, part, { width, height }) => {
  const picture = new Image()
  picture.src = path
  await picture.decode()
  const canvas = new OffscreenCanvas(width, height)
  const { naturalWidth, naturalHeight } = picture
  canvas
    .getContext('2d')
    ?.drawImage(
      picture,
      part.x * naturalWidth,
      part.y * naturalHeight,
      part.width * naturalWidth,
      part.height * naturalHeight,
      0,
      0,
      width,
      height,
    )
  const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 })
  return { path: URL.createObjectURL(blob), mime: blob.type }
}
