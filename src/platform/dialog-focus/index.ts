import { useEffect } from 'react'
import type { UseDialogFocus } from './types'

const STOPS = 'a[href], button, input, textarea, select, iframe, [contenteditable], [tabindex]'

const isStop = (element: HTMLElement) =>
  element.tabIndex >= 0 && !element.matches(':disabled, [inert] *') && element.checkVisibility()

/** The elements that Tab can reach: the dialog's controls and those of overlays that have opened after it. */
function stopsFrom(dialog: HTMLElement) {
  const isOver = (element: HTMLElement) =>
    dialog.contains(element) || !!(dialog.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING)
  return [...document.querySelectorAll<HTMLElement>(STOPS)].filter((each) => isOver(each) && isStop(each))
}

let count = 0

/** The open dialogs. The last one is on top. */
const open: HTMLElement[] = []

const STEPS: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, ArrowUp: -1 }

/** In a menu the arrow keys move the focus between the items and wrap around at the ends. */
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
  start?.focus() // undefined while the dialog's content is loading
}

/** The elements that had keyboard focus since the last touch or click. The latest is at the end. */
const trail: HTMLElement[] = []
const LONGEST_TRAIL = 20

if (typeof document !== 'undefined') {
  document.addEventListener('pointerdown', () => trail.splice(0), true)
  document.addEventListener('focusin', ({ target }) => {
    if ((target as HTMLElement).matches(':focus-visible')) trail.push(target as HTMLElement)
    if (trail.length > LONGEST_TRAIL) trail.shift()
  })
}

/** An element that is fading out is still rendered, so this also checks the opacity. */
const isReachable = (element: HTMLElement) =>
  element.checkVisibility({ opacityProperty: true }) && !element.closest('[inert], [aria-hidden="true"]')

const CONTROLS = 'a, button, [role="button"], [role="radio"], [role="checkbox"], [role="tab"]'

/** The dialog's heading, or else its first text outside of a control. */
const titleOf = (dialog: HTMLElement) =>
  dialog.querySelector('[role="heading"]') ??
  [...dialog.querySelectorAll('[dir="auto"]')].find((text) => text.textContent && !text.closest(CONTROLS))

/** Labels the dialog with its title for screen readers, even if the title is rendered later. */
function nameByTitle(dialog: HTMLElement) {
  // If the view is the content of a modal, label the modal itself.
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
    if (typeof document === 'undefined') return // rendered without a DOM, as in component tests
    const dialog = view.current as unknown as HTMLElement
    const focused = document.activeElement as HTMLElement
    // A field in the dialog may have taken the focus before this effect runs.
    const hasTaken = dialog.contains(focused)
    const way = [...trail, focused].filter((element) => !dialog.contains(element))
    if (!open.length) document.addEventListener('keydown', onKey)
    open.push(dialog)
    const stopNaming = isNamed ? undefined : nameByTitle(dialog)

    // Only users who navigate by keyboard need the focus in the dialog. Taking it from a text field would
    // close the on-screen keyboard.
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
      // A dialog that is fading out still contains the focused element.
      const isLost = document.activeElement === document.body || dialog.contains(document.activeElement)
      // The element that opened the dialog may be gone, for example with its menu.
      if (isByKeyboard && isLost) way.findLast(isReachable)?.focus({ preventScroll: true })
    }
  }, [view, isNamed])
}
