import { apiClient } from '@/foundation/http/apiClient'
import { inPath } from '@/foundation/http/inPath'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { BillStatus, ExpenseStatus, TransactionAction } from '../model/records'
import type {
  ServerActivity,
  ServerBillDetail,
  ServerBillPage,
  ServerInspectCostRule,
  ServerServiceType,
  ServerStep,
  ServerTransaction,
  ServerTransactionCost,
  ServerTransactionPage,
} from './serverRecords'

const ME = '/expense/v1/me'
const detailOf = (id: number) => `${ME}/transaction/detail/${inPath(id)}`
const transactionOf = (id: number) => `${ME}/transaction/${inPath(id)}`

const whole = { autoHandleDataField: false }
const allServices = { ...whole, params: { page: 0, size: -1 } }
const withActions = { isFlowActions: true }

/** Pages count from 0. */
export type TransactionQuery = {
  page: number
  size: number
  transactionStatus: readonly ExpenseStatus[]
  serviceTypes: readonly number[]
  needMyAction?: true
  /** Account names, joined by commas. */
  owner?: string
  cycle?: 'duration'
  cycleStartTime?: string
  cycleEndTime?: string
  search?: string
}

/** Pages count from 0. */
export type BillQuery = {
  transactionId: number
  page: number
  size: number
  services?: readonly number[]
  billStartTime?: string
  billEndTime?: string
  minTotalAmount?: number
  maxTotalAmount?: number
  search?: string
}

export type WorkflowAction = {
  flowStepId: number
  action: TransactionAction
  delegateToDomain?: string
  note: string
  isDeductedSalary?: boolean
  attachments?: { name?: string; url?: string }[]
}

type BillPath = { transactionId: number; billId: number }
export type BillChanges = {
  actualUsagePurposeID?: number | null
  billStatus?: BillStatus | null
  budgetTypeSelect?: number | null
  comment?: string
}

/** Every method returns the whole response envelope: the payload is in `data.data`. */
export const ExpenseApi = {
  getServiceTypes: () => apiClient.get<{ data: ServerServiceType[] }>(`${ME}/service-type`, allServices),
  getServiceTypesDetail: () => apiClient.get<{ data: ServerServiceType[] }>(`${ME}/service`, allServices),

  getMyTransactions: ({ transactionStatus, serviceTypes, ...query }: TransactionQuery) =>
    apiClient.get<ServerTransactionPage>(`${ME}/transaction`, {
      ...whole,
      params: {
        ...query,
        transactionStatus: transactionStatus.join(','),
        serviceTypes: serviceTypes.join(','),
        ...withActions,
      },
    }),
  getTransactionDetail: ({ id }: { id: number }) =>
    apiClient.get<{ data: ServerTransaction }>(detailOf(id), { ...whole, params: withActions }),
  getTransactionHistorySteps: ({ transactionId }: { transactionId: number }) =>
    apiClient.get<{ data: { steps: ServerStep[]; activity: ServerActivity[] } }>(
      `${detailOf(transactionId)}/flow`,
      whole,
    ),
  getCostByTransaction: ({ transactionId }: { transactionId: number }) =>
    apiClient.get<{ data: ServerTransactionCost }>(`${transactionOf(transactionId)}/view-cost`, whole),
  getInspectCostRule: ({ transactionId }: { transactionId: number }) =>
    apiClient.get<{ data: ServerInspectCostRule }>(
      `${transactionOf(transactionId)}/inspect-cost-rule`,
      whole,
    ),

  getChildTransByParent: ({ transactionId, services, ...query }: BillQuery) =>
    apiClient.get<ServerBillPage>(`${detailOf(transactionId)}/transaction-detail`, {
      ...whole,
      params: { ...query, services: services?.join(',') },
    }),
  getBillTransactionDetail: ({ transactionId, billId }: BillPath) =>
    apiClient.get<{ data: ServerBillDetail }>(
      `${transactionOf(transactionId)}/transaction-detail/detail/${inPath(billId)}`,
      whole,
    ),
  updateBillTransactionDetail: ({ transactionId, billId, ...changes }: BillPath & BillChanges) =>
    apiClient.put<{ data: ServerBillDetail }>(
      `${transactionOf(transactionId)}/transaction-detail/${inPath(billId)}`,
      changes,
      whole,
    ),

  /** The server can reject the action with status 200 and a response without `data`. */
  doActionWorkflow: ({
    flowStepId,
    action,
    delegateToDomain,
    note,
    isDeductedSalary = false,
    attachments,
  }: WorkflowAction) =>
    apiClient.post<{ data?: { transactionID?: number; status?: ServerTransaction['status'] } }>(
      '/expense/v1/workflow/process-step',
      {
        stepInstanceID: flowStepId,
        action,
        to: delegateToDomain,
        comment: note,
        isDeductedSalary,
        attachments,
      },
      whole,
    ),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    ExpenseApi: typeof ExpenseApi
  }
}
registerApis({ ExpenseApi })
