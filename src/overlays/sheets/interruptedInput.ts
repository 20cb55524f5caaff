import { useEffect, useRef } from 'react'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { currentSession } from '@/foundation/state/session'

type Input = Record<string, string>

/** The changed fields, and the texts that they had when the sheet opened. */
type Interrupted = { typed: Input; initial: Input }

/** One map for each session, so that the next user never gets the input of the previous one. */
const inputs = new WeakMap<object, Map<string, Interrupted>>()

function inputsNow() {
  const session = currentSession()
  const known = inputs.get(session) ?? new Map<string, Interrupted>()
  inputs.set(session, known)
  return known
}

export const hasInterruptedInput = () => inputsNow().size > 0

const joined = (saved: string, typed: string) => {
  if (typed.includes(saved)) return typed
  return saved.includes(typed) ? saved : `${saved}\n\n${typed}`
}

/**
 * `initial` with the changes that the user had made when a sheet with the same `key` lost its screen, for
 * example to a tapped notification. A field in `longFields` whose saved text has changed since then gets both
 * texts, so that saving does not undo the changes of other users.
 */
export function withInterruptedInput<Values extends Input>(
  key: string,
  initial: Values,
  longFields: readonly string[] = [],
): Values {
  const known = inputsNow().get(key)
  const changes = Object.entries(known?.typed ?? {}).map(([name, text]) => {
    const isOutdated = longFields.includes(name) && known?.initial[name] !== initial[name]
    return [name, isOutdated ? joined(initial[name], text) : text]
  })
  return { ...initial, ...Object.fromEntries(changes) }
}

/**
 * Keeps the input of an open sheet for `withInterruptedInput` if the user leaves its screen. `read` returns
 * the input, or `undefined` once it has been sent. The returned function keeps unsent input at once, even
 * if the user has not left the screen.
 */
export function useInterruptedInput(key: string, initial: Input, read: () => Input | undefined) {
  const latest = useRef(read)
  latest.current = read
  const keep = useRef(() => {})
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet shows one record as long as it is open
  useEffect(() => {
    const known = inputsNow()
    const isStillHere = screenStaysInFront()
    known.delete(key)
    keep.current = () => {
      const changes = Object.entries(latest.current() ?? {}).filter(([name, text]) => text !== initial[name])
      if (changes.length) known.set(key, { typed: Object.fromEntries(changes), initial })
    }
    return () => {
      if (!isStillHere()) keep.current()
    }
  }, [])
  return () => keep.current()
}
