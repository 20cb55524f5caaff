import { apiClient } from '@/foundation/http/apiClient'
import { networkBuilder } from '@/foundation/http/networkBuilder'
import { saveAuthKey } from '@/foundation/storage/appStorage'
import type { Fault, LoggedRequest } from '../../../local-backend/control'
import { createServer } from '../../../local-backend/server'

/** Starts a local back end for the tests of one file and resets it before each test. */
export function withLocalBackend() {
  let server: Awaited<ReturnType<typeof createServer>>

  const control = async (path: string, body?: object) => {
    const answer = await fetch(`${server.url}/control/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    })
    return answer.json()
  }

  beforeAll(async () => {
    server = await createServer({ quiet: true })
    for (const client of [networkBuilder, apiClient]) {
      Object.assign((client as typeof networkBuilder).defaults, { baseURL: server.url })
    }
  })
  beforeEach(() => control('reset', {}))
  afterAll(() => server.close())

  return {
    signIn: async (domain: string): Promise<string> => {
      const { tokenId, userId } = await control('sign-in', { domain })
      saveAuthKey('@TOKEN', tokenId)
      return userId
    },
    fail: (fault: Fault) => control('fault', fault),
    requests: (path: string): Promise<LoggedRequest[]> => control(`requests?path=${path}`),
  }
}
