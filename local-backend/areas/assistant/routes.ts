import type { Routes } from '../../backend'
import { agentRoutes } from './agents'
import { attachmentRoutes } from './attachments'
import { connectorRoutes } from './connectors'
import { conversationRoutes } from './conversations'
import { messageRoutes } from './messages'

const parts = [agentRoutes, connectorRoutes, conversationRoutes, messageRoutes, attachmentRoutes]

export const assistantRoutes: Routes = (app, backend) => {
  for (const routes of parts) routes(app, backend)
}
