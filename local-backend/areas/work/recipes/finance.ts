import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { cycleOf } from '../../expense/cycles'
import { amount, DAY, day, files, grouped, page, pick, type Recipe } from '../pen'
import * as say from '../sentences'

const capture = readFileSync(join(__dirname, '../form-capture.png')).toString('base64')

export const payment: Recipe = {
  service: 'EForm',
  team: 'finance',
  write: (pen) => ({
    type: ['eform_payment_request', 'Payment request'],
    title: 'Payment request',
    description: JSON.stringify({
      'Total amount': amount(pen, 20, 9000),
      'Currency unit': 'VND',
      Reason: pick(pen, say.REASONS),
      Department: pen.creator.department,
      'Cost centre': `${pen.creator.departmentCode}-${pen.random.int(100, 999)}`,
      Date: day(pen.time + 9 * DAY),
      Remarks: '',
    }),
    metas: {
      Version: '2',
      RequestID: String(pen.id),
      Capture: capture,
      Attachments: JSON.stringify(JSON.stringify(files(pen, 'name'))),
      SeeDetail: page(pen, 'eform'),
    },
  }),
}

export const stationery: Recipe = {
  service: 'EForm',
  team: 'workplace',
  write: (pen) => ({
    type: ['eform_stationery_request', 'Stationery request'],
    title: 'Stationery request',
    description: pick(pen, say.PAYMENT),
    metas: {
      RequestID: String(pen.id),
      Amount: `${grouped(amount(pen, 5, 400))} VND`,
      SeeDetail: page(pen, 'eform'),
    },
  }),
}

export const purchase: Recipe = {
  service: 'ERP',
  team: 'finance',
  write: (pen) => {
    const lines = pen.random.int(1, 4)
    const distribution = pen.random
      .sample(
        [
          ['Furniture', 'Oak table, 240 × 100', 'piece'],
          ['Furniture', 'Stacking chair, grey', 'piece'],
          ['Lighting', 'Pendant lamp, warm white', 'piece'],
          ['Vehicles', 'Brake pads, front axle', 'set'],
          ['Services', 'Delivery and assembly', ''],
        ],
        lines,
      )
      .map(([category, lineDescription, uom]) => {
        const quantity = pen.random.int(1, 12)
        const price = pen.random.int(12, 1900) * 1000
        return { category, lineDescription, quantity, uom, price, amount: price * quantity }
      })
    return {
      type: ['erp_purchase', 'Task'],
      title: 'Purchase requisition',
      description: pick(pen, say.PURCHASE),
      metas: {
        RequestID: `PR-${pen.id}`,
        AmountText: String(distribution.reduce((sum, line) => sum + line.amount, 0)),
        CurrencyCode: 'VND',
        Details: { distribution, fileList: files(pen, 'fileName') },
        SeeDetail: page(pen, 'erp'),
      },
    }
  },
}

export const expense: Recipe = {
  service: 'EXPENSE',
  team: 'finance',
  write: (pen) => ({
    type: ['expense_transaction', 'Expense'],
    title: 'Expense',
    description: pick(pen, say.TRIP),
    metas: {
      RequestID: String(pen.id - 41_000),
      ExpenseCycle: cycleOf(pen.time),
      ExpiredTime: new Date(pen.time + pen.random.int(4, 40) * DAY)
        .toISOString()
        .slice(0, 16)
        .replace('T', ' '),
      ServiceTypeName: pen.random.pick(['Taxi', 'Bus', 'Post office']),
      AssetType: 'Company card',
      TotalQuotaAmount: String(amount(pen, 200, 900)),
      TotalUseAmount: String(pen.random.chance(0.1) ? 0 : amount(pen, 20, 1000)),
      FlowActions: ['approve', 'reject', 'delegate'],
    },
  }),
}
