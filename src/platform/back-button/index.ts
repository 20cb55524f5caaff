import type { OnBackPress } from './types'

const STAYED_MS = 300

let listeners: (() => boolean)[] = []

const press = () => [...listeners].reverse().some((listener) => listener())

/** The browser's Back, as far as a person pressed it: a step that the app itself takes back is never held up. */
function onTraverse(event: NavigateEvent) {
  const { navigationType, userInitiated, cancelable, destination } = event
  if (navigationType !== 'traverse' || !userInitiated || !cancelable) return
  const isBack = destination.index < (window.navigation.currentEntry?.index ?? 0)
  if (!isBack) return
  isAsked = true
  if (press()) event.preventDefault()
  setTimeout(() => {
    isAsked = false
  }, STAYED_MS)
}

/** On a desktop the Escape key says the same. A system dialog has its own answer to it. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || document.querySelector('dialog[open]')) return
  // A search field would empty itself as well.
  if (press()) event.preventDefault()
}

/** Marks an entry that lies below the app's first page. Whoever comes to it is on the way out. */
const EXIT = { isExit: true }

/** On the app's first page Back would leave at once, past every listener: a step below it gives them their say. */
function layExit() {
  if (window.navigation?.currentEntry?.index !== 0) return
  // Browsers pass over a step that was laid before anybody touched the page.
  if (navigator.userActivation?.hasBeenActive === false) {
    window.addEventListener('pointerup', layExit, { once: true, capture: true })
    return
  }
  const { state } = window.history
  window.history.replaceState(EXIT, '')
  window.history.pushState(state, '')
}

let isReturning = false
/** The listeners have let this press pass already. */
let isAsked = false

/** Before the navigators, who would take it for a page of theirs. */
function onPopState(event: PopStateEvent) {
  if (!event.state?.isExit && !isReturning) return
  event.stopImmediatePropagation()
  isReturning = !isReturning
  if (!isReturning) return
  // Not every step back can be stopped before it is taken.
  if (!isAsked && press()) return window.history.forward()
  window.history.back()
  // Still here: there is nothing before the app.
  setTimeout(() => window.history.forward(), STAYED_MS)
}

function listen() {
  window.addEventListener('popstate', onPopState, true)
  window.navigation?.addEventListener('navigate', onTraverse)
  // On the way down to its element: text fields keep the keys that are pressed in them to themselves.
  window.addEventListener('keydown', onKeyDown, true)
}

if (typeof document !== 'undefined') listen()

export const onBackPress: OnBackPress = (listener) => {
  if (typeof document !== 'undefined') layExit()
  listeners.push(listener)
  return () => {
    listeners = listeners.filter((other) => other !== listener)
  }
}
