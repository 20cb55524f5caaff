import type { TapGuard } from './types'

let latestTap = 0
let timer: ReturnType<typeof setTimeout>

/** Lies over everything, dialogs included, and takes the touches. */
function createLayer() {
  const layer = document.createElement('div')
  layer.dataset.testid = 'tap-guard'
  layer.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647'
  // Else a finger that is lifted once the layer is gone would press what it then touches.
  const swallow = (event: Event) => event.preventDefault()
  for (const type of ['touchstart', 'mousedown']) layer.addEventListener(type, swallow, { passive: false })
  return layer
}

const layer = typeof document === 'undefined' ? undefined : createLayer()
if (layer) {
  document.addEventListener(
    'pointerup',
    ({ target }) => {
      if (target !== layer) latestTap = Date.now()
    },
    true,
  )
}

export const tapGuard: TapGuard = {
  ignoreTaps: (ms) => {
    const rest = latestTap + ms - Date.now()
    if (!layer || rest <= 0) return
    document.body.append(layer)
    clearTimeout(timer)
    timer = setTimeout(() => layer.remove(), rest)
  },
  frameProps: {},
}
