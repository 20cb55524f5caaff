import { type ApiAnswer, apiClient } from '@/foundation/http/apiClient'
import type { RequestOptions } from '@/foundation/http/requestOptions'

export interface Pagination {
  hasNextPage: boolean
  total: number
}
export interface Page<Item> {
  items: Item[]
  pagination: Pagination
}

// The assistant's answers keep their envelope: {data: …}.
const whole = { autoHandleDataField: false } satisfies RequestOptions

/** What the server answered, for calls whose `data` the caller reads itself. */
export type Answer<T = unknown> = ApiAnswer<{ data: T }>

export const get = <T>(path: string, params?: object): Promise<Answer<T>> =>
  apiClient.get(path, { ...whole, params })
export const getBody = async (path: string, params?: object): Promise<string> =>
  (await apiClient.get(path, { ...whole, params, responseType: 'text' })).data
export const post = <T = unknown>(
  path: string,
  body?: unknown,
  options?: RequestOptions,
): Promise<Answer<T>> => apiClient.post(path, body, { ...whole, ...options })
export const put = <T>(path: string, body: unknown): Promise<Answer<T>> => apiClient.put(path, body, whole)
export const patch = <T = unknown>(path: string, body: unknown): Promise<Answer<T>> =>
  apiClient.patch(path, body, whole)
export const remove = (path: string, data?: unknown): Promise<Answer> =>
  apiClient.delete(path, data === undefined ? whole : { ...whole, data })

/** What the envelope holds; a list comes without the gaps of lost records. */
export const inner = async <T>(answer: Promise<Answer<T>>): Promise<T> => {
  const content = (await answer).data?.data
  return Array.isArray(content) ? (content.filter(Boolean) as T) : content
}

/** One page of a list, in the same way. */
export async function innerPage<Item>(answer: Promise<Answer<Page<Item>>>): Promise<Page<Item>> {
  const page = await inner(answer)
  return { ...page, items: page.items.filter(Boolean) }
}
