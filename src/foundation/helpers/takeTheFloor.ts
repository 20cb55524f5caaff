let silenceLast: (() => void) | undefined

/** One is heard at a time: silences who had the floor, and whom the next one silences. Gives the way to leave it. */
export function takeTheFloor(silence: () => void) {
  silenceLast?.()
  silenceLast = silence
  return () => {
    if (silenceLast === silence) silenceLast = undefined
  }
}
