const NOTICEABLE = 0.3

/** How far an input reaches below the top of a footer; nothing while the hidden part is too small to matter. */
export function hiddenBehind(footerTop: number, input: { y: number; height: number }) {
  const overlap = input.y + input.height - footerTop
  return overlap < NOTICEABLE * input.height ? undefined : overlap
}
