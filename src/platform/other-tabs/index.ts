import type { StartAnewUnless } from './types'

export const startAnewUnless: StartAnewUnless = (isOurs) => {
  const look = () => {
    if (!isOurs()) window.location.replace('/')
  }
  window.addEventListener('storage', look)
  // A page that the browser had put to sleep has heard nothing.
  window.addEventListener('pageshow', look)
}
