/**
 * For what is pressed beside a field: a browser moves the focus to whatever is pressed, and the keyboard would close
 * and open again.
 */
export const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }
