import { type Backend, bodyOf, data, type Routes, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { tellOfExpense } from '../home-notifications/inboxes'
import { end, record } from '../work/requests'
import { tasksOf } from '../work/seed'
import { approvedBudgets } from './costRules'
import {
  type Action,
  type Status,
  type Transaction,
  transactionOf,
  transactionsOf,
  waitsFor,
} from './transactions'
import { flowOf } from './workflow'

type Step = {
  stepInstanceID: number
  action: Action
  /** Account of the colleague who takes over. */
  to: string
  comment: string
  isDeductedSalary: boolean
  attachments: { name: string; url: string }[]
}

const DONE = { approve: 'approved', reject: 'rejected', delegate: 'delegated' } as const

/** The approver after the verification: neither the verifier nor the owner of the expense. */
function approverOf({ state }: Backend, { owner }: Transaction, verifier: ServerPerson) {
  const asked = [owner.teamLead, 'meiling.tsai', owner.lineManagerDomain]
  return asked
    .map((domain) => state.byDomain.get(domain ?? ''))
    .find((person) => person && person !== owner && person !== verifier)
}

/** The task that asks for a decision on an open transaction. */
const taskOf = (backend: Backend, { id }: Transaction) =>
  tasksOf(backend).find(({ service, metas }) => service === 'EXPENSE' && Number(metas?.RequestID) === id)!

/** Carries out a decision. Returns the new status unless another person has to decide next. */
function decide(
  backend: Backend,
  transaction: Transaction,
  by: ServerPerson,
  { action, comment, attachments, isDeductedSalary }: Pick<Step, 'action'> & Partial<Step>,
  colleague?: ServerPerson,
): Status | undefined {
  const flow = flowOf(backend, transaction)
  const done = { by, at: Date.now() }
  flow.activities.push({ ...done, status: DONE[action], content: comment, files: attachments })
  transaction.handledBy.push(by)
  transaction.stepId++

  // Owners can verify their own expenses, but not give the final approval.
  const isVerifying = action === 'approve' && (!flow.verified || by === transaction.owner)
  if (isVerifying) flow.verified ??= done
  const next = colleague ?? (isVerifying ? approverOf(backend, transaction, by) : undefined)
  const task = taskOf(backend, transaction)
  if (next) {
    record(task, by, colleague ? ['delegate', 'Delegated'] : ['approval', 'Approved'], comment)
    const delegated = by === transaction.owner ? 'OWNER_DELEGATE' : 'APPROVER_DELEGATE'
    tellOfExpense(backend, transaction, colleague ? delegated : 'EXPENSE_APPROVAL', by, next)
    task.assignee = next
    transaction.pic = next
    return undefined
  }
  const decided = action === 'approve' ? 'APPROVER_COMPLETE' : 'APPROVER_REJECT'
  tellOfExpense(backend, transaction, decided, by, transaction.owner)
  if (action === 'approve')
    transaction.approvedBudgets = approvedBudgets(backend, transaction, isDeductedSalary)
  transaction.status = action === 'approve' ? 'completed' : 'cancel'
  flow.ended = { ...done, status: DONE[action] }
  end(backend, task, by, action === 'approve' ? 'complete' : 'reject', comment)
  return transaction.status
}

export const decisionRoutes: Routes = (app, backend) => {
  app.post('/expense/v1/workflow/process-step', async (c) => {
    const { stepInstanceID, action, to, ...rest } = await bodyOf<Step>(c)
    const user = c.get('user')
    const transaction = transactionsOf(backend).find(({ stepId }) => stepId === stepInstanceID)
    // Reported like a success: HTTP status 200, with the error in the body.
    const tooLate = (message: string) => c.json({ error: { code: 409, message } })
    if (!transaction) {
      const isKnown = transactionOf(backend, Math.floor(Number(stepInstanceID) / 1000))
      return isKnown ? tooLate('The step has been decided') : refuse(c, 404, 'There is no such step')
    }
    if (transaction.status !== 'in_progress') return tooLate('The transaction has been decided')
    if (!waitsFor(transaction, user)) return refuse(c, 403, 'It is not your turn')
    if (!action || !Object.hasOwn(DONE, action)) return refuse(c, 400, 'There is no such action')
    const colleague = action === 'delegate' ? backend.state.byDomain.get(to ?? '') : undefined
    if (action === 'delegate' && (!colleague || colleague === user))
      return refuse(c, 400, 'Name the colleague who takes over')
    const status = decide(backend, transaction, user, { ...rest, action }, colleague)
    return data(c, { transactionID: transaction.id, ...(status && { status }) })
  })
}
