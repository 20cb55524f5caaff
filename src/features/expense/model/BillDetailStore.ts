import { getSnapshot, types } from 'mobx-state-tree'
import { goBack, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { getRootStore } from '@/foundation/state/getRootStore'
import { ExpenseApi } from '../api/ExpenseApi'
import type { ServerBillDetail } from '../api/serverRecords'
import { ExpenseHelper } from '../services/ExpenseHelper'
import { type BillDetail, BillDetailModel } from './BillDetailModel'

type Place = { transactionId: number; billId: number }

/** The bills that were opened, each with its review. */
export const BillDetailStore = types
  .model('BillDetailStore', { bills: types.map(BillDetailModel) })
  .volatile(() => ({
    /** Grows with every sign-out: what was asked for before is for nobody any more. */
    visit: 0,
    isSaving: false,
  }))
  .views((self) => ({
    billById: (id: number) => self.bills.get(String(id)),
  }))
  .actions((self) => ({
    setSaving(isSaving: boolean) {
      self.isSaving = isSaving
    },
    /** What the person has changed meanwhile stays. */
    holdBill(answer: ServerBillDetail) {
      const isEdited = self.billById(answer.id)?.isChangedInfo
      const bill = self.bills.put(ExpenseHelper.formatBillDetail(answer))
      if (!isEdited) bill.resetFormData()
      return bill
    },
    resetStore() {
      self.bills.clear()
      self.visit += 1
      self.isSaving = false
    },
  }))
  .actions((self) => ({
    /** Fails when the bill cannot be had. */
    async fetchBill(place: Place) {
      const { visit } = self
      const answer = await ExpenseApi.getBillTransactionDetail(place)
      if (self.visit === visit) self.holdBill(answer.data.data)
    },
    /** The transaction, its list of bills and the task that stands for it tell the same as the saved bill. */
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
    /** Saves the review of a bill and leaves its screen. What is refused stays as it was written. */
    async saveBill(place: Place) {
      const { visit } = self
      const bill = self.billById(place.billId)
      if (!bill || self.isSaving) return
      const isStillHere = screenStaysInFront()
      self.setSaving(true)
      try {
        const answer = await ExpenseApi.updateBillTransactionDetail({
          ...place,
          actualUsagePurposeID: bill.currentUsagePurpose?.id ?? bill.actualUsagePurposeID,
          billStatus: bill.currentStatus,
          budgetTypeSelect: bill.currentBudgetType?.id ?? bill.budgetTypeSelect,
          comment: bill.textComment,
        })
        if (self.visit !== visit) return
        const saved = self.holdBill(answer.data.data)
        saved.resetFormData()
        self.followReview(place.transactionId, saved)
        if (isStillHere()) goBack()
      } catch {
        // The form stays and can be sent again.
      } finally {
        if (self.visit === visit) self.setSaving(false)
      }
    },
  }))

export const createBillDetailStore = () => types.optional(BillDetailStore, {})
