export interface HttpMetric {
  start(): unknown
  stop(): unknown
  setHttpResponseCode(code: number | null): void
  setResponseContentType(type: string | null): void
}

export type CreateHttpMetric = (url: string, method: string) => HttpMetric
