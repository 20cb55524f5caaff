import { apiClient } from '@/foundation/http/apiClient'
import { inPath } from '@/foundation/http/inPath'
import { registerApis } from '@/foundation/registries/apiRegistry'

type ServerNames = { multiLang?: Partial<Record<string, { name?: string }>> }

/** A bill as the lists of a transaction hold it. */
export type ServerBill = {
  id: number
  totalCost?: number | string | null
  currency?: string | null
  billStatus?: string | null
  descr?: string | null
  service?: ServerNames | null
  actualUsagePurpose?: ServerNames | null
}
export type ServerBillPage = { data?: ServerBill[]; total?: number; pages?: number }

/** What one person may spend in one cycle, and has spent; more is sent than is named here. */
export type ServerTransaction = { id: number; status: string }

/** Pages count from 0. */
export type BillQuery = {
  transactionId: number
  page: number
  size: number
  services?: number[]
  [filter: string]: unknown
}

/** Every answer arrives whole, its payload in `data.data`. */
export const ExpenseApi = {
  getTransactionDetail: ({ id }: { id: number }) =>
    apiClient.get<{ data?: ServerTransaction }>(`/expense/v1/me/transaction/detail/${inPath(id)}`, {
      params: { isFlowActions: true },
      autoHandleDataField: false,
    }),
  getChildTransByParent: ({ transactionId, services, ...params }: BillQuery) =>
    apiClient.get<ServerBillPage>(
      `/expense/v1/me/transaction/detail/${inPath(transactionId)}/transaction-detail`,
      { params: { ...params, services: services?.join(',') }, autoHandleDataField: false },
    ),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    ExpenseApi: typeof ExpenseApi
  }
}
registerApis({ ExpenseApi })
