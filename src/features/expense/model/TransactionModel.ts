import { type Instance, type ISimpleType, type IType, type SnapshotIn, types } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { observedTime } from '@/foundation/state/observedTime'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { dayjs } from '@/i18n/dayjs'
import { observedLanguage } from '@/i18n/observedLanguage'
import {
  amount,
  ExpenseAssetTypeModel,
  ExpenseCycleModel,
  ExpenseServiceTypeModel,
  type ExpenseStatus,
  oneOf,
  type TransactionAction,
  UserOwnerModel,
  unread,
} from './records'

const DAY_MS = 86_400_000
const EARLY_DAYS = 3

const inDong = (amount: number) => `${formatThousandSeparator(amount)} VND`

/** The server sends "cancel" instead of "canceled" in lists, details and responses to actions. */
const StatusType = types.snapshotProcessor(types.string, {
  preProcessor: (status: string) => (status === 'cancel' ? 'canceled' : status),
}) as unknown as ISimpleType<ExpenseStatus>

/**
 * Stores a part that never changes as a plain object. Creating a model for each part would slow down a list
 * of hundreds of transactions.
 */
const plain = <C>(model: IType<C, unknown, unknown>) => types.frozen(model)

/** The quota and the costs of one employee for one service in one cycle. */
export const TransactionModel = types
  .model('Transaction', {
    id: types.identifierNumber,
    domain: unread<string>(),
    status: StatusType,
    assetType: types.maybeNull(plain(ExpenseAssetTypeModel)),
    totalQuotaPackageAmout: amount,
    totalUseAmount: amount,
    userOwner: plain(UserOwnerModel),
    /** The person whose action is pending. */
    pic: plain(UserOwnerModel),
    expenseCycle: plain(ExpenseCycleModel),
    serviceType: plain(ExpenseServiceTypeModel),
    parentServiceType: plain(ExpenseServiceTypeModel),
    expiredTime: types.maybeNull(types.string),
    createdAt: types.maybeNull(types.string),
    flow_actions: types.model({
      currentStepID: types.number,
      actions: types.array(oneOf<TransactionAction>()),
    }),
  })
  .views((self) => ({
    /** Counts full 24 hours instead of calendar days. */
    get totalDueInDays() {
      const left = self.expiredTime ? dayjs(self.expiredTime).valueOf() - observedTime() : 0
      return Math.max(Math.trunc(left / DAY_MS) || 0, 0)
    },
    /** The due time is still to come. */
    get isDue() {
      return dayjs(self.expiredTime).valueOf() > observedTime()
    },
    get isWaitingForYou() {
      return self.pic.userId === getAuthKey('@USERID')
    },
    get usageAmountFormatted() {
      return inDong(self.totalUseAmount)
    },
    get totalQuotaFormatted() {
      return inDong(self.totalQuotaPackageAmout)
    },
    offers: (action: TransactionAction) =>
      self.status === 'in_progress' && self.flow_actions.actions.includes(action),
  }))
  .views((self) => ({
    get isShowApprove() {
      return self.offers('approve')
    },
    get isShowDelegate() {
      return self.offers('delegate')
    },
    get isShowReject() {
      return self.offers('reject')
    },
    get isEarlyExpired() {
      return self.totalDueInDays <= EARLY_DAYS && self.status === 'in_progress'
    },
  }))
  .views((self) => ({
    /** The due date as text. Empty if there is none. */
    get expiredFormatted() {
      observedLanguage()
      if (!self.expiredTime) return ''
      // "Due in 0 days" reads "Expired", which is not true yet on the last day.
      const isLastDay = self.totalDueInDays === 0 && self.isDue
      if (self.isEarlyExpired && !isLastDay) return translate('expense.dueIn', { count: self.totalDueInDays })
      const date = dayjs(self.expiredTime).format(DATE_TIME_LOCALE_FORMAT.common)
      return translate('expense.dueIn_date', { date })
    },
  }))
  .actions((self) => ({
    /** Sets the status after an action. A transaction that has been decided waits for nobody and is not due. */
    updateStatus(status: ExpenseStatus) {
      self.status = status
      if (self.status === 'in_progress') return
      self.pic = { ...self.pic, userId: null, displayName: '' }
      self.expiredTime = null
    },
    /** Hides the action buttons. Call after an action whose response has no new status. */
    clearActions() {
      self.flow_actions.actions.clear()
    },
  }))

export interface Transaction extends Instance<typeof TransactionModel> {}
export type TransactionSnapshot = SnapshotIn<typeof TransactionModel>
