import { buildConfig } from '@/foundation/config/buildConfig'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { isStoredForUs } from '@/foundation/storage/ownStorage'
import { plainFetch } from '@/platform/plain-fetch'
import type { PlainRequest } from '@/platform/plain-fetch/types'

/** Sends an empty token if another tab has signed in another user, so that the server rejects the request. */
export const authorization = () => `Bearer ${isStoredForUs() ? getAuthKey('@TOKEN') : ''}`

/** Bypasses the shared HTTP client: no timeout, no envelope, and a 401 does not sign the user out. */
export async function fetchPlain(path: string, { headers, ...request }: PlainRequest = {}) {
  const answer = await plainFetch(`${buildConfig.apiBaseUrl}${path}`, {
    ...request,
    headers: { Authorization: authorization(), ...headers },
  })
  const { ok, status } = answer
  // The error has its status in the same place as errors of the shared client.
  if (!ok) throw Object.assign(new Error(`HTTP ${status}`), { response: { status } })
  return answer
}
