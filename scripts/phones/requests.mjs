/** The API URL in the build settings: release builds accept only https. Requests go to the local back end. */
export const BACKEND = 'https://backend.test'

/** Mocks the network modules of React Native and Expo. Only the local back end and its media host answer. */
export function createRequests(backend, emit, { SharedObject }) {
  let running = 0

  async function send(address, options) {
    running++
    try {
      const url = address.replace(BACKEND, backend)
      // The media host differs from the back end only in its name.
      if (new URL(url).port !== new URL(backend).port) throw new Error(`Nobody answers at ${address}`)
      const answer = await fetch(url, options)
      return {
        status: answer.status,
        headers: [...answer.headers],
        bytes: new Uint8Array(await answer.arrayBuffer()),
      }
    } finally {
      running--
    }
  }

  async function answerEvents(id, method, address, headers, body) {
    try {
      const answer = await send(address, { method, headers, body: body?.string })
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), address])
      emit('didReceiveNetworkData', [id, Buffer.from(answer.bytes).toString()])
      emit('didCompleteNetworkResponse', [id, null, false])
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, error.message, false])
    }
  }

  let lastId = 0
  const networking = {
    ios: {
      sendRequest({ method, url, headers, data }, tellId) {
        const id = ++lastId
        tellId(id)
        answerEvents(id, method, url, headers, data)
      },
    },
    android: {
      sendRequest: (method, url, id, headers, data) => answerEvents(id, method, url, headers, data),
    },
  }

  class NativeResponse extends SharedObject {
    status = 0
    statusText = ''
    url = ''
    redirected = false
    _rawHeaders = []
    startStreaming = async () => this.bytes
    cancelStreaming() {}
    arrayBuffer = async () => this.bytes.buffer
    text = async () => Buffer.from(this.bytes).toString()
  }
  class NativeRequest extends SharedObject {
    constructor(response) {
      super()
      this.response = response
    }
    async start(url, { method, headers }, body) {
      const {
        status,
        headers: _rawHeaders,
        bytes,
      } = await send(url, { method, headers, body: body ?? undefined })
      Object.assign(this.response, { url, status, _rawHeaders, bytes })
    }
    cancel() {}
  }

  return { isIdle: () => running === 0, networking, expoFetch: { NativeRequest, NativeResponse } }
}
