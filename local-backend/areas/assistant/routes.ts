import type { Routes } from '../../backend'
import { agentRoutes } from './agents'
import { attachmentRoutes } from './attachments'
import { connectorRoutes } from './connectors'
import { conversationRoutes } from './conversations'
import { messageRoutes } from './messages'
import { projectContentRoutes } from './projectContent'
import { projectRoutes } from './projects'

const parts = [
  agentRoutes,
  connectorRoutes,
  conversationRoutes,
  messageRoutes,
  attachmentRoutes,
  projectRoutes,
  projectContentRoutes,
]

export const assistantRoutes: Routes = (app, backend) => {
  for (const routes of parts) routes(app, backend)
}
