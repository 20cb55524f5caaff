import type { TextKey } from '@/i18n/textKeys'
import type { McpConnection } from '../model/records'

export type ConnectorGroup = {
  id: string
  displayName: TextKey
  statuses: McpConnection['status'][]
}

/** In the order in which they are shown. */
export const CONNECTOR_GROUPS: ConnectorGroup[] = [
  { id: 'connected', displayName: 'copilot.connected', statuses: ['CONNECTED'] },
  { id: 'not_connected', displayName: 'copilot.not_connected', statuses: ['NOT_CONNECTED'] },
  { id: 'error', displayName: 'copilot.connection_error', statuses: ['ERROR', 'EXPIRED'] },
]

export const membersOf = ({ statuses }: ConnectorGroup, connections: readonly McpConnection[]) =>
  connections.filter(({ status }) => statuses.includes(status))

/** Tells whether `icon` is the address of a picture. A single word is not. */
export const isPictureAddress = (icon = '') => /^(http|\/)|\./.test(icon)
