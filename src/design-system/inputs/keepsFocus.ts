import { keyboard } from '@/platform/keyboard'

/**
 * For buttons beside a text field: keeps the focus in the field. A browser moves the focus to a pressed
 * button, so the keyboard would close and open again.
 */
export const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

/**
 * For `onBlur`: whether the focus moves to another control in the same view, or to a dialog, which gives the
 * focus back when it closes. Always false on phones, which do not report the next control.
 */
export function staysWithin(event: object) {
  const { currentTarget, relatedTarget } = event as { currentTarget: Element; relatedTarget?: Element | null }
  return (
    !!relatedTarget &&
    (currentTarget.contains(relatedTarget) || !!relatedTarget.closest('dialog, [role="dialog"]'))
  )
}

const FIELDS = 'input, textarea, [contenteditable]'

/**
 * For a list below a text field: pressing a button in the list keeps the keyboard open, as on phones. Any
 * other press closes the keyboard.
 */
export const buttonsKeepFocus = {
  onMouseDown: (event: { target: unknown; preventDefault: () => void }) => {
    const pressed = event.target as Element
    if (keyboard.isOpen() && !pressed.closest(FIELDS) && pressed.closest('button, a, [tabindex="0"]')) {
      event.preventDefault()
    }
  },
}

/**
 * For a form: while a text field has the focus in a browser, a press outside the fields only takes the focus
 * away. Phones do this by themselves.
 */
export const firstPressClosesKeyboard = {
  onMouseDown: (event: { target: unknown }) => {
    const pressed = event.target as Element
    if (!keyboard.isOpen() || pressed.closest(FIELDS)) return
    const page = pressed.ownerDocument
    const swallow = (click: Event) => click.stopPropagation()
    page.addEventListener('click', swallow, true)
    // The click follows `mouseup` at once or not at all.
    const release = () => setTimeout(() => page.removeEventListener('click', swallow, true))
    page.addEventListener('mouseup', release, { once: true })
  },
}
