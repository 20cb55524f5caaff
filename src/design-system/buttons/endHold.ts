/**
 * A browser may end a long touch with a click on whatever lies under the finger by then: on the ground beside the
 * sheet that the hold has opened, for one, which closes it again. This holds that click back.
 */
export function endHold() {
  const release = new AbortController()
  const { signal } = release
  window.addEventListener('touchend', (event) => event.preventDefault(), { passive: false, signal })
  window.addEventListener('pointerup', () => setTimeout(() => release.abort(), 100), { signal })
}
