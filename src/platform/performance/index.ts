import type { CreateHttpMetric } from './types'

export type { HttpMetric } from './types'

/** Shows up as a measure in the browser's own performance tools. */
export const createHttpMetric: CreateHttpMetric = (url, method) => {
  let start = 0
  const detail: { code?: number | null; type?: string | null } = {}
  return {
    start: async () => {
      start = performance.now()
    },
    stop: async () => {
      const name = `${method} ${url}`
      performance.measure(name, { start, detail })
      performance.clearMeasures(name) // observers have the entry already, and the page's buffer must not grow
    },
    setHttpResponseCode: (code) => {
      detail.code = code
    },
    setResponseContentType: (type) => {
      detail.type = type
    },
  }
}
