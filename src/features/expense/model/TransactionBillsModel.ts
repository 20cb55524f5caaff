import { cast, type SnapshotIn, types } from 'mobx-state-tree'
import { readEach } from '@/foundation/helpers/readEach'
import { Load } from '@/foundation/state/Load'
import { ExpenseApi } from '../api/ExpenseApi'
import type { ServerBillPage, ServerServiceType, ServerTransaction } from '../api/serverRecords'
import { ExpenseHelper, rowsOf } from '../services/ExpenseHelper'
import { ChildTransactionModel } from './ChildTransactionModel'
import { createPages } from './createPages'
import { ExpenseServiceTypeModel, eachOf } from './records'
import { chooseServices, idsOf, positionsOf } from './serviceChoice'
import { TransactionModel } from './TransactionModel'

const PAGE_SIZE = 15
const AMOUNT_STEP = 50_000

type BillFields = SnapshotIn<typeof ChildTransactionModel>
/** The fields that a review can change. If the purpose or budget is missing, the current one stays. */
type SavedBill = Pick<BillFields, 'id' | 'billStatus' | 'descr'> &
  Partial<Pick<BillFields, 'actualUsagePurpose' | 'budgetTypeSelect'>>

/** A transaction with its bills, which are loaded page by page, and the filter of the bills. */
export const TransactionBillsModel = types
  .model('TransactionBills', {
    transactionID: types.identifierNumber,
    transactionInfo: types.maybeNull(TransactionModel),
    childTransactions: types.array(ChildTransactionModel),
    /** The services that the filter offers, and the selected ones. */
    serviceTypesDetail: eachOf(ExpenseServiceTypeModel),
    serviceSelectedDetail: types.map(ExpenseServiceTypeModel),
  })
  .volatile(() => ({
    /** Days, as "YYYY-MM-DD". */
    billStartTime: null as string | null,
    billEndTime: null as string | null,
    minTotalAmount: 0 as number | null,
    maxTotalAmount: null as number | null,
    textSearch: '',
    servicesLoad: new Load(),
    currentPageChildTrans: 0,
    totalPageChildTrans: 1,
  }))
  .views((self) => ({
    /** The maximum of the amount filter: the transaction's total, rounded up to a full step. */
    get roundTotalUseAmount() {
      return Math.ceil((self.transactionInfo?.totalUseAmount ?? 0) / AMOUNT_STEP) * AMOUNT_STEP
    },
    get isAmountNarrowed() {
      const { minTotalAmount: min, maxTotalAmount: max } = self
      return Boolean(min) || (max !== null && max !== this.roundTotalUseAmount)
    },
    get indexSelectedServiceTypesDetail() {
      return positionsOf(self.serviceSelectedDetail, self.serviceTypesDetail)
    },
    get isChildTransOver() {
      return self.childTransactions.length > 0 && self.currentPageChildTrans + 1 >= self.totalPageChildTrans
    },
  }))
  .views((self) => ({
    /** How many of the three filters are set, not counting the search. */
    get totalFilter() {
      const kinds = [self.serviceSelectedDetail.size > 0, self.billStartTime, self.isAmountNarrowed]
      return kinds.filter(Boolean).length
    },
    getParamsFilterDetail() {
      const services = idsOf(self.serviceSelectedDetail)
      return {
        billStartTime: self.billStartTime ?? undefined,
        billEndTime: self.billEndTime ?? undefined,
        // Without a total there is no limit, because a limit of 0 would hide the bills.
        maxTotalAmount: self.roundTotalUseAmount
          ? (self.maxTotalAmount ?? self.roundTotalUseAmount)
          : undefined,
        minTotalAmount: self.minTotalAmount ?? 0,
        search: self.textSearch || undefined,
        services: services.length > 0 ? services : undefined,
      }
    },
  }))
  .actions((self) => ({
    takeBills(answer: ServerBillPage, page: number) {
      const bills = readEach(rowsOf(answer), ExpenseHelper.formatChildTransaction).filter((bill) =>
        ChildTransactionModel.is(bill),
      )
      if (page === 0) {
        self.childTransactions = cast(bills)
        self.totalPageChildTrans = answer.pages ?? 1
      } else {
        const held = new Set(self.childTransactions.map(({ id }) => id))
        self.childTransactions.push(...bills.filter(({ id }) => !held.has(id)))
      }
      self.currentPageChildTrans = page
    },
    takeServices(services: ServerServiceType[]) {
      self.serviceTypesDetail = cast(readEach(services, ExpenseHelper.formatServiceType))
    },
  }))
  .volatile((self) => ({
    billPages: createPages({
      query: self.getParamsFilterDetail,
      ask: async (query, page) => {
        const place = { transactionId: self.transactionID, page, size: PAGE_SIZE }
        return (await ExpenseApi.getChildTransByParent({ ...place, ...query })).data
      },
      take: self.takeBills,
    }),
  }))
  .views((self) => ({
    get isLoadingChildTransactions() {
      return self.billPages.isRefreshing || self.billPages.isLoadingMore
    },
    get transMapped() {
      return self.billPages.isOutdated ? [] : self.childTransactions.slice()
    },
    get isRefreshChildTrans() {
      return this.isLoadingChildTransactions && this.transMapped.length === 0
    },
  }))
  .actions((self) => ({
    fetchChildTransaction: () => self.billPages.load(),
    fetchNextPageChildTrans: async () => {
      if (!self.isChildTransOver) await self.billPages.loadMore(self.currentPageChildTrans + 1)
    },
    fetchServicesTypeDetail: () =>
      self.servicesLoad.ask(
        async () => rowsOf((await ExpenseApi.getServiceTypesDetail()).data),
        self.takeServices,
      ),
    /**
     * If the user has not limited the amount, the filter's maximum follows the new total, so that all bills
     * stay visible.
     */
    setTransaction(transaction: ServerTransaction) {
      const { maxTotalAmount: most, roundTotalUseAmount: top } = self
      self.transactionInfo = cast(ExpenseHelper.formatTransaction(transaction))
      if (most !== null && most !== top) return
      if (most !== null) self.maxTotalAmount = self.roundTotalUseAmount
      if (top !== self.roundTotalUseAmount) void self.billPages.follow()
    },
    /** Updates the list after a bill was saved. */
    updateBillInfo({ id, billStatus, descr, actualUsagePurpose, budgetTypeSelect }: SavedBill) {
      const held = self.childTransactions.find((bill) => bill.id === id)
      if (!held) return
      held.billStatus = billStatus ?? null
      held.descr = descr ?? ''
      if (actualUsagePurpose) held.actualUsagePurpose = cast(actualUsagePurpose)
      if (budgetTypeSelect) held.budgetTypeSelect = cast(budgetTypeSelect)
    },
    changeServiceFilterDetailByIndex(positions: readonly number[]) {
      chooseServices(self.serviceSelectedDetail, self.serviceTypesDetail, positions)
    },
    setBillTimeRange(start: string | null, end?: string | null) {
      self.billStartTime = start
      self.billEndTime = end || start
    },
    setTotalAmountRange(min: number | null, max: number | null) {
      self.minTotalAmount = min
      self.maxTotalAmount = max
    },
    /** Keeps the search text. */
    onResetFilter() {
      self.serviceSelectedDetail.clear()
      self.billStartTime = null
      self.billEndTime = null
      self.minTotalAmount = 0
      self.maxTotalAmount = self.roundTotalUseAmount
    },
  }))
  .actions((self) => ({
    filterByServiceDetail(positions: readonly number[]) {
      self.changeServiceFilterDetailByIndex(positions)
      return self.fetchChildTransaction()
    },
    filterByBillTimeRange(start: string | null, end?: string | null) {
      self.setBillTimeRange(start, end)
      return self.fetchChildTransaction()
    },
    filterByTotalAmountRange(min: number | null, max: number | null) {
      self.setTotalAmountRange(min, max)
      return self.fetchChildTransaction()
    },
    onSearchTransaction(text: string) {
      self.textSearch = text
      return self.fetchChildTransaction()
    },
  }))
