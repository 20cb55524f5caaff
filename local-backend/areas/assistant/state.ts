import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import type { Share, StoredArtifact } from '../artifacts/records'
import { seedArtifacts } from '../artifacts/seedArtifacts'
import { cycleOf, middleOf } from '../expense/cycles'
import { transactionsOf } from '../expense/transactions'
import type { Project } from '../projects/records'
import { projectTalks, seedProjects } from '../projects/seedProjects'
import { takenSince } from '../request-forms/calendar'
import { LEAVE_TYPES, leaveTypeJson } from '../request-forms/leaveTypes'
import type { Attachment, Conversation } from './records'
import { seedAgents } from './seeds/agents'
import { type Connector, seedConnectors } from './seeds/connectors'
import { seedConversations } from './seeds/personal'

/** The assistant's data for one user. */
export interface Home {
  conversations: Conversation[]
  artifacts: StoredArtifact[]
  connectors: Connector[]
  /** Ids, the latest pin first. */
  pinnedProjects: string[]
}

/** An answer that is being streamed. */
export interface Run {
  stop(): void
}

export const assistantOf = kept((_, { mediaOrigin }) => {
  const media = (path: string) => `${mediaOrigin}/media/${path}`
  return {
    media,
    agents: seedAgents(media),
    attachments: new Map<string, Attachment>(),
    homes: new Map<string, Home>(),
    /** Share links to files that the assistant has written. */
    shares: new Map<string, Share>(),
    /** The projects of all users, because users can share them. */
    projects: new Map<string, Project>(),
    /** The answers that are being streamed, by the id of the question. */
    runs: new Map<string, Run>(),
  }
})

/** The days of annual leave that a person has left, as in the form for leave requests. */
export function leaveLeftOf(backend: Backend, person: ServerPerson) {
  const annual = LEAVE_TYPES.find(({ code }) => code === 'P')!
  return leaveTypeJson(annual, takenSince(backend, person, annual.code)).remaining_leaves
}

/** What a person has spent in each of the last six months, without canceled expenses. */
export function expensesOf(backend: Backend, person: ServerPerson) {
  const own = transactionsOf(backend).filter(({ owner, status }) => owner === person && status !== 'cancel')
  const thisMonth = cycleOf(Date.now()).id
  return [5, 4, 3, 2, 1, 0].map((ago) => {
    const id = thisMonth - ago
    const total = own.filter(({ cycle }) => cycle.id === id).reduce((sum, { used }) => sum + used, 0)
    return { month: middleOf({ id }), total }
  })
}

/** The user's data, created on first access. */
export function homeOf(backend: Backend, person: ServerPerson): Home {
  const { homes, media, attachments, agents, projects, shares } = assistantOf(backend)
  const { state } = backend
  const held = homes.get(person.userId)
  if (held) return held
  const conversations = seedConversations(person, agents[0]?.id ?? '', {
    state,
    media,
    attachments,
    leaveLeft: leaveLeftOf(backend, person),
  })
  const ownProjects = seedProjects(person, state)
  // Every fourth conversation belongs to a project.
  conversations.forEach((conversation, index) => {
    if (index % 4 === 2) conversation.projectId = ownProjects[Math.floor(index / 4) % 7]?.id
  })
  const home: Home = {
    conversations,
    artifacts: seedArtifacts(person, conversations, { state, media, shares }),
    connectors: seedConnectors(media),
    pinnedProjects: [1, 3].flatMap((index) => ownProjects[index]?.id ?? []),
  }
  const [busiest] = ownProjects
  if (busiest) conversations.push(...projectTalks(busiest.id, conversations, state))
  homes.set(person.userId, home)
  for (const project of ownProjects) projects.set(project.id, project)
  return home
}

export const conversationOf = (backend: Backend, person: ServerPerson, id: string | undefined) =>
  homeOf(backend, person).conversations.find((each) => each.id === id)

export function openConversation(
  backend: Backend,
  person: ServerPerson,
  { agentId = '', projectId, name = '' }: { agentId?: string; projectId?: string; name?: string },
): Conversation {
  const conversation: Conversation = {
    id: backend.state.newId('conversation'),
    name,
    updatedAt: Date.now(),
    agentId: agentId || (assistantOf(backend).agents[0]?.id ?? ''),
    projectId,
    isPinned: false,
    messages: [],
    files: new Map(),
  }
  homeOf(backend, person).conversations.unshift(conversation)
  return conversation
}
