import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'

const DESIGN_WIDTH = 375
const DESIGN_HEIGHT = 812

// Ordered once, so that a start in landscape scales like a start in portrait.
const shortSide = Math.min(deviceWidth, deviceHeight)
const longSide = Math.max(deviceWidth, deviceHeight)

export function responsiveWidth(
  size: number,
  options?: { minWidth?: number | null; maxWidth?: number | null },
) {
  let width = (size / DESIGN_WIDTH) * shortSide
  if (options?.minWidth != null) width = Math.max(options.minWidth, width)
  if (options?.maxWidth) width = Math.min(options.maxWidth, width)
  return width
}

export const responsiveHeight = (size: number) => (size / DESIGN_HEIGHT) * longSide

/** Font size for words that have no room to wrap: shrinks on phones that are narrower than the design. */
export const fittedSize = (size: number) => responsiveWidth(size, { maxWidth: size })

/** For icons, badges and icon buttons, which grow less than the screen. */
export const responsiveSize = (size: number, factor = 0.6) =>
  size + ((size * shortSide) / DESIGN_WIDTH - size) * factor

/** Standard height of a button. */
export const BASE_HEIGHT = Math.min(48, Math.max(40, responsiveHeight(40)))
