import { useCallback, useState } from 'react'

/**
 * State that belongs to one record. A list reuses the views of rows that have left the screen, so the value
 * of a plain `useState` would show up on another record. Returns `initial` until a value is set.
 */
export function useRowState<Value>(recordId: string | number, initial: Value) {
  const [held, setHeld] = useState<{ recordId: string | number; value: Value }>()
  const setValue = useCallback((value: Value) => setHeld({ recordId, value }), [recordId])
  return [held?.recordId === recordId ? held.value : initial, setValue] as const
}
