import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import type { Cycle } from './cycles'
import { seedTransactions } from './seedTransactions'
import { type Service, serviceJson } from './services'

/** The values of the API. The app converts "cancel" to "canceled". */
export type Status = 'in_progress' | 'completed' | 'completed_expired' | 'cancel'
export type Action = 'approve' | 'reject' | 'delegate'

/** The expenses of one person for one service in one cycle. */
export type Transaction = {
  id: number
  owner: ServerPerson
  /** The person who has to decide, or who decided last. */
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
  /** The people who decided earlier. They can still see the transaction. */
  handledBy: ServerPerson[]
  /** Who pays how much, once an approver has agreed to it. */
  approvedBudgets?: object[]
}

/** All transactions, latest cycle first. Tasks and notifications refer to them. */
export const transactionsOf = kept(seedTransactions)

export const transactionOf = (backend: Backend, id: unknown) =>
  transactionsOf(backend).find((transaction) => transaction.id === Number(id))

/**
 * A person may see their own transactions, those of their team, and those on which they have to decide or
 * have decided.
 */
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

/** The API always returns a person, but once a transaction is decided, it waits for nobody. */
const NOBODY = { userId: null, domain: '', displayName: '', department: null, title: null, avatar: null }

/** A transaction as the API returns it to `reader`. */
export function transactionJson(transaction: Transaction, reader: ServerPerson, { mediaOrigin }: Backend) {
  const { id, owner, pic, service, cycle, status, cardType, expiresAt } = transaction
  const isOpen = status === 'in_progress'
  const media = (path: string) => `${mediaOrigin}/media/${path}`
  return {
    id,
    domain: owner.domain,
    status,
    assetType: cardType ? { name: cardType } : null,
    totalQuotaPackageAmout: transaction.quota,
    totalUseAmount: transaction.used,
    userOwner: personJson(owner),
    pic: isOpen ? personJson(pic) : NOBODY,
    expenseCycle: cycle,
    serviceType: { ...serviceJson(service, media), parent: serviceJson(service.parent, media) },
    expiredTime: isOpen && expiresAt ? new Date(expiresAt).toISOString() : null,
    createdAt: new Date(transaction.createdAt).toISOString(),
    flow_actions: {
      currentStepID: transaction.stepId,
      actions: waitsFor(transaction, reader) ? ACTIONS : [],
    },
  }
}
