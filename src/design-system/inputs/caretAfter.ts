/**
 * Where the caret belongs once a typed text was replaced by its cleaned or grouped form: as far from the end as
 * before, and behind the character it stood behind rather than behind a separator that has come after it.
 */
export function caretAfter(typed: string, caret: number, shown: string) {
  const place = Math.max(0, shown.length - (typed.length - caret))
  const before = shown.charAt(place - 1)
  return /\W/.test(before) && before !== typed.charAt(caret - 1) ? place - 1 : place
}
