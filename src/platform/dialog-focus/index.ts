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

const STEPS: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, ArrowUp: -1 }

/** In a menu the arrows lead from entry to entry, and around. */
function walkMenu(menu: HTMLElement, event: KeyboardEvent) {
  const step = STEPS[event.key]
  const entries = [...menu.querySelectorAll<HTMLElement>('[role="menuitem"]')].filter(isStop)
  if (!step || !entries.length) return
  event.preventDefault()
  const place = entries.indexOf(document.activeElement as HTMLElement)
  const next = place < 0 && step < 0 ? -1 : (place + step) % entries.length
  entries.at(next)?.focus()
}

function onKey(event: KeyboardEvent) {
  const dialog = open.at(-1)
  if (dialog?.role === 'menu') walkMenu(dialog, event)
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

/** Where the keyboard has been since somebody last touched the page, the latest at the end. */
const trail: HTMLElement[] = []
const LONGEST_TRAIL = 20

if (typeof document !== 'undefined') {
  document.addEventListener('pointerdown', () => trail.splice(0), true)
  document.addEventListener('focusin', ({ target }) => {
    if ((target as HTMLElement).matches(':focus-visible')) trail.push(target as HTMLElement)
    if (trail.length > LONGEST_TRAIL) trail.shift()
  })
}

/** What is fading out is still drawn. */
const isReachable = (element: HTMLElement) =>
  element.checkVisibility({ opacityProperty: true }) && !element.closest('[inert], [aria-hidden="true"]')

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
    const focused = document.activeElement as HTMLElement
    // A field in the dialog may have taken the focus before this.
    const hasTaken = dialog.contains(focused)
    const way = [...trail, focused].filter((element) => !dialog.contains(element))
    if (!open.length) document.addEventListener('keydown', onKey)
    open.push(dialog)
    const stopNaming = isNamed ? undefined : nameByTitle(dialog)

    // A finger has no use for it, and a field that is written in would lose its keyboard.
    const isByKeyboard = hasTaken
      ? way.length > 0
      : focused.matches(':focus-visible:not(input, textarea, [contenteditable])')
    if (isByKeyboard && !hasTaken) {
      dialog.tabIndex = -1
      dialog.style.outline = 'none'
      dialog.focus({ preventScroll: true })
    }
    return () => {
      stopNaming?.()
      open.splice(open.indexOf(dialog), 1)
      if (!open.length) document.removeEventListener('keydown', onKey)
      // What fades out still holds it.
      const isLost = document.activeElement === document.body || dialog.contains(document.activeElement)
      // The menu that led here may be gone by now.
      if (isByKeyboard && isLost) way.findLast(isReachable)?.focus({ preventScroll: true })
    }
  }, [view, isNamed])
}
