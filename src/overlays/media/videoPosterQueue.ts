import { runAfterInteractions } from '@/platform/interactions'
import { makeVideoPoster, removeVideoPosters, type VideoPoster } from '@/platform/video-poster'

type Listener = { onMade: (poster: VideoPoster) => void; onFailed: () => void }

/** The waiting listeners by video URL, the oldest first. */
const waiting = new Map<string, Set<Listener>>()
const made = new Map<string, VideoPoster>()
let turn: object | undefined
/** How many videos are open, including those whose tiles have unmounted since. */
let open = 0
/** Fast scrolling through a gallery would otherwise open a dozen videos at once, which takes much memory. */
const MOST_OPEN = 3

/** Making a poster is expensive, so the app makes only one at a time, and only while no animation runs. */
function next() {
  const [address] = waiting.keys()
  if (turn || open === MOST_OPEN || address === undefined) return
  const own = {}
  turn = own
  const finish = (tell: (listener: Listener) => void) => {
    open--
    // Otherwise all listeners have been removed.
    if (turn === own) {
      const listeners = waiting.get(address)
      waiting.delete(address)
      turn = undefined
      listeners?.forEach(tell)
    }
    next()
  }
  runAfterInteractions(() => {
    if (turn !== own) return
    open++
    makeVideoPoster(address).then(
      (poster) => {
        made.set(address, poster)
        finish(({ onMade }) => onMade(poster))
      },
      () => finish(({ onFailed }) => onFailed()),
    )
  })
}

/** The poster that was already made for a video. */
export const posterOf = (address: string) => made.get(address)

/** Deletes the poster files. Visible tiles keep their picture, and tiles that mount later make a new one. */
export function clearVideoPosters() {
  const posters = [...made.values()]
  made.clear()
  return removeVideoPosters(posters)
}

export function registerUrlVideoHandle(address: string, listener: Listener) {
  const listeners = waiting.get(address) ?? new Set()
  waiting.set(address, listeners.add(listener))
  next()
}

/** Call this when a tile unmounts. Other tiles may still wait for the same video. */
export function removeUrlVideoHandle(address: string, listener: Listener) {
  const listeners = waiting.get(address)
  if (!listeners?.delete(listener) || listeners.size > 0) return
  const hadTurn = waiting.keys().next().value === address
  waiting.delete(address)
  if (hadTurn) turn = undefined
  next()
}
