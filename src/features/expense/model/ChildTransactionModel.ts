import { type Instance, types } from 'mobx-state-tree'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { dayjs } from '@/i18n/dayjs'
import { observedLanguage } from '@/i18n/observedLanguage'
import { amount, type BillStatus, BudgetTypeModel, descriptions, names, oneOf, unread } from './records'

/** One bill of a transaction. */
export const ChildTransactionModel = types
  .model('ChildTransaction', {
    id: types.identifierNumber,
    billNumber: unread<string>(),
    billDate: types.string,
    quantity: unread<number>(),
    unitCost: unread<number>(),
    totalCost: amount,
    currency: types.string,
    /** Null until the bill has been reviewed. */
    billStatus: types.maybeNull(oneOf<BillStatus>()),
    descr: types.maybeNull(types.string),
    service: types.model({ thumbnail: types.maybeNull(types.string), multiLang: descriptions }),
    createdAt: unread<string>(),
    budgetTypeSelect: types.maybeNull(BudgetTypeModel),
    actualUsagePurpose: types.maybeNull(types.model({ id: types.number, multiLang: names })),
  })
  .views((self) => ({
    get costFormatted() {
      return `${formatThousandSeparator(self.totalCost)} ${self.currency}`
    },
    get billDateFormatted() {
      observedLanguage()
      return dayjs(self.billDate).format(DATE_TIME_LOCALE_FORMAT.common)
    },
  }))

export interface ChildTransaction extends Instance<typeof ChildTransactionModel> {}
