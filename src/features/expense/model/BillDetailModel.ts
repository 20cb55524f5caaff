import { type Instance, types } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { dayjs } from '@/i18n/dayjs'
import { i18n } from '@/i18n/i18n'
import { observedLanguage } from '@/i18n/observedLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import {
  amount,
  type BillStatus,
  BudgetTypeModel,
  ExpenseServiceTypeModel,
  eachOf,
  names,
  oneOf,
  UserOwnerModel,
  unread,
} from './records'

const id = types.maybeNull(types.number)

export const UsagePurposeModel = types.model('UsagePurpose', {
  id: types.number,
  budgetTypeDefault: id,
  multiLang: names,
  markAsDefault: unread<boolean | undefined>(),
  isActive: unread<boolean | undefined>(),
  budgetTypes: eachOf(BudgetTypeModel),
})

export const BillAssetModel = types.model('BillAsset', {
  id: types.number,
  name: types.maybeNull(types.string),
  code: types.maybeNull(types.string),
  usagePurposes: eachOf(UsagePurposeModel),
})

export const BillCommentModel = types
  .model('BillComment', {
    id: types.number,
    transactionDetailID: unread<number>(),
    createdBy: unread<string>(),
    content: types.string,
    createdAt: types.maybeNull(types.string),
    user: UserOwnerModel,
  })
  .views((self) => ({
    get createdAtFormatted() {
      observedLanguage()
      return self.createdAt ? dayjs(self.createdAt).format(DATE_TIME_LOCALE_FORMAT.shortFullDate) : ''
    },
  }))

type Changes = { status?: BillStatus; purposeId?: number; budgetId?: number | null }

