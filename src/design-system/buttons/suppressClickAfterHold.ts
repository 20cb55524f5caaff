/**
 * Suppresses the click that a browser may send after a long press. That click goes to the element under the
 * finger at release, for example the backdrop of the sheet that the long press has opened, and would close
 * the sheet again.
 */
export function suppressClickAfterHold() {
  const release = new AbortController()
  const { signal } = release
  window.addEventListener('touchend', (event) => event.preventDefault(), { passive: false, signal })
  // If the finger slips and scrolls the page, the browser cancels the pointer and reports no release.
  for (const type of ['pointerup', 'pointercancel']) {
    window.addEventListener(type, () => setTimeout(() => release.abort(), 100), { signal })
  }
}
