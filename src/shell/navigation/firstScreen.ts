import { beginInteraction } from '@/platform/interactions'

const LONGEST_START_MS = 10_000

let end: (() => void) | undefined

/** Treats the start as a running interaction, so that `runAfterInteractions` waits for the first screen. */
export const awaitFirstScreen = () => {
  end = beginInteraction(LONGEST_START_MS)
}

export const firstScreenIsThere = () => end?.()
