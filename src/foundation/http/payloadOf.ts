import type { ApiAnswer } from './apiClient'

/** The payload of a call, or undefined if it is empty: `apiClient` then returns the envelope itself. */
export async function payloadOf<T>(call: Promise<ApiAnswer<T>>): Promise<T | undefined> {
  const { data } = await call
  const isEmpty = !data || (typeof data === 'object' && 'data' in data && !data.data)
  return isEmpty ? undefined : data
}
