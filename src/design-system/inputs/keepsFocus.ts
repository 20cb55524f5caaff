import { keyboard } from '@/platform/keyboard'

/**
 * For what is pressed beside a field: a browser moves the focus to whatever is pressed, and the keyboard would close
 * and open again.
 */
export const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

/**
 * Whether what was focused in a view is followed by another control of it, or by a dialog that gives the focus back.
 * Phones name no next control.
 */
export function staysWithin(event: object) {
  const { currentTarget, relatedTarget } = event as { currentTarget: Element; relatedTarget?: Element | null }
  return (
    !!relatedTarget &&
    (currentTarget.contains(relatedTarget) || !!relatedTarget.closest('dialog, [role="dialog"]'))
  )
}

const FIELDS = 'input, textarea, [contenteditable]'

/** For a list below a field: its buttons leave the keyboard open, as on phones, and a press beside them closes it. */
export const buttonsKeepFocus = {
  onMouseDown: (event: { target: unknown; preventDefault: () => void }) => {
    const pressed = event.target as Element
    if (keyboard.isOpen() && !pressed.closest(FIELDS) && pressed.closest('button, a, [tabindex="0"]')) {
      event.preventDefault()
    }
  },
}

/** For a form on which the first press beside a field only closes the keyboard, as phones do by themselves. */
export const firstPressClosesKeyboard = {
  onMouseDown: (event: { target: unknown }) => {
    const pressed = event.target as Element
    if (!keyboard.isOpen() || pressed.closest(FIELDS)) return
    const page = pressed.ownerDocument
    const swallow = (click: Event) => click.stopPropagation()
    page.addEventListener('click', swallow, true)
    // The click follows at once, or not at all.
    const release = () => setTimeout(() => page.removeEventListener('click', swallow, true))
    page.addEventListener('mouseup', release, { once: true })
  },
}
