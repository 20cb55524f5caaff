import { files } from '@/platform/files'
import type { TakeViewPicture } from './types'

/** The resolution of a typical phone screen. */
const PIXEL_RATIO = 3

let count = 0

export const takeViewPicture: TakeViewPicture = async ({ current }) => {
  if (!current) throw new Error('The view is not there any more')
  const { toPng } = await import('html-to-image')
  const picture = await toPng(current as unknown as HTMLElement, { pixelRatio: PIXEL_RATIO, skipFonts: true })
  const path = `${files.temporaryFolder}view-${++count}.png`
  await files.save(picture, path)
  return path
}
