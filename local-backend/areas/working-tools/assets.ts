import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { createRandom } from '../../seed/random'
import { fileRequest } from '../work/requests'
import { tasksOf } from '../work/seed'
import { ALL_PRODUCTS, type Product } from './products'

const DAY = 86_400_000

/** The requests for an asset: code and name of the task's type. */
export const REQUESTS = {
  return: ['it_mua_tai_san', 'Return equipment'],
  transfer: ['it_chuyen_tai_san', 'Transfer equipment'],
  lost: ['it_mat_tai_san', 'Lost equipment'],
} satisfies Record<string, [string, string]>
export type RequestKind = keyof typeof REQUESTS

export type Asset = {
  code: string
  product: Product
  holder: ServerPerson
  received: number
  /** The pictures, the product's own first. */
  pictures: string[]
  /** 0 if the cost is unknown. */
  cost: number
  request?: { id: number; kind: RequestKind; newHolder?: ServerPerson }
}

type Order = { kind: RequestKind; assets: Asset[]; note: string; newHolder?: ServerPerson; time?: number }

/** Files one task for all assets of a request, and locks the assets until it is decided. */
export function orderFor(
  backend: Backend,
  creator: ServerPerson,
  { kind, assets, note, newHolder, time }: Order,
) {
  const { id } = fileRequest(backend, {
    creator,
    time,
    service: 'IT',
    type: REQUESTS[kind],
    title: REQUESTS[kind][1],
    description: newHolder ? `For ${newHolder.displayName}` : '',
    metas: {
      WorkflowID: '84',
      Note: note,
      ListAsset: assets.map(({ code, product }) => [
        { Key: 'loai_san_pham', Value: product.model, DisplayName: 'Product name' },
        { Key: 'ten_san_pham', Value: code, DisplayName: 'Asset code' },
        { Key: 'ma_san_pham', Value: product.type, DisplayName: 'Product type' },
      ]),
    },
  })
  for (const asset of assets) asset.request = { id, kind, newHolder }
  return id
}

/** The number of assets of a person. One person keeps the stock, and every ninth has none. */
const countOf = ({ domain }: ServerPerson, index: number, chance: (from: number, to: number) => number) => {
  if (domain === 'linh.nguyen') return 18
  if (domain === 'phuc.ly') return 36
  return index % 9 === 8 ? 0 : chance(6, 20)
}

const handedOut = kept((state) => {
  if (state.scenario === 'empty') return []
  const random = createRandom(41)
  const assets = state.people.flatMap((holder, person) => {
    const count = countOf(holder, person, random.int)
    const products = random.shuffle(ALL_PRODUCTS)
    return Array.from({ length: count }, (_, i): Asset => {
      const product = products[i % products.length]
      const extras = ['label', 'carton'].slice(0, [2, 0, 1][i % 3])
      return {
        code: `ZR-${product.type.slice(0, 2).toUpperCase()}-${String(10_000 + person * 100 + i)}`,
        product,
        holder,
        received: Date.now() - random.int(3, 1400) * DAY,
        pictures: product.picture && i % 7 !== 5 ? [product.picture, ...extras] : [],
        cost: i % 6 === 4 ? 0 : product.cost,
      }
    })
  })
  assets.sort((a, b) => b.received - a.received)
  return assets
})

/** Files the main demo user's requests for some of their assets. */
export function fileFirstOrders(backend: Backend) {
  const { byDomain } = backend.state
  const designer = byDomain.get('linh.nguyen')
  if (!designer) return
  const ask = (days: number, type: string, order: Omit<Order, 'assets'>) => {
    const asset = handedOut(backend).find(
      ({ holder, product }) => holder === designer && product.type === type,
    )
    if (asset) orderFor(backend, designer, { ...order, assets: [asset], time: Date.now() - days * DAY })
  }
  ask(6, 'Webcam', { kind: 'return', note: 'No longer use, the new screen has one' })
  ask(4, 'Monitor', { kind: 'transfer', note: 'Change user', newHolder: byDomain.get('bao.pham') })
  ask(2, 'Headset', { kind: 'lost', note: 'Left on the train to Hue' })
}

/** All assets with their holders. */
export function assetsOf(backend: Backend) {
  // Seeds the tasks first, because some assets are locked by a request.
  tasksOf(backend)
  return handedOut(backend)
}

/** Unlocks the assets of a decided request. If it was approved, they change the holder or are removed. */
export function settle(backend: Backend, taskId: number, isGranted: boolean) {
  const assets = assetsOf(backend)
  for (const asset of assets.filter(({ request }) => request?.id === taskId)) {
    const { newHolder } = asset.request!
    asset.request = undefined
    if (!isGranted) continue
    if (newHolder) Object.assign(asset, { holder: newHolder, received: Date.now() })
    else assets.splice(assets.indexOf(asset), 1)
  }
  assets.sort((a, b) => b.received - a.received)
}
