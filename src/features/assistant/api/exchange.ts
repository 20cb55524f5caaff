import { authorization } from '@/foundation/http/assistant/fetchPlain'
import { afterPaint } from '@/platform/interactions'
import { plainFetch } from '@/platform/plain-fetch'
import { createEventReader, type StreamCallbacks } from './streamEvents'

export interface Exchange {
  /** Resolves when the exchange has ended or was aborted. */
  promise: Promise<void>
  abort(): void
  /** Aborts it unless the request is on its way. */
  withdraw(): void
}

/** Posts the body and reports each event of the answer while it is written. Nothing is tried again. */
export function streamAskRequest(url: string, body: object, callbacks: StreamCallbacks): Exchange {
  const controller = new AbortController()
  const { signal } = controller
  // Whoever asked, also when somebody else has signed in before the request is sent.
  const headers = { 'Content-Type': 'application/json', Authorization: authorization() }
  let isSent = false

  const run = async () => {
    // The question that is being asked comes first: it stands there before the request takes the processor.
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
    // A letter may be cut between two parts.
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
