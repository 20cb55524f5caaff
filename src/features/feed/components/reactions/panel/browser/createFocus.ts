type Listener = (focused: number | null) => void

/** The index of the emoji under the finger. Changes notify the listeners without a re-render. */
export type Focus = { get: () => number | null; set: Listener; follow: (listener: Listener) => () => void }

export function createFocus(): Focus {
  const listeners = new Set<Listener>()
  let focused: number | null = null
  return {
    get: () => focused,
    set(next) {
      if (next === focused) return
      focused = next
      for (const listener of listeners) listener(next)
    },
    follow(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
