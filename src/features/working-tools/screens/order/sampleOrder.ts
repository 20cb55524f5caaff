import type { AssetRecord } from '../../model/AssetRecord'

type OrderPerson = { userId: string; domain: string; displayName: string }

export type FulfillmentStage = {
  id: string
  updateAt: string
  title: string
  /** What the approver did. */
  desc: string
  /** "processing", "success" or "fail"; anything else is unknown. */
  status?: string
  approver: OrderPerson
}

export type AssetOrderRecord = {
  id: string
  orderName: string
  orderItems: AssetRecord[]
  createAt: string
  status: string
  totalQuantity: number
  /** In VND. */
  totalCost: number
  /** The newest first. */
  fulfillmentStages: FulfillmentStage[]
  estimateDate: string
  customer: OrderPerson
}

const now = new Date().toISOString()
const customer = { userId: 'sample-1', domain: 'sample.customer', displayName: 'Sample Customer' }
const approver = { userId: 'sample-2', domain: 'sample.approver', displayName: 'Sample Approver' }

const item = (id: string, typeName: string, displayName: string, cost: number): AssetRecord => ({
  id,
  modelId: `model-${id}`,
  typeName,
  displayName,
  description: typeName,
  type: 'Asset',
  status: 'in-use',
  department: 'Sample department',
  domain: customer.domain,
  receivedDate: '2024-01-15',
  thumbnail: 'https://files.example/sample.png',
  cost,
})

/** Sample data for the order screen, because the server has no API for orders yet. */
export const MOCK_ASSET_ORDER_DETAIL: AssetOrderRecord = {
  id: 'order-1',
  orderName: 'Sample order',
  orderItems: [
    item('1', 'Laptop', 'Sample laptop', 30_000_000),
    item('2', 'Monitor', 'Sample monitor', 8_000_000),
  ],
  createAt: '2024-01-10',
  status: 'in-progress',
  totalQuantity: 2,
  totalCost: 38_000_000,
  fulfillmentStages: [
    {
      id: 'stage-2',
      updateAt: now,
      title: 'Prepare the equipment',
      desc: 'Confirm',
      status: 'processing',
      approver,
    },
    {
      id: 'stage-1',
      updateAt: now,
      title: 'Approve the order',
      desc: 'Approve',
      status: 'success',
      approver,
    },
  ],
  estimateDate: now,
  customer,
}
