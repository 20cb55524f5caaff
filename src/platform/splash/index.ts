import type { Splash } from './types'

const FADE_MS = 250

/** The page draws its splash itself, in the element with the id "splash". */
export const splash: Splash = {
  hide: async () => {
    const element = document.getElementById('splash')
    if (!element) return
    element.style.pointerEvents = 'none'
    await element.animate([{ opacity: 1 }, { opacity: 0 }], { duration: FADE_MS, fill: 'forwards' }).finished
    element.remove()
  },
}
