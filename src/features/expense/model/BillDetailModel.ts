import { type Instance, types } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { dayjs } from '@/i18n/dayjs'
import { i18n } from '@/i18n/i18n'
import { observedLanguage } from '@/i18n/observedLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import {
  type BillStatus,
  BudgetTypeModel,
  ExpenseServiceTypeModel,
  names,
  oneOf,
  UserOwnerModel,
} from './records'

const id = types.maybeNull(types.number)

export const UsagePurposeModel = types.model('UsagePurpose', {
  id: types.number,
  budgetTypeDefault: id,
  multiLang: names,
  markAsDefault: false,
  isActive: true,
  budgetTypes: types.array(BudgetTypeModel),
})

export const BillAssetModel = types.model('BillAsset', {
  id: types.number,
  name: types.string,
  code: types.string,
  usagePurposes: types.array(UsagePurposeModel),
})

export const BillCommentModel = types
  .model('BillComment', {
    id: types.number,
    transactionDetailID: types.number,
    createdBy: types.string,
    content: types.string,
    createdAt: types.string,
    user: UserOwnerModel,
  })
  .views((self) => ({
    get createdAtFormatted() {
      observedLanguage()
      return dayjs(self.createdAt).format(DATE_TIME_LOCALE_FORMAT.shortFullDate)
    },
  }))

/** One bill with all that its review needs, and what the person has changed of it so far. */
export const BillDetailModel = types
  .model('BillDetail', {
    id: types.identifierNumber,
    billNumber: types.string,
    billDate: types.string,
    totalCost: types.number,
    currency: types.string,
    descr: types.maybeNull(types.string),
    actualUsagePurposeID: id,
    budgetTypeSelect: id,
    billStatus: types.maybeNull(oneOf<BillStatus>()),
    createdAt: types.string,
    service: ExpenseServiceTypeModel,
    asset: BillAssetModel,
    comments: types.array(BillCommentModel),
  })
  .volatile(() => ({
    currentStatus: null as BillStatus | null,
    textComment: '',
    /** -1 where the saved purpose is not offered any more. */
    currentIndexPurpose: -1,
    currentBudgetTypeId: null as number | null,
  }))
  .views((self) => ({
    get savedIndexPurpose() {
      return self.asset.usagePurposes.findIndex((purpose) => purpose.id === self.actualUsagePurposeID)
    },
    get currentUsagePurpose() {
      return self.asset.usagePurposes.find((_, position) => position === self.currentIndexPurpose)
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
    /** The chosen budget among those of the purpose, else the purpose's usual one. */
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
    resetFormData() {
      self.textComment = ''
      self.currentIndexPurpose = self.savedIndexPurpose
      self.currentStatus = self.billStatus
      self.currentBudgetTypeId = self.budgetTypeSelect
    },
    updateCurrentStatus(status: BillStatus) {
      self.currentStatus = status
    },
    toggleCurrentStatus() {
      self.currentStatus = self.currentStatus === 'correct' ? 'incorrect' : 'correct'
    },
    updateTextComment(text: string) {
      self.textComment = text
    },
    /** The saved budget stays where the new purpose allows it. */
    updateCurrentIndexPurpose(index: number) {
      self.currentIndexPurpose = index
      self.currentBudgetTypeId = self.budgetTypeSelect
      self.currentBudgetTypeId = self.currentBudgetType?.id ?? null
    },
    updateCurrentBudgetTypeId(index: number) {
      self.currentBudgetTypeId = self.currentUsagePurpose?.budgetTypes[index]?.id ?? null
    },
  }))
  .actions((self) => ({
    afterCreate: self.resetFormData,
    openChooseUsagePurpose() {
      const purposes = self.asset.usagePurposes.map(({ multiLang }) => ({
        name: multiLang[i18n.language]?.name ?? '',
      }))
      const { currentIndexPurpose: initIndex, updateCurrentIndexPurpose: onChange } = self
      showBottomSheet('usagePurposeSheet', { props: { purposes, initIndex, onChange } })
    },
    openChooseBudgetAllocate() {
      const allocates = (self.currentUsagePurpose?.budgetTypes ?? []).map(({ typeCode }) => ({
        name: translate('expense.budgetType', { context: typeCode }),
      }))
      const { currentBudgetTypeIndex: initIndex, updateCurrentBudgetTypeId: onChange } = self
      showBottomSheet('budgetAllocation', { props: { allocates, initIndex, onChange } })
    },
  }))

export interface BillDetail extends Instance<typeof BillDetailModel> {}
