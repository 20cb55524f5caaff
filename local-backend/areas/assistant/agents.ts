import { type Backend, data, type Routes } from '../../backend'
import { API, sendPage } from './api'
import type { Agent } from './records'
import { promptTopicsOf } from './seeds/agents'
import { assistantOf } from './state'

const summaryOf = ({ id, name, description, icon, isDefaultChatbot }: Agent) => ({
  id,
  name,
  description,
  icon,
  isDefaultChatbot,
})

export const sourceConfigsOf = (backend: Backend, agentId: string) => [
  { sourceDefinition: { code: 'handbook' }, isEnabled: true },
  {
    sourceDefinition: { code: 'web_search' },
    isEnabled: assistantOf(backend).agents.some(({ id, hasWebSearch }) => id === agentId && hasWebSearch),
  },
]

export const agentRoutes: Routes = (app, backend) => {
  app.get(`${API}/agent/end-user/default`, (c) =>
    data(c, assistantOf(backend).agents.slice(0, 1).map(summaryOf)),
  )
  app.get(`${API}/agent/end-user`, (c) => sendPage(c, assistantOf(backend).agents, summaryOf))
  app.get(`${API}/agent/:id/basic-info`, (c) => {
    const { agents, media } = assistantOf(backend)
    const agent = agents.find(({ id }) => id === c.req.param('id'))
    return data(
      c,
      agent
        ? {
            ...summaryOf(agent),
            promptTopics: promptTopicsOf(agent, media),
            sourceConfigs: sourceConfigsOf(backend, agent.id),
          }
        : null,
    )
  })
}
