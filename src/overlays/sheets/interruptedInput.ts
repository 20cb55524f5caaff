import { useEffect, useRef } from 'react'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { currentSession } from '@/foundation/state/session'

type Input = Record<string, string>

/** One map for each session, so that the next user never gets the input of the previous one. */
const inputs = new WeakMap<object, Map<string, Input>>()

function inputsNow() {
  const session = currentSession()
  const known = inputs.get(session) ?? new Map<string, Input>()
  inputs.set(session, known)
  return known
}

/**
 * `initial` with the changes that the user had made when a sheet with the same `key` lost its screen, for
 * example to a tapped notification.
 */
export const withInterruptedInput = <Values extends Input>(key: string, initial: Values): Values => ({
  ...initial,
  ...inputsNow().get(key),
})

/**
 * Keeps the input of an open sheet for `withInterruptedInput` if the user leaves its screen. `read` returns
 * the input, or `undefined` once it has been sent. The returned function keeps the input in any case.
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
      if (changes.length) known.set(key, Object.fromEntries(changes))
    }
    return () => {
      if (!isStillHere()) keep.current()
    }
  }, [])
  return () => keep.current()
}
