import type { OnBackPress } from './types'

const STAYED_MS = 300

let listeners: (() => boolean)[] = []

const press = () => [...listeners].reverse().some((listener) => listener())

/** Handles the browser's Back button. Ignores steps back that the app itself takes. */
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

/** On a desktop the Escape key works like Back, except in a system dialog, which handles the key itself. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || document.querySelector('dialog[open]')) return
  // Otherwise a focused search field would be cleared too.
  if (press()) event.preventDefault()
}

/** Marks the history entry below the app's first page. Reaching it means that the user leaves the app. */
const EXIT = { isExit: true }

/**
 * Adds a history entry below the app's first page. Without it, Back on that page would leave the app before
 * any listener is called.
 */
function layExit() {
  if (window.navigation?.currentEntry?.index !== 0) return
  // Browsers skip history entries that were added before the user has touched the page.
  if (navigator.userActivation?.hasBeenActive === false) {
    window.addEventListener('pointerup', layExit, { once: true, capture: true })
    return
  }
  const { state } = window.history
  window.history.replaceState(EXIT, '')
  window.history.pushState(state, '')
}

let isReturning = false
/** The listeners have already been called for this press. */
let isAsked = false

/** Runs before the navigators' listeners, which would take the exit entry for one of their pages. */
function onPopState(event: PopStateEvent) {
  if (!event.state?.isExit && !isReturning) return
  event.stopImmediatePropagation()
  isReturning = !isReturning
  if (!isReturning) return
  // Not every step back can be cancelled in advance. If a listener handles this one, undo the step.
  if (!isAsked && press()) return window.history.forward()
  window.history.back()
  // If the page is still open, the history has no entry before the app: return to the app's page.
  setTimeout(() => window.history.forward(), STAYED_MS)
}

function listen() {
  window.addEventListener('popstate', onPopState, true)
  window.navigation?.addEventListener('navigate', onTraverse)
  // In the capture phase, because text fields stop the propagation of key events.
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
