import { buildConstants } from '@/platform/build-constants'

export const platformUrl = (path: string) => `${buildConstants.API_BASE_URL ?? ''}/platform/${path}`

/** Sends a report of a browser implementation. A report that cannot be delivered is dropped silently. */
export function postToBackend(path: string, body: unknown) {
  if (typeof document === 'undefined') return
  try {
    fetch(platformUrl(path), {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    }).catch(() => {})
  } catch {
    // the error of a report cannot be reported
  }
}
