import { type IAnyModelType, type Instance, type ISimpleType, type SnapshotIn, types } from 'mobx-state-tree'
import { RemoteAttachmentModel } from '@/features/assistant'

export const EXPENSE_STATUSES = ['in_progress', 'completed', 'completed_expired', 'canceled'] as const
export type ExpenseStatus = (typeof EXPENSE_STATUSES)[number]
/** The actions that a workflow step can offer. */
export type TransactionAction = 'approve' | 'delegate' | 'reject'
export type BillStatus = 'correct' | 'incorrect'

const text = types.maybeNull(types.string)
/**
 * A string typed with its known values. Accepts others, so that a new value of the back end does not make the
 * record invalid.
 */
export const oneOf = <Value extends string>() => types.string as unknown as ISimpleType<Value>

/** A field that the app does not use. Accepts any value, so that the field cannot make the record invalid. */
export const unread = <Value>() => types.frozen<Value>()
/** An amount that the server may leave out, such as the quota of a new colleague. */
export const amount = types.optional(types.number, 0, [undefined, null])
/** An array that leaves out invalid records instead of failing as a whole. */
export const eachOf = <Model extends IAnyModelType>(model: Model) =>
  types.optional(
    types.snapshotProcessor(types.array(model), {
      preProcessor: (rows) => (rows ?? []).filter((row) => model.is(row)),
    }),
    [],
  ) as unknown as ReturnType<typeof types.array<Model>>
/** A nested record that is null if it is invalid. */
const orNothing = <Model extends IAnyModelType>(model: Model) =>
  types.snapshotProcessor(types.maybeNull(model), {
    preProcessor: (part) => (model.is(part) ? part : null),
  }) as unknown as ReturnType<typeof types.maybeNull<Model>>

/** Texts keyed by app language. A language without its own text has a copy of its fallback's. */
type Names<More = object> = Record<string, ({ name?: string } & More) | undefined>
export const names = types.frozen<Names>()
export const descriptions = types.frozen<Names<{ descr: string }>>()

export const ExpenseServiceTypeModel = types.model('ExpenseServiceType', {
  id: types.number,
  thumbnail: text,
  multilangInfo: names,
})
export type ExpenseServiceType = Instance<typeof ExpenseServiceTypeModel>

export const ExpenseAssetTypeModel = types.model('ExpenseAssetType', { name: types.string })

export const UserOwnerModel = types.model('UserOwner', {
  userId: text,
  domain: types.string,
  displayName: types.string,
  department: text,
  title: text,
  avatar: text,
})

export const ExpenseCycleModel = types.model('ExpenseCycle', { id: types.number, name: types.string })

/** One step of a transaction's workflow. */
export const TransactionStepModel = types.model('TransactionStep', {
  stepID: unread<number | null>(),
  name: unread<string>(),
  status: types.frozen<string | null | undefined>(),
  assignUser: unread<UserOwner>(),
  completedAt: text,
})

export const TransactionActivityModel = types.model('TransactionActivity', {
  id: types.number,
  stepInstanceID: unread<number>(),
  status: types.frozen<string | null | undefined>(),
  content: text,
  descr: unread<string | null>(),
  createdAt: text,
  createdByUser: UserOwnerModel,
  attachments: eachOf(RemoteAttachmentModel),
})

export const BudgetTypeModel = types.model('BudgetType', {
  id: types.number,
  name: unread<string>(),
  /** "BC01" allocated quota, "BC02" department budget, "BC03" salary deduction. */
  typeCode: types.string,
})

const share = { totalCost: types.number, total: types.number, percent: unread<number>() }

export const CostBudgetTypeModel = BudgetTypeModel.named('CostBudgetType').props(share)

const CostShareModel = types.model('CostShare', share)
export const CostAccuracyTypeModel = types.model('CostAccuracyType', {
  correct: CostShareModel,
  incorrect: CostShareModel,
})

export const CostUsagePurposeModel = types.model('CostUsagePurpose', {
  totalCost: types.number,
  total: types.number,
  multiLang: names,
})

export const TransactionCostModel = types.model('TransactionCost', {
  budgetTypes: eachOf(CostBudgetTypeModel),
  accuracyCorrect: orNothing(CostAccuracyTypeModel),
  usagePurposeTypes: eachOf(CostUsagePurposeModel),
})

export type UserOwner = SnapshotIn<typeof UserOwnerModel>
export type CostBudgetType = SnapshotIn<typeof CostBudgetTypeModel>
export type CostAccuracyType = SnapshotIn<typeof CostAccuracyTypeModel>
export type CostUsagePurpose = SnapshotIn<typeof CostUsagePurposeModel>
