import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { personJson, type Transaction } from './transactions'

const HOUR = 3_600_000

/** One thing that somebody has done to a transaction. */
export type Activity = {
  status: string
  by: ServerPerson
  at: number
  content?: string
  files?: { name: string; size?: number }[]
}

const ENDS: Partial<Record<Transaction['status'], [step: string, activity: string]>> = {
  completed: ['approved', 'approved'],
  completed_expired: ['auto_approved', 'auto_approved'],
  cancel: ['rejected', 'rejected'],
}

/** A third of the open ones have not been verified yet. */
const isVerified = ({ status, id }: Transaction) => status !== 'in_progress' || id % 3 > 0

function seedActivities(transaction: Transaction): Activity[] {
  const { owner, pic, status, createdAt } = transaction
  const [, end] = ENDS[status] ?? []
  const happened: (Activity | false)[] = [
    { status: 'submitted', by: owner, at: createdAt },
    {
      status: 'commented',
      by: owner,
      at: createdAt + HOUR,
      content: 'The plan of the trip and what it came to.',
      files: [{ name: 'travel-guide.pdf', size: 48_200 }, { name: 'quarter-numbers.xlsx' }],
    },
    end !== undefined && { status: end, by: pic, at: createdAt + 20 * HOUR },
  ]
  return happened.filter((activity) => activity !== false)
}

const written = kept(() => new Map<number, Activity[]>())

/** What has happened to a transaction, the first thing first. What is added stays. */
export function activitiesOf(backend: Backend, transaction: Transaction): Activity[] {
  const all = written(backend)
  const activities = all.get(transaction.id) ?? seedActivities(transaction)
  all.set(transaction.id, activities)
  return activities
}

function stepsOf(transaction: Transaction) {
  const { stepId, owner, pic, status, createdAt } = transaction
  const [end] = ENDS[status] ?? []
  const steps: [name: string, status: string, by: ServerPerson, doneAt: number | null][] = [
    ['Create', 'created', owner, createdAt],
    isVerified(transaction)
      ? ['Verify', 'verified', owner, createdAt + HOUR]
      : ['Verify', 'verifying', pic, null],
    ['Approve', end ?? 'waiting_approving', pic, end ? createdAt + 20 * HOUR : null],
  ]
  return steps.map(([name, status, by, doneAt], i) => ({
    stepID: stepId - 2 + i,
    name,
    status,
    assignUser: personJson(by),
    assignUserDomain: by.domain,
    completedAt: doneAt && new Date(doneAt).toISOString(),
  }))
}

/** The steps of a transaction and what has happened in them, the latest first. */
export const historyOf = (backend: Backend, transaction: Transaction) => ({
  steps: stepsOf(transaction),
  activity: activitiesOf(backend, transaction)
    .map(({ status, by, at, content, files }, i) => ({
      id: transaction.id * 100 + i,
      stepInstanceID: transaction.stepId,
      status,
      content: content ?? null,
      descr: null,
      createdAt: new Date(at).toISOString(),
      createdBy: by.domain,
      createdByUser: personJson(by),
      attachments: files?.map((file) => ({
        ...file,
        url: `${backend.mediaOrigin}/media/documents/${file.name}`,
      })),
    }))
    .reverse(),
})
