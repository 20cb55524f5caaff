import { useRef } from 'react'

/** Returns the previous data while the next request is pending. */
export function useQueryHandlePreviousData<Data>(current: Data, status: 'pending' | 'error' | 'success') {
  const shown = useRef(current)
  if (status !== 'pending') shown.current = current
  return shown.current
}
