import { buildConstants } from '@/platform/build-constants'

export const platformUrl = (path: string) => `${buildConstants.API_BASE_URL ?? ''}/platform/${path}`

/** Reports of the browser forms: a report that cannot be delivered is dropped without a word. */
export function postToBackend(path: string, body: unknown) {
  if (typeof document === 'undefined') return
  try {
    fetch(platformUrl(path), {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    }).catch(() => {})
  } catch {
    // nothing to report it to
  }
}
