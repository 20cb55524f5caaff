import { buildConfig } from '@/foundation/config/buildConfig'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { isStoredForUs } from '@/foundation/storage/ownStorage'
import { plainFetch } from '@/platform/plain-fetch'
import type { PlainRequest } from '@/platform/plain-fetch/types'

/** Nobody's token, so that the server refuses, once another tab of the browser has signed in somebody else. */
export const authorization = () => `Bearer ${isStoredForUs() ? getAuthKey('@TOKEN') : ''}`

/** Outside the shared client: no time-out, no envelope, and a refused answer signs nobody out. */
export async function fetchPlain(path: string, { headers, ...request }: PlainRequest = {}) {
  const answer = await plainFetch(`${buildConfig.apiBaseUrl}${path}`, {
    ...request,
    headers: { Authorization: authorization(), ...headers },
  })
  const { ok, status } = answer
  // With its status where the shared client has it.
  if (!ok) throw Object.assign(new Error(`HTTP ${status}`), { response: { status } })
  return answer
}
