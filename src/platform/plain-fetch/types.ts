export interface PlainRequest {
  method?: 'GET' | 'POST'
  headers?: Record<string, string>
  body?: string
  signal?: AbortSignal
}
export type PlainAnswer = Pick<
  Response,
  'status' | 'ok' | 'headers' | 'body' | 'text' | 'json' | 'arrayBuffer'
>

/** Sends a request without the app's HTTP clients. The response body can be read while it arrives. */
export type PlainFetch = (url: string, request: PlainRequest) => Promise<PlainAnswer>
