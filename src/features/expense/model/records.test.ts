import { saveAuthKey } from '@/foundation/storage/appStorage'
import { InspectCostRuleModel } from './InspectCostRuleModel'
import { TransactionCostModel } from './records'
import { TransactionDetailModel } from './TransactionDetailModel'
import { TransactionModel } from './TransactionModel'

const HOUR = 3_600_000
const person = {
  userId: 'u1',
  domain: 'mai.tran',
  displayName: 'Mai',
  department: null,
  title: null,
  avatar: null,
}
const service = { id: 1, thumbnail: null, multilangInfo: {} }

const snapshot = (more: object = {}) => ({
  id: 7,
  domain: 'mai.tran',
  status: 'in_progress' as const,
  assetType: null,
  totalQuotaPackageAmout: 2_000_000,
  totalUseAmount: 1_230_000,
  userOwner: person,
  pic: person,
  expenseCycle: { id: 1, name: 'June' },
  serviceType: service,
  parentServiceType: service,
  expiredTime: null,
  createdAt: '2026-06-01T08:00:00.000Z',
  flow_actions: { currentStepID: 5, actions: ['approve' as const] },
  ...more,
})
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString()

test.each([
  ['over', 'in_progress', -1, 0, true, 'Expired'],
  ['23 hours', 'in_progress', 23, 0, true, /^Due in \w+ \d+, \d{4}$/],
  ['3 days and 23 hours', 'in_progress', 95, 3, true, 'Due in 3 days'],
  ['4 days and 1 hour', 'in_progress', 97, 4, false, /^Due in \w+ \d+, \d{4}$/],
  ['settled', 'completed', 1, 0, false, /^Due in \w+ \d+, \d{4}$/],
  ['without an end', 'in_progress', undefined, 0, true, ''],
])('remaining days and due text of a transaction: %s', (_, status, hours, days, isEarly, text) => {
  const expiredTime = hours === undefined ? null : inHours(hours + 0.01)
  const transaction = TransactionModel.create(snapshot({ status, expiredTime }))
  expect(transaction).toMatchObject({ totalDueInDays: days, isEarlyExpired: isEarly })
  expect(transaction.expiredFormatted).toEqual(typeof text === 'string' ? text : expect.stringMatching(text))
})

test('a transaction offers the actions of its workflow step, and reads cancel as canceled', () => {
  saveAuthKey('@USERID', 'u1')
  const transaction = TransactionModel.create(snapshot({ expiredTime: inHours(99) }))
  expect(transaction).toMatchObject({
    isWaitingForYou: true,
    isShowApprove: true,
    isShowReject: false,
    usageAmountFormatted: '1.230.000 VND',
  })
  transaction.clearActions()
  expect(transaction.isShowApprove).toBe(false)
  transaction.updateStatus('cancel' as never)
  expect(transaction).toMatchObject({ status: 'canceled', isWaitingForYou: false, expiredFormatted: '' })
  expect(TransactionModel.create(snapshot({ status: 'cancel' })).status).toBe('canceled')
})

test('what is over the quota is charged to the department or to the salary', () => {
  const row = (role: string, typeCode: string, cost: number) => ({
    name: '',
    role,
    typeCode,
    cost,
    percent: 0,
    total: 1,
  })
  const rule = (...inspectCost: ReturnType<typeof row>[]) =>
    InspectCostRuleModel.create({ rule: { name: '' }, availableQuota: 0, totalUse: 0, inspectCost })
  const costs = ({ inspectCostReFormat }: ReturnType<typeof rule>) =>
    inspectCostReFormat.map(({ cost }) => cost)

  const whole = rule(row('Employee', 'BC01', 100), row('Department', 'BC02', 40), row('Employee', 'BC03', 10))
  expect([whole.isAllowAmountOver, costs(whole)]).toEqual([true, [100, 40, 10]])
  whole.changeAmountEnable()
  expect(costs(whole)).toEqual([100, 0, 50])

  const withoutSalary = rule(row('Employee', 'BC01', 100), row('Department', 'BC02', 0))
  withoutSalary.changeAmountEnable()
  expect([withoutSalary.isAllowAmountOver, costs(withoutSalary)]).toEqual([false, [100, 0]])
  // The switch has no effect if there is nothing to deduct.
  expect([whole.isDeductedSalary, withoutSalary.isDeductedSalary]).toEqual([true, false])
})

test('cost records leave out invalid values, and sums are rounded to two decimals', () => {
  const row = { name: null, role: 'Employee', typeCode: 'BC03', cost: 10.1, percent: null, total: 1 }
  const ofDepartment = { ...row, role: 'Department', typeCode: 'BC02', cost: 40.2 }
  const rule = InspectCostRuleModel.create({
    rule: { name: null, allocates: [null] },
    availableQuota: null,
    totalUse: '12',
    inspectCost: [row, null, { ...row, cost: '10' }, ofDepartment],
    supportDocuments: [{ documentID: null }],
  } as never)
  rule.changeAmountEnable()
  expect(rule.inspectCostReFormat.map(({ cost }) => cost)).toEqual([50.3, 0])

  const budget = { id: 1, name: null, typeCode: 'BC01', totalCost: 5, total: 1, percent: null }
  const cost = TransactionCostModel.create({
    budgetTypes: [budget, { ...budget, totalCost: null }],
    accuracyCorrect: { correct: null },
    usagePurposeTypes: [null],
  } as never)
  expect([cost.budgetTypes.length, cost.accuracyCorrect, cost.usagePurposeTypes.length]).toEqual([1, null, 0])
})

test('the current step is the last finished one, and the history starts with the pending step', () => {
  const step = (status: string, completedAt: string | null) => ({
    stepID: 1,
    name: '',
    status,
    assignUser: person,
    completedAt,
  })
  const done = '2026-06-02T08:00:00.000Z'
  const detail = TransactionDetailModel.create({
    transactionID: 7,
    transactionInfo: snapshot(),
    steps: [step('verified', done), step('approved', done), step('waiting_approving', null)],
    activities: [
      {
        id: 1,
        stepInstanceID: 1,
        status: 'approved',
        content: 'Fine',
        descr: null,
        createdAt: done,
        createdByUser: person,
        attachments: [
          { id: 'a', fileName: 'receipt.pdf', url: 'https://x.test/1' },
          { id: 'b', fileName: 'yef', url: 'https://x.test/1/photo%202.jpg' },
        ],
      },
      {
        id: 2,
        stepInstanceID: 1,
        status: 'unheard_of',
        content: null,
        descr: null,
        createdAt: done,
        createdByUser: person,
      },
    ],
  })
  expect(detail).toMatchObject({ currentStep: 'approved', labelCurrentStep: 'Waiting Approval' })
  expect(detail.historyActivities.map(({ content }) => content)).toEqual([
    'Waiting Approval',
    'Approved\nFine',
    '',
  ])
  const files = detail.historyActivities.flatMap(({ attachments }) => attachments)
  expect(files.map(({ fileName }) => fileName)).toEqual(['receipt.pdf', 'photo 2.jpg'])
  expect(detail.roundTotalUseAmount).toBe(1_250_000)
})
