import { buildConfig } from '@/foundation/config/buildConfig'
import { apiClient } from '@/foundation/http/apiClient'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { type AiChatbotStore, createAiChatbotStore } from '../AiChatbotStore'

const serverUrl = () => (apiClient as unknown as { defaults: { baseURL: string } }).defaults.baseURL

/** Runs a local back end that answers without delay. `start` signs a user in and creates a new store. */
export function withAssistant() {
  const backend = withLocalBackend()
  const realFetch = globalThis.fetch

  beforeAll(() => {
    // Streams and plain requests use the base URL of the build, not that of the client.
    globalThis.fetch = (address, options) =>
      realFetch(String(address).replace(buildConfig.apiBaseUrl ?? '', serverUrl()), options)
  })
  afterAll(() => {
    globalThis.fetch = realFetch
  })
  beforeEach(() => setPace(0))

  /** 0 answers at once, 1 at the pace of the demo. */
  const setPace = async (pace: number) => {
    await realFetch(`${serverUrl()}/control/settings`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ remoteSettings: { assistant_pace: String(pace) } }),
    })
  }
  const start = async (domain = 'linh.nguyen'): Promise<AiChatbotStore> => {
    await backend.signIn(domain)
    return createAiChatbotStore().create()
  }
  const api = (path: string) => (path.startsWith('/') ? path : `/ai-chatbot/v2/api/${path}`)
  /** Makes the next matching request fail or respond late. */
  const fail = (path: string, fault: Partial<Parameters<typeof backend.fail>[0]> = { kind: 500 }) =>
    backend.fail({ path: api(path), times: 1, ...fault })
  const asked = async (path: string) => (await backend.requests(api(path))).map(({ method }) => method)
  return { start, fail, asked, setPace }
}

/** Waits until `holds` returns true. The timeout of the test ends a wait in vain. */
export async function until(holds: () => unknown) {
  while (!holds()) await new Promise((resolve) => setTimeout(resolve, 5))
}
