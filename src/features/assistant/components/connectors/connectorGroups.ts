import type { TextKey } from '@/i18n/textKeys'
import type { McpConnection } from '../../model/records'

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

const COLORS = ['#0052CC', '#0078D4', '#36B37E', '#FF5630', '#6554C0', '#00B8D9', '#FF8B00', '#17394D']

/** The same for each connector at every opening. */
export function getAvatarColor({ code, name }: Pick<McpConnection, 'code' | 'name'>) {
  const text = code || name
  let hash = 0
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) >>> 0
  return COLORS[hash % COLORS.length]
}

/** A bare word names no picture. */
export const isPictureAddress = (icon = '') => /^(http|\/)|\./.test(icon)
