import type { OnBackPress } from './types'

const STAYED_MS = 300

/** A busy browser can take this long for a step in its history. */
const STEP_MS = 1000

let listeners: (() => boolean)[] = []

const press = () => [...listeners].reverse().some((listener) => listener())

/** When the app has started a step in the history itself. Reset by the `popstate` event of that step. */
let ownStepAt = -Infinity

const isOwnStep = () => performance.now() - ownStepAt < STEP_MS

/** Notes the steps of the app and its navigators. Not every browser tells them from those of the user. */
function noteOwnSteps() {
  const { history } = window
  const go = history.go.bind(history)
  history.go = (steps) => {
    ownStepAt = performance.now()
    go(steps)
  }
}

/** Handles the browser's Back button. Ignores steps back that the app itself takes. */
function onTraverse(event: NavigateEvent) {
  const { navigationType, cancelable, destination } = event
  if (navigationType !== 'traverse' || isOwnStep() || !cancelable) return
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

/** Marks the history entry below the page that was loaded. Reaching it means that the user leaves that page. */
const EXIT = { isExit: true }

/**
 * Whether that entry exists, in browsers without `navigation`. There, a page that already has a state when it
 * loads counts as one that has been open before.
 */
let hasExit = false

/** Whether the entry before the current one belongs to the same page, so that Back does not leave it. */
function isExitLaid() {
  const { navigation } = window
  if (!navigation) return hasExit
  return navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1]?.sameDocument === true
}

/**
 * Adds a history entry below the page that was loaded. Without it, Back on that page would leave the app, or
 * load an earlier page of it, before any listener is called.
 */
function layExit() {
  if (isExitLaid()) return
  // Browsers skip history entries that were added before the user has touched the page.
  if (navigator.userActivation?.hasBeenActive === false) {
    // A mouse counts as soon as it is pressed; Firefox skips entries that are added later than that. A touch
    // counts when it ends.
    for (const type of ['pointerdown', 'pointerup']) {
      window.addEventListener(type, layExit, { once: true, capture: true })
    }
    return
  }
  const { state } = window.history
  window.history.replaceState(EXIT, '')
  window.history.pushState(state, '')
  hasExit = true
}

let isReturning = false
/** The listeners have already been called for this press. */
let isAsked = false

/**
 * Goes to the history entry before the exit entry. If the page stays open, returns from the exit entry to its
 * own.
 */
function leavePage() {
  const waiting = new AbortController()
  const { signal } = waiting
  const returnToPage = () => {
    waiting.abort()
    window.history.go(1)
  }
  window.history.go(-1)
  if (!window.navigation?.currentEntry?.index) {
    // If the page is still open, the history has no entry before the app.
    setTimeout(returnToPage, STAYED_MS)
    return
  }
  // Another page of the app lies before this one, and may load slowly. `pageshow` fires when the user comes back
  // with Forward.
  window.addEventListener('pageshow', returnToPage, { signal })
  // If the browser asks "Leave site?" and the user stays, the next press or key returns to the page's entry.
  // Until then a press must not return, because that would stop the other page from loading.
  let hasStayed = false
  const onAsk = (event: Event) => {
    hasStayed = event.defaultPrevented
  }
  const onLeave = () => {
    hasStayed = false
  }
  window.addEventListener('beforeunload', onAsk, { signal })
  window.navigation.addEventListener('navigate', onLeave, { signal })
  for (const type of ['pointerdown', 'keydown']) {
    window.addEventListener(type, () => hasStayed && returnToPage(), { capture: true, signal })
  }
}

/** Runs before the navigators' listeners, which would take the exit entry for one of their pages. */
function onPopState(event: PopStateEvent) {
  const isOwn = isOwnStep()
  ownStepAt = -Infinity
  if (isReturning) {
    isReturning = false
    event.stopImmediatePropagation()
    return
  }
  const isExit = event.state?.isExit
  // Not every step back can be cancelled in advance. If a listener handles this one, undo the step.
  const isHandled = (isExit ? !isAsked : !window.navigation && !isOwn) && press()
  if (!isExit && !isHandled) return
  event.stopImmediatePropagation()
  isReturning = true
  if (isHandled) return window.history.go(1)
  leavePage()
}

function listen() {
  hasExit = window.history.state !== null
  noteOwnSteps()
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
