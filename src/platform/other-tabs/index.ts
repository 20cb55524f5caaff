import type { StartAnewUnless } from './types'

export const startAnewUnless: StartAnewUnless = (isOurs) => {
  let isLeaving = false
  const look = () => {
    // A sign-out changes many entries, and each is heard by itself.
    if (isLeaving || isOurs()) return
    isLeaving = true
    window.location.replace('/')
  }
  window.addEventListener('storage', look)
  // A page that the browser had put to sleep has heard nothing.
  window.addEventListener('pageshow', look)
  // Before whatever asks "Leave site?", as the first to listen: those edits belong to somebody who is gone.
  window.addEventListener('beforeunload', (event) => {
    if (!isOurs()) event.stopImmediatePropagation()
  })
}
