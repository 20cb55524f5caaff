export const START_HEIGHT = 240
const MIN_HEIGHT = 120
/** No honest page is longer, and a view of any height could stop the app. */
const MAX_HEIGHT = 16_000

const inBounds = (height: number) => Math.min(MAX_HEIGHT, Math.max(MIN_HEIGHT, height))

const VIEW_BOX = /viewBox=["']\s*[\d.-]+\s+[\d.-]+\s+([\d.]+)\s+([\d.]+)\s*["']/

/** How high a drawing is in a panel of that width; nothing when it does not say so. */
export function drawingHeight(content: string, panelWidth: number) {
  const [, width, height] = (VIEW_BOX.exec(content) ?? []).map(Number)
  if (!panelWidth || !(width > 0) || !(height > 0)) return undefined
  return inBounds(Math.round((panelWidth * height) / width))
}

/** What a page says of its height; nothing when that is no height. */
export function reportedHeight(message: string) {
  const height = Number.parseInt(message, 10)
  return height > 0 && Number.isFinite(height) ? inBounds(height) : undefined
}
