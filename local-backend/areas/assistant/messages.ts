import { type Backend, bodyOf, data, type Routes, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { createRandom } from '../../seed/random'
import { artifactOf } from '../artifacts/artifactOf'
import { projectFor } from '../projects/projectAccess'
import { answerTo } from './answers/answerTo'
import { colleagueIn } from './answers/colleagues'
import type { Context } from './answers/context'
import { answerToDecisions } from './answers/decisions'
import { storedForm } from './answers/stored'
import { tell } from './answers/tell'
import { API } from './api'
import { eventStream } from './eventStream'
import { exportAnswer, FORMATS } from './exports'
import type { Conversation, Decision, Step, StoredMessage } from './records'
import { assistantOf, conversationOf, expensesOf, homeOf, leaveLeftOf, openConversation } from './state'
import { languageOf } from './texts/language'

interface Ask {
  question: string
  conversationId: string
  projectId: string
  agentId: string
  attachmentIds: string[]
}

const MENTION = /<mention>[^<]+<\/mention>\s*/g
const titleOf = (question: string) => {
  const text = question.replace(MENTION, '').trim()
  return text.length > 48 ? `${text.slice(0, 47).trim()}…` : text
}

/** Ignores a colleague's name, which says nothing about the language of the question. */
function languageAsked(question: string, people: ServerPerson[]) {
  const someone = colleagueIn(question, people)
  const names = someone ? [someone.displayName, someone.fullName] : []
  return languageOf(names.reduce((text, name) => text.replace(name, ''), question.replace(MENTION, '')))
}

const contextOf = (backend: Backend, person: ServerPerson, question: string): Context => ({
  lang: languageAsked(question, backend.state.people),
  person,
  people: backend.state.people,
  leaveLeft: leaveLeftOf(backend, person),
  expenses: expensesOf(backend, person),
  media: assistantOf(backend).media,
  random: createRandom(Date.now()),
})

/** Demos stream at reading speed. Tests can change the pace (`POST /control/settings`). */
const paceOf = ({ control }: Backend) => Number(control.remoteSettings.assistant_pace ?? 1)

/** Stores an answer's files in the conversation, and its artifacts in the user's list. */
function keepWork(conversation: Conversation, steps: Step[], backend: Backend, person: ServerPerson) {
  const home = homeOf(backend, person)
  for (const step of steps) {
    const now = new Date().toISOString()
    home.artifacts.unshift(...artifactOf(step, backend.state.newId('artifact'), conversation.id, now))
    if (step.do !== 'file') continue
    const versions = conversation.files.get(step.path) ?? []
    const id = backend.state.newId('version')
    versions.push({ id, version: versions.length + 1, createdAt: now, content: step.content })
    conversation.files.set(step.path, versions)
  }
}

const openRequest = (message: StoredMessage | undefined) => {
  const final = message?.metadata?.groups?.at(-1)?.final
  return final?.type === 'approval_request' && !final.decisions.length ? final : undefined
}

export const messageRoutes: Routes = (app, backend) => {
  const newMessage = (sender: StoredMessage['sender'], message: string): StoredMessage => ({
    id: backend.state.newId('message'),
    sender,
    message,
    createdAt: new Date().toISOString(),
    attachments: [],
  })

  /** Streams the steps and resolves with what was sent, even after a disconnect or if the user stops it. */
  async function run(questionId: string, steps: Step[], context: Context, send: (event: object) => void) {
    const { runs } = assistantOf(backend)
    let isStopped = false
    runs.set(questionId, {
      stop() {
        isStopped = true
      },
    })
    const { random } = context
    const told = await tell(steps, { send, random, pace: paceOf(backend), isStopped: () => isStopped })
    runs.delete(questionId)
    return told
  }

  app.post(`${API}/messages/v2/ask`, async (c) => {
    const person = c.get('user')
    const { question = '', conversationId, projectId, agentId, attachmentIds = [] } = await bodyOf<Ask>(c)
    const held = conversationOf(backend, person, conversationId)
    if (conversationId && !held) return refuse(c, 404, 'No such conversation')
    const project = held ? held.projectId : projectId
    if (project && !projectFor(backend, person, project)) return refuse(c, 403, 'You are not in this project')
    if (!question.trim() && !attachmentIds.length) return refuse(c, 400, 'Nothing was asked')
    const conversation = held ?? openConversation(backend, person, { agentId, projectId })

    const asked = newMessage('user', question)
    const { attachments } = assistantOf(backend)
    asked.attachments = attachmentIds.flatMap((id) => {
      const file = attachments.get(id)
      if (!file) return []
      file.sentAt = asked.createdAt
      const { name, size: sizeBytes, mimeType } = file
      return [{ attachment: { id, originalFileName: encodeURIComponent(name), sizeBytes, mimeType } }]
    })
    const isFirst = conversation.messages.length === 0
    if (isFirst)
      conversation.name = titleOf(question) || (attachments.get(attachmentIds[0] ?? '')?.name ?? '')
    conversation.messages.push(asked)
    conversation.updatedAt = Date.now()

    return eventStream(async (send) => {
      send({ type: 'user_message', id: asked.id })
      if (isFirst) send({ type: 'conversation', id: conversation.id, name: conversation.name })
      const context = contextOf(backend, person, question)
      const told = await run(asked.id, answerTo(question.replace(MENTION, ''), context), context, send)
      const answer = Object.assign(newMessage('assistant', ''), storedForm(told))
      // The user may have sent the next question before this answer was complete.
      conversation.messages.splice(conversation.messages.indexOf(asked) + 1, 0, answer)
      conversation.updatedAt = Date.now()
      keepWork(conversation, told, backend, person)
      if (!openRequest(answer)) send({ messageId: answer.id })
    })
  })

  app.post(`${API}/messages/v2/approve`, async (c) => {
    const person = c.get('user')
    const { conversationId, decisions = [] } = await bodyOf<{
      conversationId: string
      decisions: Decision[]
    }>(c)
    const conversation = conversationOf(backend, person, conversationId)
    const answer = conversation?.messages.at(-1)
    const asked = openRequest(answer)
    if (!conversation || !answer || !asked) return refuse(c, 409, 'Nothing waits for a decision')
    if (!decisions.length) return refuse(c, 400, 'No decision')
    asked.decisions = decisions

    const question = conversation.messages.at(-2)
    const context = contextOf(backend, person, question?.message ?? '')
    return eventStream(async (send) => {
      const steps = answerToDecisions(asked.request, decisions, context)
      const told = await run(question?.id ?? answer.id, steps, context, send)
      const { message, metadata } = storedForm(told)
      answer.message += message
      answer.metadata?.groups?.push(...(metadata.groups ?? []))
      conversation.updatedAt = Date.now()
      keepWork(conversation, told, backend, person)
      if (!openRequest(answer)) send({ messageId: answer.id })
    })
  })

  app.post(`${API}/messages/:id/pause`, (c) => {
    assistantOf(backend).runs.get(c.req.param('id'))?.stop()
    return data(c, { paused: true })
  })

  const answerOf = (person: ServerPerson, id: string | undefined) =>
    homeOf(backend, person)
      .conversations.flatMap(({ messages }) => messages)
      .find((message) => message.id === id && message.sender === 'assistant')

  app.get(`${API}/exports/formats`, (c) => data(c, { formats: FORMATS }))
  app.post(`${API}/messages/:id/exports`, async (c) => {
    const answer = answerOf(c.get('user'), c.req.param('id'))
    const { format = '' } = await bodyOf<{ format: string }>(c)
    const file = answer && exportAnswer(answer.message, format)
    return file ? c.body(file.bytes, 200, { 'content-type': file.type }) : refuse(c, 404, 'No such export')
  })

  app.post('/ai-chatbot/api/feedback', async (c) => {
    const { id, rating, feedback } = await bodyOf<{ id: string; rating: string; feedback: string }>(c)
    const answer = answerOf(c.get('user'), id)
    if (!answer || !rating) return refuse(c, 404, 'No such answer')
    answer.feedback = { rating, feedback }
    return data(c, answer.feedback)
  })
}
