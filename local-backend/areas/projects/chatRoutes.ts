/*
 * Lists a user's conversations in a project, starts new ones there and moves existing ones into
 * it. Conversations are stored in the user's assistant home, not in the project, and only their
 * `projectId` links the two. No route here asks for special roles, so viewers can use all of them.
 */
import { data, type Routes, refuse } from '../../backend'
import { API, sendPage } from '../assistant/api'
import { spoken, summaryOf } from '../assistant/conversations'
import { conversationOf, homeOf, openConversation } from '../assistant/state'
import { inProjectOf } from './projectAccess'

/** The conversations of a project. Users see only their own. */
export const chatRoutes: Routes = (app, backend) => {
  const inProject = inProjectOf(backend)

  app.get(
    `${API}/projects/:id/conversations`,
    inProject((c, project) => {
      const own = homeOf(backend, c.get('user')).conversations
      return sendPage(c, spoken(own.filter(({ projectId }) => projectId === project.id)), summaryOf)
    }),
  )
  app.post(
    `${API}/projects/:id/conversations`,
    inProject((c, project) => {
      // The new conversation takes over the agent of the project.
      const { agentId, id: projectId } = project
      return data(c, { id: openConversation(backend, c.get('user'), { agentId, projectId }).id })
    }),
  )
  app.patch(
    `${API}/projects/:id/conversations/:conversationId`,
    inProject((c, project) => {
      const conversation = conversationOf(backend, c.get('user'), c.req.param('conversationId'))
      if (!conversation) return refuse(c, 404, 'No such conversation')
      // A conversation has one project at most, so this also takes it out of its former one.
      conversation.projectId = project.id
      return data(c, summaryOf(conversation))
    }),
  )
}
