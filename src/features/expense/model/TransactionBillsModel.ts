import { cast, flow, type SnapshotIn, types } from 'mobx-state-tree'
import { readEach } from '@/foundation/helpers/readEach'
import { ExpenseApi } from '../api/ExpenseApi'
import type { ServerBillPage, ServerTransaction } from '../api/serverRecords'
import { ExpenseHelper } from '../services/ExpenseHelper'
import { ChildTransactionModel } from './ChildTransactionModel'
import { createPages } from './createPages'
import { ExpenseServiceTypeModel } from './records'
import { chooseServices, idsOf, positionsOf } from './serviceChoice'
import { TransactionModel } from './TransactionModel'

const PAGE_SIZE = 15
const AMOUNT_STEP = 50_000

type BillFields = SnapshotIn<typeof ChildTransactionModel>
/** What a review can change of a bill. A purpose or budget that it does not tell stays. */
type SavedBill = Pick<BillFields, 'id' | 'billStatus' | 'descr'> &
  Partial<Pick<BillFields, 'actualUsagePurpose' | 'budgetTypeSelect'>>

/** A transaction with its bills, page by page, and what they are filtered by. */
export const TransactionBillsModel = types
  .model('TransactionBills', {
    transactionID: types.identifierNumber,
    transactionInfo: types.maybeNull(TransactionModel),
    childTransactions: types.array(ChildTransactionModel),
    /** What the filter offers, and what is chosen of it. */
    serviceTypesDetail: types.array(ExpenseServiceTypeModel),
    serviceSelectedDetail: types.map(ExpenseServiceTypeModel),
  })
  .volatile(() => ({
    /** Days, as "YYYY-MM-DD". */
    billStartTime: null as string | null,
    billEndTime: null as string | null,
    minTotalAmount: 0 as number | null,
    maxTotalAmount: null as number | null,
    textSearch: '',
    isLoadingChildTransactions: false,
    /** The page that could not be had. */
    failedPageChildTrans: undefined as number | undefined,
    currentPageChildTrans: 0,
    totalPageChildTrans: 1,
  }))
  .views((self) => ({
    /** The top of the amount filter. */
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
    get isRefreshChildTrans() {
      return self.isLoadingChildTransactions && self.childTransactions.length === 0
    },
    get isChildTransOver() {
      return self.childTransactions.length > 0 && self.currentPageChildTrans + 1 >= self.totalPageChildTrans
    },
    get transMapped() {
      return self.childTransactions.slice()
    },
  }))
  .views((self) => ({
    /** How many of the three filters are set; the search is none of them. */
    get totalFilter() {
      const kinds = [self.serviceSelectedDetail.size > 0, self.billStartTime, self.isAmountNarrowed]
      return kinds.filter(Boolean).length
    },
    getParamsFilterDetail() {
      const services = idsOf(self.serviceSelectedDetail)
      return {
        billStartTime: self.billStartTime ?? undefined,
        billEndTime: self.billEndTime ?? undefined,
        maxTotalAmount: self.maxTotalAmount ?? self.roundTotalUseAmount,
        minTotalAmount: self.minTotalAmount ?? 0,
        search: self.textSearch || undefined,
        services: services.length > 0 ? services : undefined,
      }
    },
  }))
  .actions((self) => ({
    /** Whoever has not narrowed the range of amounts sees all bills, also when the sum has grown. */
    setTransaction(transaction: ServerTransaction) {
      const isWhole = self.maxTotalAmount === self.roundTotalUseAmount
      self.transactionInfo = cast(ExpenseHelper.formatTransaction(transaction))
      if (isWhole) self.maxTotalAmount = self.roundTotalUseAmount
    },
    setLoadingBills(isLoading: boolean) {
      self.isLoadingChildTransactions = isLoading
      if (isLoading) self.failedPageChildTrans = undefined
    },
    missBills(page: number) {
      self.failedPageChildTrans = page
    },
    takeBills({ data = [], pages = 1 }: ServerBillPage, page: number) {
      const bills = readEach(data, ExpenseHelper.formatChildTransaction).filter((bill) =>
        ChildTransactionModel.is(bill),
      )
      if (page === 0) {
        self.childTransactions = cast(bills)
        self.totalPageChildTrans = pages
      } else {
        const held = new Set(self.childTransactions.map(({ id }) => id))
        self.childTransactions.push(...bills.filter(({ id }) => !held.has(id)))
      }
      self.currentPageChildTrans = page
    },
  }))
  .actions((self) => {
    const bills = createPages({
      filter: self.getParamsFilterDetail,
      ask: async (page) => {
        const query = { transactionId: self.transactionID, page, size: PAGE_SIZE }
        return (await ExpenseApi.getChildTransByParent({ ...query, ...self.getParamsFilterDetail() })).data
      },
      onStart: () => self.setLoadingBills(true),
      onAnswer: self.takeBills,
      onFail: self.missBills,
      onEnd: () => self.setLoadingBills(false),
    })
    return {
      fetchChildTransaction: () => bills.load(0),
      retryChildTransaction: () => bills.load(self.failedPageChildTrans ?? 0),
      fetchNextPageChildTrans: async () => {
        if (!self.isChildTransOver) await bills.load(self.currentPageChildTrans + 1)
      },
      beforeDestroy: bills.forget,
    }
  })
  .actions((self) => ({
    fetchServicesTypeDetail: flow(function* () {
      try {
        const answer: Awaited<ReturnType<typeof ExpenseApi.getServiceTypesDetail>> =
          yield ExpenseApi.getServiceTypesDetail()
        self.serviceTypesDetail = cast(answer.data.data.map(ExpenseHelper.formatServiceType))
      } catch {
        // The services known so far stay.
      }
    }),
    /** After a bill was saved. */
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
    /** The search stays. */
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
