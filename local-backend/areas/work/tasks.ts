import type { ServerPerson } from '../../seed/people'

/** The services that own tasks: id and name, by their code in the API. */
export const SERVICES = {
  HR: [11, 'Human Resources'],
  IT: [12, 'IT Assets'],
  ERP: [13, 'Purchasing'],
  EForm: [14, 'eForm'],
  ESign: [15, 'eSign'],
  DIdiz: [16, 'dIdiz'],
  ESP: [17, 'Support Centre'],
  ESP_Arppoval: [18, 'Support Approval'],
  SR: [19, 'Service Requests'],
  FaceID: [20, 'Face Recognition'],
  AF: [21, 'Parcels'],
  EXPENSE: [22, 'Expenses'],
} as const
export type Service = keyof typeof SERVICES

export const STATUSES = {
  open: 'Open',
  inprogress: 'In progress',
  processing: 'Processing',
  draft: 'Draft',
  complete: 'Completed',
  close: 'Closed',
  reject: 'Rejected',
  cancel: 'Canceled',
  cancelled: 'Canceled',
  failed: 'Failed',
  expired: 'Expired',
  hold: 'On hold',
  delivered: 'Delivered',
  awaitingPickup: 'Awaiting pickup',
  pickedUp: 'Picked up',
} as const
export type Status = keyof typeof STATUSES

/** The last action on a closed request, by its status. */
export const ENDS: Partial<Record<Status, [string, string]>> = {
  complete: ['approval', 'Approved'],
  close: ['close', 'Closed'],
  delivered: ['delivery', 'Delivered'],
  pickedUp: ['pick_up', 'Picked up'],
  reject: ['reject', 'Rejected'],
  cancel: ['cancel', 'Canceled'],
  cancelled: ['cancel', 'Canceled'],
  failed: ['fail', 'Failed'],
  expired: ['expire', 'Expired'],
}

/** The statuses that still need an action. */
const OPEN: Status[] = ['open', 'inprogress', 'processing', 'draft', 'awaitingPickup']

export type HistoryEntry = { actor: ServerPerson; action: string; name: string; time: number; note: string }

/** A request of its creator, and at the same time a task of its assignee. */
export type Task = {
  id: number
  service: Service
  /** Code and name. */
  type: [string, string]
  title: string
  description: string
  time: number
  creator: ServerPerson
  assignee?: ServerPerson
  status: Status
  /** The last action, once the task is closed. */
  action?: [string, string]
  /** Undefined if the sending system provides no details. */
  metas?: Record<string, unknown>
  history: HistoryEntry[]
}

export const isOpen = ({ status }: Task) => OPEN.includes(status)

/** These actions do not count as handling a task. */
const TALK = ['submit', 'comment', 'create', 'open']
export const hasHandled = ({ creator, history }: Task, person: ServerPerson) =>
  creator !== person && history.some(({ actor, action }) => actor === person && !TALK.includes(action))

const iso = (time: number) => new Date(time).toISOString()
const textOf = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value))
const inDays = (count: unknown, locale: string) =>
  Number(count).toLocaleString(locale, { style: 'unit', unit: 'day', unitDisplay: 'long' })

/** A task as list and detail responses contain it. `locale` is the reader's. */
export function taskJson(task: Task, locale = 'en') {
  const { id, service, creator, assignee, history, action } = task
  const [serviceId, serviceName] = SERVICES[service]
  return {
    ID: id,
    TaskID: id,
    CreateDate: iso(task.time),
    ActionDate: action ? iso(history[history.length - 1].time) : null,
    Title: task.title,
    Description: task.description,
    Creator: creator.domain,
    CreatorAvatar: creator.avatar,
    CreatorFullName: creator.displayName,
    AssignTo: assignee?.domain ?? '',
    AssignToAvatar: assignee?.avatar ?? null,
    AssignToFullName: assignee?.displayName ?? '',
    IsActive: isOpen(task) ? 1 : 0,
    TaskServices: { ID: serviceId, DisplayName: serviceName, Name: service },
    TaskType: { Name: task.type[0], DisplayName: task.type[1] },
    TaskStatus: { Name: task.status, DisplayName: STATUSES[task.status] },
    ...(action && { TaskAction: { Name: action[0], DisplayName: action[1] } }),
    TaskHistories: history.map((entry, i) => ({
      ID: id * 100 + i,
      Actor: entry.actor.domain,
      ActorAvatar: entry.actor.avatar,
      ActorFullName: entry.actor.displayName,
      ActionDate: iso(entry.time),
      TaskAction: { Name: entry.action, DisplayName: entry.name },
      Note: entry.note,
    })),
    ...(task.metas && {
      TaskMetas: Object.entries(task.metas)
        // Once a task is closed, it is no longer due.
        .filter(([Key]) => Key !== 'ExpiredTime' || isOpen(task))
        .map(([Key, value], i) => ({
          ID: id * 100 + i,
          TaskID: id,
          Key,
          Value: Key === 'Summary' ? inDays(value, locale) : textOf(value),
        })),
    }),
  }
}

/** For every second task, the history nests the task in a record of its own. */
export function historyJson(task: Task, locale: string) {
  const { ID, TaskID, ActionDate, TaskAction, ...rest } = taskJson(task, locale)
  if (task.id % 2) return { ID, TaskID, ActionDate, TaskAction, ...rest }
  return { ID: ID + 1_000_000, TaskID, ActionDate, TaskAction, Tasks: { ID, ...rest } }
}
