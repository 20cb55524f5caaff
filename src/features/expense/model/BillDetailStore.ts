import { types } from 'mobx-state-tree'

export const BillDetailStore = types.model('BillDetailStore', {})

export const createBillDetailStore = () => types.optional(BillDetailStore, {})
