import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { personJson, type Transaction } from './transactions'

const HOUR = 3_600_000

type Done = { by: ServerPerson; at: number }

/** One entry in the activity list of a transaction. */
export type Activity = Done & {
  status: string
  content?: string
  files?: { name: string; size?: number; url?: string }[]
}

/** The progress of a transaction, which is verified first, then approved. */
type Flow = { activities: Activity[]; verified?: Done; ended?: Done & { status: string } }

const ENDS: Partial<Record<Transaction['status'], string>> = {
  completed: 'approved',
  completed_expired: 'auto_approved',
  cancel: 'rejected',
}

function seedFlow({ id, owner, pic, status, createdAt }: Transaction): Flow {
  const end = ENDS[status]
  const after = (hours: number) => Math.min(createdAt + hours * HOUR, Date.now())
  const ended = end ? { status: end, by: pic, at: after(20) } : undefined
  const activities: Activity[] = [
    { status: 'submitted', by: owner, at: createdAt },
    {
      status: 'commented',
      by: owner,
      at: after(1),
      content: 'The plan of the trip and what it came to.',
      files: [{ name: 'travel-guide.pdf', size: 48_200 }, { name: 'quarter-numbers.xlsx' }],
    },
  ]
  return {
    activities: ended ? [...activities, ended] : activities,
    // Every second open transaction is not verified yet.
    verified: ended || id % 2 > 0 ? { by: owner, at: after(1) } : undefined,
    ended,
  }
}

const written = kept(() => new Map<number, Flow>())

/** The progress of a transaction, oldest activity first, created on first access. Later changes are kept. */
export function flowOf(backend: Backend, transaction: Transaction): Flow {
  const all = written(backend)
  const flow = all.get(transaction.id) ?? seedFlow(transaction)
  all.set(transaction.id, flow)
  return flow
}

function stepsOf({ stepId, owner, pic, createdAt }: Transaction, { verified, ended }: Flow) {
  const waiting = { by: pic, at: null }
  const steps: { name: string; status: string; by: ServerPerson; at: number | null }[] = [
    { name: 'Create', status: 'created', by: owner, at: createdAt },
    verified
      ? { name: 'Verify', status: 'verified', ...verified }
      : { name: 'Verify', status: 'verifying', ...waiting, ...ended },
    { name: 'Approve', status: 'waiting_approving', ...waiting, ...ended },
  ]
  return steps.map(({ name, status, by, at }, i) => ({
    stepID: stepId - 2 + i,
    name,
    status,
    assignUser: personJson(by),
    assignUserDomain: by.domain,
    completedAt: at && new Date(at).toISOString(),
  }))
}

/** The steps of a transaction and its activities, latest first. */
export function historyOf(backend: Backend, transaction: Transaction) {
  const flow = flowOf(backend, transaction)
  const activity = flow.activities.map(({ status, by, at, content, files }, i) => ({
    id: transaction.id * 100 + i,
    stepInstanceID: transaction.stepId,
    status,
    content: content ?? null,
    descr: null,
    createdAt: new Date(at).toISOString(),
    createdBy: by.domain,
    createdByUser: personJson(by),
    attachments: files?.map((file) => ({
      url: `${backend.mediaOrigin}/media/documents/${file.name}`,
      ...file,
    })),
  }))
  return { steps: stepsOf(transaction, flow), activity: activity.reverse() }
}
