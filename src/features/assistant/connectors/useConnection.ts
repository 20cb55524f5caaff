import { sleep } from '@/foundation/helpers/sleep'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { useStores } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { McpConnection } from '../model/records'

/** The minimum duration of the spinner, because one that only flashes looks like an error. */
const MIN_MS = 500

async function withMinDuration<Result>(work: Promise<Result>) {
  const [result] = await Promise.all([work, sleep(MIN_MS)])
  return result
}

export type RequireOAuth = (url: string, connectionName: string) => void

/** The actions for one connector. Each shows a message with its result. */
export function useConnection({ code, name, isEnabled }: McpConnection, onRequireOAuth: RequireOAuth) {
  const { aiChatbotStore: store } = useStores()

  const [connect, isConnecting] = useOneCall(async () => {
    const result = await withMinDuration(store.connectMcpConnection(code))
    if (result.status === 'authRequired') return onRequireOAuth(result.authorizationUrl, name)
    const isDone = result.status === 'connected'
    showSnackBar({ txMessage: isDone ? 'copilot.connect_success' : 'copilot.connect_failed' })
  })
  const [disconnect, isDisconnecting] = useOneCall(async () => {
    const isDone = await withMinDuration(store.disconnectMcpConnection(code))
    showSnackBar({ txMessage: isDone ? 'copilot.disconnect_success' : 'copilot.disconnect_failed' })
  })
  const [toggle] = useOneCall(async () => {
    const isDone = await store.setMcpConnectionEnabled(code, !isEnabled)
    const change = isEnabled ? 'disable' : 'enable'
    showSnackBar({ txMessage: `copilot.${change}_connection_${isDone ? 'success' : 'failed'}` })
  })
  return { connect, isConnecting, disconnect, isDisconnecting, toggle }
}
