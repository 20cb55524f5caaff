import type { LottieColorFilter, LottieDocument } from './lottieTypes'

const toUnits = (color: string) => {
  const digits = color.slice(1)
  const full = digits.length < 6 ? [...digits].map((digit) => digit + digit).join('') : digits
  return [0, 2, 4].map((start) => Number.parseInt(full.slice(start, start + 2), 16) / 255)
}

function paint(items: any[] | undefined, color: number[]) {
  for (const item of items ?? []) {
    if (item.ty === 'fl' || item.ty === 'st') item.c = { a: 0, k: [...color, 1] }
    paint(item.it, color)
  }
}

/** A copy of the document in which every fill and stroke of the named layers has the given hex colour. */
export function tintLayers(document: LottieDocument, filters: readonly LottieColorFilter[]): LottieDocument {
  const copy: LottieDocument = JSON.parse(JSON.stringify(document))
  const paintLayer = (layer: any, color: number[]) => {
    paint(layer.shapes, color)
    const inner = copy.assets.find((asset) => asset.id === layer.refId)
    for (const child of inner?.layers ?? []) paintLayer(child, color)
  }
  const layers = [...copy.layers, ...copy.assets.flatMap((asset) => asset.layers ?? [])]
  for (const { keypath, color } of filters) {
    for (const layer of layers) if (layer.nm === keypath) paintLayer(layer, toUnits(color))
  }
  return copy
}
