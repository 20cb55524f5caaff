import { beginInteraction } from '@/platform/interactions'

const LONGEST_START_MS = 10_000

let end: (() => void) | undefined

/** The start counts as a transition: what can wait for the app to come to rest waits for its first screen. */
export const awaitFirstScreen = () => {
  end = beginInteraction(LONGEST_START_MS)
}

export const firstScreenIsThere = () => end?.()
