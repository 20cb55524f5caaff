import { useEffect } from 'react'
import type { UseDialogFocus } from './types'

const STOPS = 'a[href], button, input, textarea, select, iframe, [contenteditable], [tabindex]'

const isStop = (element: HTMLElement) =>
  element.tabIndex >= 0 && !element.matches(':disabled, [inert] *') && element.checkVisibility()

/** What can be reached while the dialog is open: its own controls, and what has come up over it since. */
function stopsFrom(dialog: HTMLElement) {
  const isOver = (element: HTMLElement) =>
    dialog.contains(element) || !!(dialog.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING)
  return [...document.querySelectorAll<HTMLElement>(STOPS)].filter((each) => isOver(each) && isStop(each))
}

let count = 0

/** The latest lies on top. */
const open: HTMLElement[] = []

function onTab(event: KeyboardEvent) {
  const dialog = open.at(-1)
  const focused = document.activeElement as HTMLElement
  const surroundings = focused.closest('[aria-modal="true"], dialog')
  const hasOwnKeeper = surroundings && !open.includes(surroundings as HTMLElement)
  if (event.key !== 'Tab' || !dialog || hasOwnKeeper) return
  const stops = stopsFrom(dialog)
  const [edge, start] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]]
  if (stops.includes(focused) && focused !== edge) return
  event.preventDefault()
  start?.focus() // what the dialog holds may still be loading
}

const CONTROLS = 'a, button, [role="button"], [role="radio"], [role="checkbox"], [role="tab"]'

/** Its heading, or the first words that are not part of a control. */
const titleOf = (dialog: HTMLElement) =>
  dialog.querySelector('[role="heading"]') ??
  [...dialog.querySelectorAll('[dir="auto"]')].find((text) => text.textContent && !text.closest(CONTROLS))

/** Calls the dialog after its title, as soon as that is there: what it holds may still be loading. */
function nameByTitle(dialog: HTMLElement) {
  // The content of a modal stands for the modal itself.
  const named = dialog.closest('[role$="dialog"], [aria-modal]') ?? dialog
  const look = () => {
    const title = titleOf(dialog)
    if (!title) return
    title.id ||= `dialog-title-${++count}`
    named.setAttribute('aria-labelledby', title.id)
    observer.disconnect()
  }
  const observer = new MutationObserver(look)
  observer.observe(dialog, { childList: true, subtree: true })
  look()
  return () => observer.disconnect()
}

export const useDialogFocus: UseDialogFocus = (view, isNamed) => {
  useEffect(() => {
    if (typeof document === 'undefined') return // drawn without a page
    const dialog = view.current as unknown as HTMLElement
    const opener = document.activeElement as HTMLElement
    if (!open.length) document.addEventListener('keydown', onTab)
    open.push(dialog)
    const stopNaming = isNamed ? undefined : nameByTitle(dialog)

    // A finger has no use for it, and a field that is written in would lose its keyboard.
    const isByKeyboard = opener.matches(':focus-visible:not(input, textarea, [contenteditable])')
    if (isByKeyboard) {
      dialog.tabIndex = -1
      dialog.style.outline = 'none'
      dialog.focus({ preventScroll: true })
    }
    return () => {
      stopNaming?.()
      open.splice(open.indexOf(dialog), 1)
      if (!open.length) document.removeEventListener('keydown', onTab)
      // What fades out still holds it.
      const isLost = document.activeElement === document.body || dialog.contains(document.activeElement)
      if (isByKeyboard && isLost) opener.focus({ preventScroll: true })
    }
  }, [view, isNamed])
}
