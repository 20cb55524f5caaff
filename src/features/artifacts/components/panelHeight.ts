export const START_HEIGHT = 240
const MIN_HEIGHT = 120
/** Limits the height that a page can request, because an extremely high view could crash the app. */
const MAX_HEIGHT = 16_000

const inBounds = (height: number) => Math.min(MAX_HEIGHT, Math.max(MIN_HEIGHT, height))

const VIEW_BOX = /viewBox=["']\s*[\d.-]+\s+[\d.-]+\s+([\d.]+)\s+([\d.]+)\s*["']/

/** The height of an SVG drawing in a panel of this width. Undefined without a valid `viewBox`. */
export function drawingHeight(content: string, panelWidth: number) {
  const [, width, height] = (VIEW_BOX.exec(content) ?? []).map(Number)
  if (!panelWidth || !(width > 0) || !(height > 0)) return undefined
  return inBounds(Math.round((panelWidth * height) / width))
}

/** The height that a page has reported. Undefined if the message is not a valid height. */
export function reportedHeight(message: string) {
  const height = Number.parseInt(message, 10)
  return height > 0 && Number.isFinite(height) ? inBounds(height) : undefined
}
