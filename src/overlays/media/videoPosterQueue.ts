import { runAfterInteractions } from '@/platform/interactions'
import { makeVideoPoster, removeVideoPosters, type VideoPoster } from '@/platform/video-poster'

type Listener = { onMade: (poster: VideoPoster) => void; onFailed: () => void }

/** Who waits for which video, the oldest first. */
const waiting = new Map<string, Set<Listener>>()
const made = new Map<string, VideoPoster>()
let turn: object | undefined

/** Making a poster is costly: one at a time in the whole app, and only while nothing moves. */
function next() {
  const [address] = waiting.keys()
  if (turn || address === undefined) return
  const own = {}
  turn = own
  const finish = (tell: (listener: Listener) => void) => {
    if (turn !== own) return // everybody who waited has gone
    const listeners = waiting.get(address)
    waiting.delete(address)
    turn = undefined
    listeners?.forEach(tell)
    next()
  }
  runAfterInteractions(() => {
    if (turn !== own) return
    makeVideoPoster(address).then(
      (poster) => {
        made.set(address, poster)
        finish(({ onMade }) => onMade(poster))
      },
      () => finish(({ onFailed }) => onFailed()),
    )
  })
}

/** The poster of a video that was shown before. */
export const posterOf = (address: string) => made.get(address)

/** Deletes the pictures. Tiles keep what they show, and later ones make theirs anew. */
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

/** A tile that goes away. Other tiles may still wait for the same video. */
export function removeUrlVideoHandle(address: string, listener: Listener) {
  const listeners = waiting.get(address)
  if (!listeners?.delete(listener) || listeners.size > 0) return
  const hadTurn = waiting.keys().next().value === address
  waiting.delete(address)
  if (hadTurn) turn = undefined
  next()
}
