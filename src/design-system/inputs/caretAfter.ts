/**
 * Returns the caret position after a typed text was replaced by its cleaned or grouped form. The caret keeps
 * its distance from the end, but moves before a separator that was inserted directly in front of it.
 */
export function caretAfter(typed: string, caret: number, shown: string) {
  const place = Math.max(0, shown.length - (typed.length - caret))
  const before = shown.charAt(place - 1)
  return /\W/.test(before) && before !== typed.charAt(caret - 1) ? place - 1 : place
}
