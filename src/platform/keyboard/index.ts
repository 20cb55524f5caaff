import type { SystemKeyboard } from './types'

/**
 * Only text fields have a keyboard to dismiss. A focused button keeps its focus, so that a dialog which it
 * opens can return the focus to it.
 */
const focusedField = () => {
  const focused = document.activeElement as HTMLElement | null
  return focused?.matches('input, textarea, [contenteditable]') ? focused : undefined
}

export const keyboard: SystemKeyboard = {
  subscribe: (listener) => {
    const viewport = window.visualViewport
    if (!viewport) return () => {}
    const measure = () => {
      // Zooming also shrinks the viewport; a keyboard does not change the scale.
      const covered = viewport.scale === 1 ? window.innerHeight - viewport.height : 0
      return covered > 100 ? Math.round(covered) : 0
    }
    let last = measure() // the keyboard may be open already
    const report = () => {
      const height = measure()
      if (height === last) return
      last = height
      listener({ height, duration: 0 })
    }
    viewport.addEventListener('resize', report)
    return () => viewport.removeEventListener('resize', report)
  },
  dismiss: () => focusedField()?.blur(),
  isOpen: () => !!focusedField(),
}
