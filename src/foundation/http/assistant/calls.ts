import { isAxiosError } from 'axios'
import { AppError } from '@/foundation/http/AppError'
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

/** The server can refuse a change with a successful status and an error in place of the data. */
async function accepted<T>(call: Promise<Answer<T>>): Promise<Answer<T>> {
  const answer = await call
  const body = answer.data as { data?: unknown; error?: unknown } | null
  if (body?.error && !body.data) throw new AppError(JSON.stringify(body.error))
  return answer
}

/** A token for the latest POST, PUT or PATCH request to each path. A deletion removes the token. */
const latest = new Map<string, object>()

function send<T>(
  method: 'post' | 'put' | 'patch',
  path: string,
  body?: unknown,
  options?: RequestOptions,
): Promise<Answer<T>> {
  latest.set(path, {})
  return accepted<T>(apiClient[method](path, body, { ...whole, ...options }))
}

export const post = <T = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
  send<T>('post', path, body, options)

/** The connection broke or a gateway timed out, so the server may have carried out the request. */
const isAnswerLost = (error: unknown) =>
  isAxiosError(error) && (!error.response || [502, 504].includes(error.response.status))

/**
 * For idempotent requests only. If the response is lost, sends the request a second time to learn the result.
 * Does not repeat it after a sign-out or after a newer request to the same path, which it would undo.
 */
async function again<Result>(path: string, call: () => Promise<Result>): Promise<Result> {
  const session = currentSession()
  const first = call()
  // The token that `call` has set. A deletion sets none, so it is repeated even after a newer deletion.
  const change = latest.get(path)
  try {
    return await first
  } catch (error) {
    if (!isAnswerLost(error) || session !== currentSession() || latest.get(path) !== change) throw error
    return await call()
  }
}

/** Only for idempotent requests, like `put`, `patch` and `remove` below. */
export const postAgain = <T = unknown>(path: string, body?: unknown) => again(path, () => post<T>(path, body))
export const put = <T>(path: string, body: unknown) => again(path, () => send<T>('put', path, body))
export const patchOnce = <T = unknown>(path: string, body: unknown) => send<T>('patch', path, body)
export const patch = <T = unknown>(path: string, body: unknown) => again(path, () => patchOnce<T>(path, body))

/**
 * The records that this app has deleted, or may have deleted. The value is true if it has sent more than one
 * request: a 404 then means that another of them has deleted the record.
 */
const deletions = new Map<string, boolean>()

/**
 * Also succeeds if another request of this app has already deleted the record. `origin` is the path at which
 * the record can be created again.
 */
export const remove = (path: string, data?: unknown, origin = path) => {
  // Records deleted by the ids in `data` cannot be created again, although new ones may use the same path.
  const record = data === undefined ? origin : path + JSON.stringify(data)
  return again(record, async (): Promise<Answer> => {
    latest.delete(record)
    deletions.set(record, deletions.has(record))
    try {
      return await accepted(apiClient.delete(path, data === undefined ? whole : { ...whole, data }))
    } catch (error) {
      if (isAnswerLost(error)) throw error
      if (isMissing(error) && deletions.get(record)) {
        return { data: { data: undefined }, status: 200, statusText: 'Success' }
      }
      deletions.delete(record)
      throw error
    }
  })
}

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
