import { getSnapshot, types } from 'mobx-state-tree'
import { goBack, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { getRootStore } from '@/foundation/state/getRootStore'
import { Load } from '@/foundation/state/Load'
import { currentSession } from '@/foundation/state/session'
import { showSnackBar } from '@/overlays/hosts/calls'
import { ExpenseApi } from '../api/ExpenseApi'
import type { ServerBillDetail } from '../api/serverRecords'
import { ExpenseHelper } from '../services/ExpenseHelper'
import { type BillDetail, BillDetailModel } from './BillDetailModel'

type Place = { transactionId: number; billId: number }

/** The bills that the user has opened, each with its unsaved review. */
export const BillDetailStore = types
  .model('BillDetailStore', { bills: types.map(BillDetailModel) })
  .volatile(() => ({ loads: new Map<number, Load>(), isSaving: false }))
  .views((self) => ({
    billById: (id: number) => self.bills.get(String(id)),
    loadOf(id: number) {
      const load = self.loads.get(id) ?? new Load()
      self.loads.set(id, load)
      return load
    },
  }))
  .actions((self) => ({
    setSaving(isSaving: boolean) {
      self.isSaving = isSaving
    },
    /** Stores a bill from the server. The user's unsaved changes stay. */
    holdBill(answer: ServerBillDetail) {
      self.bills.put(ExpenseHelper.formatBillDetail(answer)).followServer()
    },
    resetStore() {
      self.bills.clear()
      self.loads.clear()
      self.isSaving = false
    },
  }))
  .actions((self) => ({
    fetchBill: (place: Place) =>
      self
        .loadOf(place.billId)
        .ask(async () => (await ExpenseApi.getBillTransactionDetail(place)).data.data, self.holdBill),
    /** Updates what else shows the saved bill: the transaction, its list of bills, and its task. */
    followReview(transactionId: number, bill: BillDetail) {
      const { expenseStore } = getRootStore(self)
      const purpose = bill.asset.usagePurposes[bill.savedIndexPurpose]
      const budget = purpose?.budgetTypes.find(({ id }) => id === bill.budgetTypeSelect)
      expenseStore.transactionDetailById(transactionId)?.updateBillInfo({
        id: bill.id,
        billStatus: bill.billStatus,
        descr: bill.descr,
        actualUsagePurpose: purpose && { id: purpose.id, multiLang: purpose.multiLang },
        budgetTypeSelect: budget && getSnapshot(budget),
      })
      void expenseStore.fetchTransactionDetail(transactionId)
      const { queryKey } = workQueryKeys.expenseChildTransactions(String(transactionId))
      void queryClient.invalidateQueries({ queryKey })
    },
  }))
  .actions((self) => ({
    /** Returns whether the server has saved the whole review. */
    async sendReview(place: Place, bill: BillDetail) {
      const load = self.loadOf(place.billId)
      const session = currentSession()
      const isSameSession = () => session === currentSession()
      /**
       * Reloads the bill and returns whether that worked. A save sends all fields, so the ones that the user
       * has not changed must be up to date.
       */
      const isFresh = async () => {
        if (isSameSession()) await self.fetchBill(place)
        return isSameSession() && load.isLoaded && !load.error
      }
      if (!(await isFresh())) return false
      if (!bill.isChangedInfo) return true
      bill.markNoteSent()
      try {
        const answer = await ExpenseApi.updateBillTransactionDetail({
          ...place,
          actualUsagePurposeID: bill.currentUsagePurpose?.id ?? bill.actualUsagePurposeID,
          billStatus: bill.currentStatus,
          budgetTypeSelect: bill.currentBudgetType?.id ?? bill.budgetTypeSelect,
          comment: bill.textComment,
        })
        if (!isSameSession()) return false
        self.holdBill(answer.data.data)
        load.settle()
        return true
      } catch {
        // The save may have worked although its response was lost or could not be read.
        return (await isFresh()) && !bill.isChangedInfo
      }
    },
  }))
  .actions((self) => ({
    /** Saves the review of a bill and closes its screen. If that fails, the user's changes stay. */
    async saveBill(place: Place) {
      const bill = self.billById(place.billId)
      if (!bill || self.isSaving) return
      const session = currentSession()
      const isStillHere = screenStaysInFront()
      self.setSaving(true)
      const isSaved = await self.sendReview(place, bill)
      if (session !== currentSession()) return
      self.setSaving(false)
      if (isSaved) {
        bill.resetFormData()
        self.followReview(place.transactionId, bill)
        if (isStillHere()) goBack()
      } else if (!isStillHere()) showSnackBar({ txMessage: 'general.somethingWentWrong' })
    },
  }))

export const createBillDetailStore = () => types.optional(BillDetailStore, {})
