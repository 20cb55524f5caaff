import { authorization } from '@/foundation/http/assistant/fetchPlain'
import { afterPaint } from '@/platform/interactions'
import { plainFetch } from '@/platform/plain-fetch'
import { createEventReader, type StreamCallbacks } from './streamEvents'

export interface Exchange {
  /** Resolves when the response has ended or was aborted. */
  promise: Promise<void>
  abort(): void
  /** Aborts only if the request has not been sent yet. */
  withdraw(): void
}

/** Posts `body` and reports each event of the streamed response. Does not retry. */
export function streamAskRequest(url: string, body: object, callbacks: StreamCallbacks): Exchange {
  const controller = new AbortController()
  const { signal } = controller
  // Reads the token now: another user may sign in before the request is sent.
  const headers = { 'Content-Type': 'application/json', Authorization: authorization() }
  let isSent = false

  const run = async () => {
    // Lets the question paint first, because sending the request keeps the main thread busy.
    await new Promise<void>(afterPaint)
    if (signal.aborted) throw new Error('Aborted')
    isSent = true
    const read = createEventReader(callbacks)
    const answer = await plainFetch(url, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
      signal,
    })
    const reader = answer.body?.getReader()
    // A multi-byte character may be split between two chunks.
    const decoder = new TextDecoder()
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      read(decoder.decode(part.value, { stream: true }))
    }
    return answer
  }
  const promise = run().then(
    ({ ok, status }) => {
      if (!ok && !signal.aborted) throw new Error(`HTTP ${status}`)
    },
    () => {
      if (!signal.aborted) throw new Error('Network error')
    },
  )
  const abort = () => controller.abort()
  const withdraw = () => {
    if (!isSent) abort()
  }
  return { promise, abort, withdraw }
}
