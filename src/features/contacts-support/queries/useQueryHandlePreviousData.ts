import { useRef } from 'react'

/** Keeps what was shown until the next answer is there. */
export function useQueryHandlePreviousData<Data>(current: Data, status: 'pending' | 'error' | 'success') {
  const shown = useRef(current)
  if (status !== 'pending') shown.current = current
  return shown.current
}
