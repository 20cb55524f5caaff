import { cast, types } from 'mobx-state-tree'
import { readEach } from '@/foundation/helpers/readEach'
import { getRootStore } from '@/foundation/state/getRootStore'
import { Load } from '@/foundation/state/Load'
import { observedTime } from '@/foundation/state/observedTime'
import { dayjs } from '@/i18n/dayjs'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { ExpenseApi, type TransactionQuery } from '../api/ExpenseApi'
import type { ServerServiceType, ServerTransactionPage } from '../api/serverRecords'
import { ExpenseHelper, rowsOf } from '../services/ExpenseHelper'
import { createPages } from './createPages'
import { ExpenseServiceTypeModel, type ExpenseStatus, eachOf, oneOf } from './records'
import { chooseServices, idsOf, positionsOf } from './serviceChoice'
import { type Transaction, TransactionModel } from './TransactionModel'

const PAGE_SIZE = 15
const MONTH = 'MM.YYYY'

type Moment = Date | undefined
export type TransactionSection = { title: string; data: Transaction[] }

/** The transactions that the user may see, loaded page by page, and their filter. */
export const TransactionList = types
  .model('TransactionList', {
    /** The services that the filter offers, and the selected ones. */
    serviceTypes: eachOf(ExpenseServiceTypeModel),
    serviceSelected: types.map(ExpenseServiceTypeModel),
    statusSelected: types.array(oneOf<ExpenseStatus>()),
    transactions: types.array(TransactionModel),
  })
  .volatile(() => ({
    servicesLoad: new Load(),
    totalTrans: 0,
    currentPage: 0,
    isNeedMyAction: false,
    isMyTransactions: false,
    /** Account names. */
    ownerList: [] as readonly string[],
    /** The start of the first selected month and the end of the last one. */
    startTime: undefined as Moment,
    endTime: undefined as Moment,
    textSearch: '',
  }))
  .views((self) => ({
    get isTransactionOver() {
      return self.transactions.length > 0 && self.transactions.length >= self.totalTrans
    },
    /** Groups consecutive transactions of the same cycle, so one cycle can have several sections. */
    get transactionsSectionMapped() {
      const sections: TransactionSection[] = []
      let cycle: number | undefined
      for (const transaction of self.transactions) {
        const { id, name } = transaction.expenseCycle
        if (id !== cycle) sections.push({ title: name, data: [] })
        sections[sections.length - 1].data.push(transaction)
        cycle = id
      }
      return sections
    },
    get monthFilterFormatted() {
      const { startTime, endTime } = self
      if (!startTime || !endTime) return dayjs(observedTime()).format(MONTH)
      return [...new Set([startTime, endTime].map((time) => dayjs(time).format(MONTH)))].join(' - ')
    },
    get indexSelectedServiceTypes() {
      return positionsOf(self.serviceSelected, self.serviceTypes)
    },
  }))
  .views((self) => ({
    /**
     * How many filters of the filter sheet are set. The search, the month, and the chips for the user's own
     * and pending transactions are not in that sheet.
     */
    get totalFilter() {
      const chosen = [self.indexSelectedServiceTypes, self.statusSelected, self.ownerList]
      return chosen.filter(({ length }) => length > 0).length
    },
    getParamsFilter(page: number): TransactionQuery {
      const { startTime, endTime } = self
      const owner = self.isMyTransactions
        ? getRootStore(self).userStore.selfDomain
        : self.ownerList.join(',') || undefined
      return {
        page,
        size: PAGE_SIZE,
        transactionStatus: self.statusSelected.slice(),
        serviceTypes: idsOf(self.serviceSelected),
        ...(self.isNeedMyAction && { needMyAction: true }),
        ...(owner && { owner }),
        ...(startTime &&
          endTime && {
            cycle: 'duration',
            cycleStartTime: startTime.toISOString(),
            cycleEndTime: endTime.toISOString(),
          }),
        ...(self.textSearch && { search: self.textSearch }),
      }
    },
  }))
  .actions((self) => ({
    takeTransactions(answer: ServerTransactionPage, page: number) {
      const data = rowsOf(answer)
      const rows = readEach(data, ExpenseHelper.formatTransaction).filter((row) => TransactionModel.is(row))
      if (page === 0) {
        if (data.length > 0 && rows.length === 0) throw new Error('No transaction can be read')
        self.transactions = cast(rows)
        self.totalTrans = answer.total
      } else {
        // Transactions added since the last request shift the pages, so this page can begin with known rows.
        const held = new Set(self.transactions.map(({ id }) => id))
        self.transactions.push(...rows.filter(({ id }) => !held.has(id)))
        // The total can include transactions that were removed or cannot be read, so an empty page is also
        // the end of the list.
        if (data.length === 0) self.totalTrans = self.transactions.length
      }
      self.currentPage = page
    },
    takeServices(services: ServerServiceType[]) {
      self.serviceTypes = cast(readEach(services, ExpenseHelper.formatServiceType))
    },
  }))
  .volatile((self) => ({
    pages: createPages({
      query: () => self.getParamsFilter(0),
      ask: async (query, page) => (await ExpenseApi.getMyTransactions({ ...query, page })).data,
      take: self.takeTransactions,
    }),
  }))
  .views((self) => ({
    get isRefreshingTrans() {
      return self.pages.isRefreshing
    },
    get isLoadingTransaction() {
      return self.pages.isLoadingMore
    },
    get isErrorTrans() {
      return self.pages.isFailed
    },
  }))
  .actions((self) => ({
    fetchTransactions: () => self.pages.load(),
    fetchNextPageTransactions: async () => {
      if (!self.isTransactionOver) await self.pages.loadMore(self.currentPage + 1)
    },
    fetchServicesType: () =>
      self.servicesLoad.ask(async () => rowsOf((await ExpenseApi.getServiceTypes()).data), self.takeServices),
    /** Call at sign-out. Keeps the month and the chips for the user's own and pending transactions. */
    resetList() {
      self.statusSelected.clear()
      self.serviceSelected.clear()
      self.serviceTypes.clear()
      self.transactions.clear()
      self.ownerList = []
      self.textSearch = ''
      self.totalTrans = 0
      self.currentPage = 0
    },
  }))
  .actions((self) => ({
    changeServiceFilterByIndex(positions: readonly number[]) {
      chooseServices(self.serviceSelected, self.serviceTypes, positions)
    },
    updateOwnerListFilteR(domains: readonly string[]) {
      self.ownerList = domains.slice()
      self.isMyTransactions = false
    },
    /** Keeps the month and the chips for the user's own and pending transactions. */
    onResetFilter() {
      self.statusSelected.clear()
      self.serviceSelected.clear()
      self.ownerList = []
      self.textSearch = ''
    },
    changeStatusFilter(statuses: readonly ExpenseStatus[]) {
      self.statusSelected = cast(statuses.slice())
      return self.fetchTransactions()
    },
    onOpenTransaction() {
      if (!self.statusSelected.remove('in_progress')) self.statusSelected.push('in_progress')
      return self.fetchTransactions()
    },
    onMyTransaction() {
      self.isMyTransactions = !self.isMyTransactions
      self.ownerList = []
      return self.fetchTransactions()
    },
    onNeedMyAction() {
      self.isNeedMyAction = !self.isNeedMyAction
      return self.fetchTransactions()
    },
    onSearchTransaction(text: string) {
      self.textSearch = text
      return self.fetchTransactions()
    },
    updateMonthFilter(start: Moment, end: Moment) {
      self.startTime = start
      self.endTime = end
      return self.fetchTransactions()
    },
  }))
  .actions((self) => ({
    openMonthSelectSheet() {
      const { startTime: start, endTime: end, updateMonthFilter } = self
      const onApply = (from: Date, to: Date) => void updateMonthFilter(from, to)
      showBottomSheet('monthSelectSheetSheet', { props: { start, end, onApply } })
    },
  }))
