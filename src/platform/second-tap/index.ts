import type { TapGuard } from './types'

let latestTap = -Infinity
let ignoredUntil = -Infinity
let timer: ReturnType<typeof setTimeout>

/** A layer above everything, including dialogs, that receives the touches. */
function createLayer() {
  const layer = document.createElement('div')
  layer.dataset.testid = 'tap-guard'
  layer.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647'
  // Otherwise a touch that ends after the layer is removed would press the element below it.
  const swallow = (event: Event) => event.preventDefault()
  for (const type of ['touchstart', 'mousedown']) layer.addEventListener(type, swallow, { passive: false })
  return layer
}

/**
 * Drops a click if the element that was pressed has been removed since. A browser sends the click to the
 * element under the finger when it is lifted, so a tap that begins on a closing sheet would press the form
 * below.
 */
function dropStrayClicks() {
  let pressed: Element | null = null
  const onDown = ({ target }: Event) => {
    // Stores the button, because it may re-render its icon while it is pressed.
    pressed = target instanceof Element ? (target.closest('button, a, [tabindex="0"]') ?? target) : null
  }
  const onClick = (event: MouseEvent) => {
    // `detail` is 0 for clicks by keyboard or screen reader.
    if (!event.detail || !pressed || pressed.isConnected) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  window.addEventListener('pointerdown', onDown, true)
  window.addEventListener('click', onClick, true)
}

const layer = typeof document === 'undefined' ? undefined : createLayer()
if (layer) {
  dropStrayClicks()
  document.addEventListener(
    'pointerup',
    ({ target }) => {
      if (target !== layer) latestTap = performance.now()
    },
    true,
  )
}

export const tapGuard: TapGuard = {
  ignoreTaps: (ms, since = latestTap) => {
    ignoredUntil = Math.max(ignoredUntil, since + ms)
    const rest = ignoredUntil - performance.now()
    if (!layer || rest <= 0) return
    document.body.append(layer)
    clearTimeout(timer)
    timer = setTimeout(() => layer.remove(), rest)
  },
  isIgnoring: () => performance.now() < ignoredUntil,
  frameProps: {},
}
