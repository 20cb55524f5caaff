import { keyboard } from '@/platform/keyboard'

/**
 * For what is pressed beside a field: a browser moves the focus to whatever is pressed, and the keyboard would close
 * and open again.
 */
export const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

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
