import type { Backend } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { tellOfRequest } from '../home-notifications/inboxes'
import { tasksOf } from './seed'
import { ENDS, isOpen, type Service, type Status, type Task } from './tasks'

type Request = {
  creator: ServerPerson
  service: Service
  /** Code and name. */
  type: [string, string]
  title: string
  description?: string
  /** The details on the task's screen. `RequestID` is the task's id by default. */
  metas?: Record<string, unknown>
  /** The person who decides. Default: the creator's line manager. */
  waitsFor?: ServerPerson
  attachments?: { name: string; url: string }[]
  /** Saves the request as a draft, without an assignee. */
  isDraft?: boolean
  /** Default: now. */
  time?: number
}

type Decision = {
  task: Task
  outcome: 'approved' | 'rejected' | 'cancelled'
  by: ServerPerson
  note: string
}
type Listener = (decision: Decision) => void

const OUTCOMES: Partial<Record<Status, Decision['outcome']>> = {
  complete: 'approved',
  pickedUp: 'approved',
  reject: 'rejected',
  cancel: 'cancelled',
  cancelled: 'cancelled',
}

const listeners = new WeakMap<Backend, { service: Service; tell: Listener }[]>()

/** Calls `tell` for each decision on a request of `service`. Use it where the area adds its routes. */
export function whenDecided(backend: Backend, service: Service, tell: Listener) {
  listeners.set(backend, [...(listeners.get(backend) ?? []), { service, tell }])
}

/** Files a request. It appears among the creator's requests and the assignee's tasks. */
export function fileRequest(backend: Backend, request: Request): Task {
  const {
    creator,
    service,
    type,
    title,
    description = '',
    metas,
    attachments,
    isDraft,
    time = Date.now(),
  } = request
  const tasks = tasksOf(backend)
  const id = tasks.reduce((highest, task) => Math.max(highest, task.id), 48_000) + 1
  const manager = backend.state.byDomain.get(creator.lineManagerDomain ?? '')
  const task: Task = {
    id,
    service,
    type,
    title,
    description,
    time,
    creator,
    assignee: isDraft ? undefined : (request.waitsFor ?? manager),
    status: isDraft ? 'draft' : 'open',
    metas: { RequestID: String(id), ...(attachments?.length && { Attachments: attachments }), ...metas },
    history: isDraft ? [] : [{ actor: creator, action: 'submit', name: 'Submitted', time, note: '' }],
  }
  const older = tasks.findIndex((each) => each.time <= time)
  tasks.splice(older < 0 ? tasks.length : older, 0, task)
  // A parcel waits for the carrier, not for a decision.
  if (!request.time && service !== 'AF') tellOfRequest(backend, task)
  return task
}

/** Adds an action to the task's history. */
export function record(task: Task, actor: ServerPerson, [action, name]: [string, string], note = '') {
  task.history.push({ actor, action, name, time: Date.now(), note })
}

/** Closes a task and informs the area that filed it. */
export function end(backend: Backend, task: Task, by: ServerPerson, status: Status, note = '') {
  task.status = status
  task.action = ENDS[status]
  if (task.action) record(task, by, task.action, note)
  const outcome = OUTCOMES[status]
  if (!outcome) return
  for (const { service, tell } of listeners.get(backend) ?? [])
    if (service === task.service) tell({ task, outcome, by, note })
}

/** Cancels a request for its creator. Returns false if it has already been decided. */
export function cancelRequest(backend: Backend, task: Task, note?: string) {
  if (!isOpen(task)) return false
  end(backend, task, task.creator, 'cancel', note)
  return true
}
