import { bodyOf, data, type Routes, refuse } from '../../backend'
import { sourceConfigsOf } from './agents'
import { API, pageOf, sendPage } from './api'
import type { Attachment, Conversation } from './records'
import { assistantOf, conversationOf, homeOf, openConversation } from './state'

const time = (milliseconds: number) => new Date(milliseconds).toISOString()

export const summaryOf = ({ id, name, updatedAt }: Conversation) => ({
  id,
  name,
  updatedAt: time(updatedAt),
})

/** The conversations that have messages, latest first. */
export const spoken = (conversations: Conversation[]) =>
  conversations.filter(({ messages }) => messages.length).sort((a, b) => b.updatedAt - a.updatedAt)

export const conversationRoutes: Routes = (app, backend) => {
  app.get(`${API}/conversations`, (c) =>
    sendPage(c, spoken(homeOf(backend, c.get('user')).conversations), ({ id, name, updatedAt }) => ({
      id,
      name,
      createdAt: time(updatedAt),
    })),
  )
  app.get(`${API}/conversations/pinned`, (c) => {
    const pinned = homeOf(backend, c.get('user')).conversations.filter(({ isPinned }) => isPinned)
    return sendPage(c, pinned, summaryOf)
  })
  app.post(`${API}/conversations/init`, async (c) => {
    const { agentId } = await bodyOf<{ agentId: string }>(c)
    return data(c, { id: openConversation(backend, c.get('user'), { agentId }).id })
  })

  app.get(`${API}/conversations/:id`, (c) => {
    const conversation = conversationOf(backend, c.get('user'), c.req.param('id'))
    if (!conversation) return refuse(c, 404, 'No such conversation')
    const { messages, projectId = null, agentId } = conversation
    return data(c, {
      ...pageOf(c, [...messages].reverse(), (message) => message),
      conversation: { projectId, agent: { sourceConfigs: sourceConfigsOf(backend, agentId) } },
    })
  })
  app.patch(`${API}/conversations/:id`, async (c) => {
    const conversation = conversationOf(backend, c.get('user'), c.req.param('id'))
    const { name = '' } = await bodyOf<{ name: string }>(c)
    if (!conversation) return refuse(c, 404, 'No such conversation')
    if (!name.trim()) return refuse(c, 400, 'A conversation needs a name')
    conversation.name = name.trim()
    return data(c, summaryOf(conversation))
  })
  app.delete(`${API}/conversations/:id`, (c) => {
    const home = homeOf(backend, c.get('user'))
    const id = c.req.param('id')
    if (!home.conversations.some((each) => each.id === id)) return refuse(c, 404, 'No such conversation')
    home.conversations = home.conversations.filter((each) => each.id !== id)
    return data(c, { id })
  })
  for (const method of ['POST', 'DELETE'] as const) {
    app.on(method, `${API}/conversations/:id/pin`, (c) => {
      const conversation = conversationOf(backend, c.get('user'), c.req.param('id'))
      if (!conversation) return refuse(c, 404, 'No such conversation')
      conversation.isPinned = method === 'POST'
      return data(c, summaryOf(conversation))
    })
  }

  app.get(`${API}/conversations/:id/attachments`, (c) => {
    const conversation = conversationOf(backend, c.get('user'), c.req.param('id'))
    if (!conversation) return refuse(c, 404, 'No such conversation')
    const { attachments } = assistantOf(backend)
    const sent = conversation.messages
      .flatMap((message) => message.attachments)
      .flatMap(({ attachment }) => attachments.get(attachment.id) ?? [])
      .reverse()
    return sendPage(c, sent, ({ id, name, mimeType, size, sentAt }: Attachment) => ({
      id,
      originalFileName: encodeURIComponent(name),
      mimeType,
      sizeBytes: size,
      sentAt,
    }))
  })
}
