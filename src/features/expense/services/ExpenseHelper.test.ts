import { TransactionModel } from '../model/TransactionModel'
import { ExpenseHelper } from './ExpenseHelper'

const LANGUAGES = ['en', 'vi', 'zh_cn', 'th', 'zh_tw', 'id']
const everywhere = <Content>(content: Content) => Object.fromEntries(LANGUAGES.map((code) => [code, content]))

test.each([
  ['one language', { vi: { name: 'Xe' } }, everywhere({ name: 'Xe' })],
  ['an empty entry', { en: null, vi: { name: 'Xe' } }, everywhere({ name: 'Xe' })],
  ['nothing before the only one', { vi: null, th: { name: 'รถ' } }, everywhere({ name: 'รถ' })],
  ['no language at all', {}, {}],
])('every language gets a service name from %s', (_, multiLang, multilangInfo) => {
  const service = { id: 4, thumbnail: null, multiLang }
  expect(ExpenseHelper.formatServiceType(service)).toEqual({ id: 4, thumbnail: null, multilangInfo })
})

test('descriptions become plain text, and files get ids of their own', () => {
  const bill = {
    service: {
      thumbnail: null,
      multiLang: { en: { name: 'Taxi', descr: '\n\n<p>Day &amp; night</p>\n\n' } },
    },
    actualUsagePurpose: null,
  }
  expect(ExpenseHelper.formatChildTransaction(bill as never)).toMatchObject({
    service: { multiLang: everywhere({ name: 'Taxi', descr: 'Day & night' }) },
    actualUsagePurpose: null,
  })

  const activity = {
    createdBy: 'mai.tran',
    createdByUser: { displayName: 'Mai' },
    attachments: [{ name: 'a.pdf', size: 3, url: '/a' }],
  }
  const [first, second] = [1, 2].map(() => ExpenseHelper.formatActivity(activity as never))
  expect(first).toMatchObject({
    createdByUser: { displayName: 'Mai', domain: 'mai.tran' },
    attachments: [{ fileName: 'a.pdf', size: 3, url: '/a' }],
  })
  expect(first.attachments[0].id).not.toBe(second.attachments[0].id)
  expect(ExpenseHelper.formatActivity({ ...activity, attachments: undefined } as never).attachments).toEqual(
    [],
  )
})

test('an expense stays visible without people, a step and amounts, but offers no action without a step', () => {
  const transaction = ExpenseHelper.formatTransaction({
    id: 7,
    domain: 'linh.nguyen',
    userOwner: { userId: null, domain: '', displayName: '' },
    status: 'in_progress',
    totalQuotaPackageAmout: null,
    pic: null,
    expenseCycle: { id: 1, name: 'June' },
    serviceType: { id: 4, parent: { id: 5 } },
    flow_actions: { currentStepID: null, actions: ['approve'] },
  } as never)
  expect(TransactionModel.create(transaction as never)).toMatchObject({
    userOwner: { displayName: 'linh.nguyen' },
    pic: { displayName: '' },
    totalQuotaFormatted: '0 VND',
    isShowApprove: false,
  })
})

test.each([
  ['who has left', { createdBy: 'mai.tran', createdByUser: null }],
  ['whose account is only in the person', { createdBy: null, createdByUser: { domain: 'mai.tran' } }],
])('an activity shows the account of a colleague %s', (_, activity) => {
  const { createdByUser } = ExpenseHelper.formatActivity(activity as never)
  expect(createdByUser).toEqual({ domain: 'mai.tran', displayName: 'mai.tran' })
})

test('the cost summary has zeros for missing shares, and the names of budgets and purposes', () => {
  const budgetType = { id: 1, name: 'Quota', typeCode: 'BC01' }
  const correct = { total: 2, totalCost: 50, percent: 100 }
  const cost = ExpenseHelper.formatTransactionCost({
    byType: { correct },
    byBudgetType: { a: { budgetType, ...correct } },
    byUsageprupose: {
      b: { usagePurposes: { multiLang: { vi: { name: 'Khách' } } }, totalCost: 5, total: 1 },
    },
  })
  expect(cost.accuracyCorrect).toEqual({ correct, incorrect: { total: 0, totalCost: 0, percent: 0 } })
  expect(cost.budgetTypes).toMatchObject([{ ...budgetType, ...correct }])
  expect(cost.usagePurposeTypes).toMatchObject([
    { totalCost: 5, total: 1, multiLang: everywhere({ name: 'Khách' }) },
  ])
})
