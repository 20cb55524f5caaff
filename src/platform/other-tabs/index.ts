import type { RestartUnless } from './types'

export const restartUnless: RestartUnless = (isOurs, isSignedIn) => {
  let isLeaving = false
  const look = () => {
    // A sign-out changes many storage entries, and each of them fires an event.
    if (isLeaving || isOurs()) return
    isLeaving = true
    // Until the sign-in, the URL is that of the requested page.
    if (isSignedIn()) window.location.replace('/')
    else window.location.reload()
  }
  window.addEventListener('storage', look)
  // A page that was suspended by the browser has missed the storage events.
  window.addEventListener('pageshow', look)
  // Registered first, to stop listeners that ask "Leave site?": the edits belong to an earlier user.
  window.addEventListener('beforeunload', (event) => {
    if (!isOurs()) event.stopImmediatePropagation()
  })
}
