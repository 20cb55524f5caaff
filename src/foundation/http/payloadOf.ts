import type { ApiAnswer } from './apiClient'

/** The call's payload; an envelope without one reaches us whole. */
export async function payloadOf<T>(call: Promise<ApiAnswer<T>>): Promise<T | undefined> {
  const { data } = await call
  const isEmpty = !data || (typeof data === 'object' && 'data' in data && !data.data)
  return isEmpty ? undefined : data
}
