import type { OnBackPress } from './types'

let listeners: (() => boolean)[] = []

const press = () => [...listeners].reverse().some((listener) => listener())

/** The browser's Back, as far as a person pressed it: a step that the app itself takes back is never held up. */
function onTraverse(event: NavigateEvent) {
  const { navigationType, userInitiated, cancelable, destination } = event
  if (navigationType !== 'traverse' || !userInitiated || !cancelable) return
  const isBack = destination.index < (window.navigation.currentEntry?.index ?? 0)
  if (isBack && press()) event.preventDefault()
}

/** On a desktop the Escape key says the same. A system dialog has its own answer to it. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || document.querySelector('dialog[open]')) return
  // A search field would empty itself as well.
  if (press()) event.preventDefault()
}

function listen() {
  if (typeof document === 'undefined') return // drawn without a page
  window.navigation?.addEventListener('navigate', onTraverse)
  // On the way down to its element: text fields keep the keys that are pressed in them to themselves.
  window.addEventListener('keydown', onKeyDown, true)
}

let isListening = false

export const onBackPress: OnBackPress = (listener) => {
  if (!isListening) listen()
  isListening = true
  listeners.push(listener)
  return () => {
    listeners = listeners.filter((other) => other !== listener)
  }
}
