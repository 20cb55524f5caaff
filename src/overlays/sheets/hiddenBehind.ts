const NOTICEABLE = 0.3

/** The height of the input that the footer hides. Undefined if that part is too small to matter. */
export function hiddenBehind(footerTop: number, input: { y: number; height: number }) {
  const overlap = input.y + input.height - footerTop
  return overlap < NOTICEABLE * input.height ? undefined : overlap
}
