import { isAxiosError } from 'axios'
import { type ApiAnswer, apiClient } from '@/foundation/http/apiClient'
import { isMissing } from '@/foundation/http/isMissing'
import type { RequestOptions } from '@/foundation/http/requestOptions'
import { currentSession } from '@/foundation/state/session'

export interface Pagination {
  hasNextPage: boolean
  total: number
}
export interface Page<Item> {
  items: Item[]
  pagination: Pagination
}

// Responses of the assistant's API keep their envelope: {data: …}.
const whole = { autoHandleDataField: false } satisfies RequestOptions

/** A response with its envelope, for calls whose `data` the caller reads itself. */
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

/** The connection broke or a gateway timed out, so the server may have carried out the request. */
const isAnswerLost = (error: unknown) =>
  isAxiosError(error) && (!error.response || [502, 504].includes(error.response.status))

const latest = new Map<string, object>()

/**
 * For idempotent requests only. If the response is lost, sends the request a second time to learn the result.
 * Does not repeat it after a sign-out or after a newer request to the same path, which it would undo.
 */
async function again<Result>(path: string, call: (isSecond: boolean) => Promise<Result>): Promise<Result> {
  const session = currentSession()
  const change = {}
  latest.set(path, change)
  try {
    return await call(false)
  } catch (error) {
    if (!isAnswerLost(error) || session !== currentSession() || latest.get(path) !== change) throw error
    return await call(true)
  } finally {
    if (latest.get(path) === change) latest.delete(path)
  }
}

/** Only for idempotent requests, like `put`, `patch` and `remove` below. */
export const postAgain = <T = unknown>(path: string, body?: unknown) => again(path, () => post<T>(path, body))
export const put = <T>(path: string, body: unknown) =>
  again(path, (): Promise<Answer<T>> => apiClient.put(path, body, whole))
export const patchOnce = <T = unknown>(path: string, body: unknown): Promise<Answer<T>> =>
  apiClient.patch(path, body, whole)
export const patch = <T = unknown>(path: string, body: unknown) => again(path, () => patchOnce<T>(path, body))

/** If the second request finds no record, the first one has removed it. */
export const remove = (path: string, data?: unknown) =>
  again(path + JSON.stringify(data ?? ''), async (isSecond): Promise<Answer> => {
    try {
      return await apiClient.delete(path, data === undefined ? whole : { ...whole, data })
    } catch (error) {
      if (!isSecond || !isMissing(error)) throw error
      return { data: { data: undefined }, status: 200, statusText: 'Success' }
    }
  })

/** The content of the envelope. Removes the empty entries that a list has in place of lost records. */
export const inner = async <T>(answer: Promise<Answer<T>>): Promise<T> => {
  const content = (await answer).data?.data
  return Array.isArray(content) ? (content.filter(Boolean) as T) : content
}

/** Like `inner`, for one page of a list. */
export async function innerPage<Item>(answer: Promise<Answer<Page<Item>>>): Promise<Page<Item>> {
  const page = await inner(answer)
  return { ...page, items: page.items.filter(Boolean) }
}
