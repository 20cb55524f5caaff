/** A response with server-sent events, open until `work` is done. `work` does not stop on a disconnect. */
export function eventStream(work: (send: (event: object) => void) => Promise<void>): Response {
  const encoder = new TextEncoder()
  let isHeard = true
  const body = new ReadableStream<Uint8Array>({
    async start(controller) {
      const write = (payload: string) => {
        if (isHeard) controller.enqueue(encoder.encode(`data: ${payload}\n\n`))
      }
      write('[START]')
      try {
        await work((event) => write(JSON.stringify(event)))
        write('[DONE]')
        if (isHeard) controller.close()
      } catch (error) {
        console.error(error)
        if (isHeard) controller.error(error)
      }
    },
    cancel() {
      isHeard = false
    },
  })
  return new Response(body, {
    headers: { 'content-type': 'text/event-stream; charset=utf-8', 'cache-control': 'no-store' },
  })
}
