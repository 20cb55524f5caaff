import { formatThousandSeparator } from '@/foundation/helpers/figures'
import type { TextKey } from '@/i18n/textKeys'
import { readJsonList, readJsonRecord } from './readJson'

export type PurchaseLine = {
  category?: string | null
  lineDescription?: string | null
  quantity?: number | string | null
  uom?: string | null
  price?: number | string | null
  amount?: number | string | null
}

/** The fields that are shown for every line, in this order. */
export const PURCHASE_DETAIL = ['description', 'quantity', 'unit', 'cost', 'amount'] as const

const grouped = (value: PurchaseLine['price']) =>
  value === null || value === undefined ? '' : formatThousandSeparator(value, ',')

const rows: Record<
  string,
  { title: TextKey; value: (line: PurchaseLine) => string | number | null | undefined }
> = {
  description: { title: 'work.item', value: (line) => line.lineDescription },
  quantity: { title: 'workingTool.quantity', value: (line) => line.quantity },
  unit: { title: 'work.unit', value: (line) => line.uom },
  cost: { title: 'work.cost', value: (line) => grouped(line.price) },
  amount: { title: 'work.amount', value: (line) => grouped(line.amount) },
}

export const getPurchaseInfoTitle = (key: string): TextKey => rows[key]?.title ?? 'work.unit'
export const getPurchaseInfoValue = (key: string, line: PurchaseLine) => rows[key]?.value(line) ?? ''

/** The lines of a purchase request, or undefined if the details cannot be read. */
export const purchaseLinesOf = (details: unknown) => {
  const lines = readJsonRecord<{ distribution?: unknown }>(details)?.distribution
  return lines ? readJsonList<PurchaseLine | null>(lines).filter((line) => line !== null) : undefined
}
