let silenceLast: (() => void) | undefined

/**
 * Only one player or recorder is active at a time. Stops the current one and registers `silence` to stop this
 * one later. Returns the function that removes the registration.
 */
export function stopOtherAudio(silence: () => void) {
  silenceLast?.()
  silenceLast = silence
  return () => {
    if (silenceLast === silence) silenceLast = undefined
  }
}