/** One bill with the data for its review, and the user's unsaved changes. */
export const BillDetailModel = types
  .model('BillDetail', {
    id: types.identifierNumber,
    billNumber: types.maybeNull(types.string),
    billDate: types.string,
    totalCost: amount,
    currency: types.string,
    descr: types.maybeNull(types.string),
    actualUsagePurposeID: id,
    budgetTypeSelect: id,
    billStatus: types.maybeNull(oneOf<BillStatus>()),
    createdAt: unread<string>(),
    service: ExpenseServiceTypeModel,
    asset: BillAssetModel,
    comments: eachOf(BillCommentModel),
  })
  .volatile(() => ({
    /** The user's unsaved changes. Other fields show the server's values, also after the bill is reloaded. */
    changes: {} as Changes,
    textComment: '',
    /**
     * The ids of the comments before the note was sent. A new comment after a reload shows that the note was
     * saved.
     */
    commentsBefore: undefined as ReadonlySet<number> | undefined,
  }))
  .views((self) => ({
    get currentStatus() {
      return self.changes.status ?? self.billStatus
    },
    get currentBudgetTypeId() {
      const { budgetId = self.budgetTypeSelect } = self.changes
      return budgetId
    },
    /** -1 if the saved purpose is no longer offered. */
    get currentIndexPurpose() {
      const { purposeId = self.actualUsagePurposeID } = self.changes
      return self.asset.usagePurposes.findIndex((purpose) => purpose.id === purposeId)
    },
    get savedIndexPurpose() {
      return self.asset.usagePurposes.findIndex((purpose) => purpose.id === self.actualUsagePurposeID)
    },
    get billDateFormatted() {
      observedLanguage()
      return dayjs(self.billDate).format(DATE_TIME_LOCALE_FORMAT.common)
    },
    get totalCostFormatted() {
      return formatThousandSeparator(self.totalCost)
    },
  }))
  .views((self) => ({
    get currentUsagePurpose() {
      return self.asset.usagePurposes.find((_, position) => position === self.currentIndexPurpose)
    },
  }))
  .views((self) => ({
    /** The index of the selected budget in the current purpose, or else of the purpose's default budget. */
    get currentBudgetTypeIndex() {
      const { budgetTypes = [], budgetTypeDefault } = self.currentUsagePurpose ?? {}
      const ids = budgetTypes.map((budget) => budget.id)
      const chosen = ids.indexOf(self.currentBudgetTypeId ?? Number.NaN)
      return chosen < 0 ? ids.indexOf(budgetTypeDefault ?? Number.NaN) : chosen
    },
    get isChangedInfo() {
      return (
        self.currentIndexPurpose !== self.savedIndexPurpose ||
        self.currentBudgetTypeId !== self.budgetTypeSelect ||
        self.currentStatus !== self.billStatus ||
        self.textComment !== ''
      )
    },
  }))
  .views((self) => ({
    get currentBudgetType() {
      return self.currentUsagePurpose?.budgetTypes[self.currentBudgetTypeIndex]
    },
    get currentBudgetTypeCode() {
      return this.currentBudgetType?.typeCode
    },
  }))
  .actions((self) => ({
    /** Merges `changes` into the unsaved ones. Choosing the saved value again removes the change. */
    change(changes: Changes) {
      const { status, purposeId, budgetId } = { ...self.changes, ...changes }
      self.changes = {
        status: status === self.billStatus ? undefined : status,
        purposeId: purposeId === self.actualUsagePurposeID ? undefined : purposeId,
        budgetId: budgetId === self.budgetTypeSelect ? undefined : budgetId,
      }
    },
  }))
  .actions((self) => ({
    resetFormData() {
      self.changes = {}
      self.textComment = ''
      self.commentsBefore = undefined
    },
    updateTextComment(text: string) {
      self.textComment = text
    },
    /**
     * Call before the note is sent. If the response gets lost, `followServer` then detects whether the note
     * was saved, so that it is not sent twice.
     */
    markNoteSent() {
      self.commentsBefore ??= new Set(self.comments.map(({ id }) => id))
    },
    /** Call when the bill was updated from the server. Removes changes that the server has saved by now. */
    followServer() {
      self.change({})
      const { commentsBefore: before, textComment: note } = self
      const hasArrived = self.comments.some(
        ({ id, content }) => before?.has(id) === false && content.trim() === note.trim(),
      )
      if (hasArrived) self.textComment = ''
    },
  }))
  .actions((self) => ({
    updateCurrentStatus(status: BillStatus) {
      self.change({ status })
    },
    toggleCurrentStatus() {
      self.change({ status: self.currentStatus === 'correct' ? 'incorrect' : 'correct' })
    },
    /** Keeps the saved budget if the new purpose allows it, or else selects the purpose's default. */
    updateCurrentIndexPurpose(index: number) {
      self.change({ purposeId: self.asset.usagePurposes[index]?.id, budgetId: self.budgetTypeSelect })
      self.change({ budgetId: self.currentBudgetType?.id ?? null })
    },
    updateCurrentBudgetTypeId(index: number) {
      self.change({ budgetId: self.currentUsagePurpose?.budgetTypes[index]?.id ?? null })
    },
  }))
  .actions((self) => ({
    openChooseUsagePurpose() {
      const purposes = self.asset.usagePurposes.map(({ multiLang }) => ({
        name: multiLang[i18n.language]?.name ?? '',
      }))
      const { currentIndexPurpose: initIndex, updateCurrentIndexPurpose: onChange } = self
      showBottomSheet('usagePurposeSheet', { props: { purposes, initIndex, onChange } })
    },
    openChooseBudgetAllocate() {
      const allocates = (self.currentUsagePurpose?.budgetTypes ?? []).map(({ typeCode, name }) => ({
        name: translate('expense.budgetType', { context: typeCode, defaultValue: name }),
      }))
      const { currentBudgetTypeIndex: initIndex, updateCurrentBudgetTypeId: onChange } = self
      showBottomSheet('budgetAllocation', { props: { allocates, initIndex, onChange } })
    },
  }))

export interface BillDetail extends Instance<typeof BillDetailModel> {}
