import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import type { Cycle } from './cycles'
import { seedTransactions } from './seedTransactions'
import { type Service, serviceJson } from './services'

/** As the back end writes them: the app reads "cancel" as "canceled". */
export type Status = 'in_progress' | 'completed' | 'completed_expired' | 'cancel'
export type Action = 'approve' | 'reject' | 'delegate'

/** What one person has spent on one service in one cycle. */
export type Transaction = {
  id: number
  owner: ServerPerson
  /** Whoever it waits for, or waited for last. */
  pic: ServerPerson
  service: Service
  cycle: Cycle
  status: Status
  cardType: string | null
  quota: number
  /** The sum of its bills. */
  used: number
  billCount: number
  expiresAt: number | null
  createdAt: number
  /** The step of the workflow that waits for the `pic`. */
  stepId: number
  /** They keep seeing it after they have handed it on. */
  handledBy: ServerPerson[]
}

/** All expenses, the latest cycle first. Tasks and notifications speak of these. */
export const transactionsOf = kept(seedTransactions)

export const transactionOf = (backend: Backend, id: unknown) =>
  transactionsOf(backend).find((transaction) => transaction.id === Number(id))

/** One's own, those of the people one leads, and what one has to decide or has decided. */
export const maySee = ({ owner, pic, handledBy }: Transaction, person: ServerPerson) =>
  [owner, pic, ...handledBy].includes(person) ||
  [owner.teamLead, owner.lineManagerDomain].includes(person.domain)

export const waitsFor = ({ status, pic }: Transaction, person: ServerPerson) =>
  status === 'in_progress' && pic === person

const ACTIONS: Action[] = ['approve', 'reject', 'delegate']

export const personJson = (person: ServerPerson) => ({
  userId: person.userId,
  domain: person.domain,
  displayName: person.displayName,
  department: person.department,
  title: person.title,
  avatar: person.avatar,
})

/** A transaction as lists and details send it to one person. */
export function transactionJson(transaction: Transaction, reader: ServerPerson, { mediaOrigin }: Backend) {
  const { id, owner, pic, service, cycle, status, cardType, expiresAt } = transaction
  const media = (path: string) => `${mediaOrigin}/media/${path}`
  return {
    id,
    domain: owner.domain,
    status,
    assetType: cardType ? { name: cardType } : null,
    totalQuotaPackageAmout: transaction.quota,
    totalUseAmount: transaction.used,
    userOwner: personJson(owner),
    pic: personJson(pic),
    expenseCycle: cycle,
    serviceType: { ...serviceJson(service, media), parent: serviceJson(service.parent, media) },
    expiredTime: expiresAt && new Date(expiresAt).toISOString(),
    createdAt: new Date(transaction.createdAt).toISOString(),
    flow_actions: {
      currentStepID: transaction.stepId,
      actions: waitsFor(transaction, reader) ? ACTIONS : [],
    },
  }
}
