import type { Context } from 'hono'
import { type AppEnv, bodyOf, data, numberQuery, type Routes, refuse } from '../../backend'
import { fold } from '../../fold'
import { whenDecided } from '../work/requests'
import { whenSeeded } from '../work/seed'
import { type Asset, assetsOf, fileFirstOrders, orderFor, type RequestKind, settle } from './assets'

const ASSET = '/integration/api/it/working-tools/asset'

type Body = { note: string; transferTo: string; listAssets: { AssetName: string; AssetModelID: string }[] }

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
const dateOf = (time: number) => new Date(time).toISOString()

/** Routes for a user's company devices, and for requests about them. */
export const workingToolsRoutes: Routes = (app, backend) => {
  whenSeeded(backend, () => fileFirstOrders(backend))
  whenDecided(backend, 'IT', ({ task, outcome }) => settle(backend, task.id, outcome === 'approved'))

  const ownOf = (c: Context<AppEnv>) => assetsOf(backend).filter(({ holder }) => holder === c.get('user'))
  const picture = (name: string) => backend.state.media(`devices/${name}.svg`)
  const pendingOf = ({ request }: Asset) => ({
    RequestType: request ? capital(request.kind) : null,
    RequestID: request?.id ?? null,
  })

  app.get(ASSET, (c) => {
    const { keyword = '', categoryType = '' } = c.req.query()
    const own = ownOf(c)
    const wanted = fold(keyword.trim())
    const found = own.filter(
      ({ code, product }) =>
        (!categoryType || product.type === categoryType) &&
        fold(`${code} ${product.model} ${product.type}`).includes(wanted),
    )
    const size = numberQuery(c, 'pageSize', 30) || 30
    const start = numberQuery(c, 'page', 0) * size
    return data(c, {
      Assets: found.slice(start, start + size).map((asset) => ({
        RESOURCENAME: asset.code,
        COMPONENTID: asset.product.modelId,
        COMPONENTNAME: asset.product.model,
        COMPONENTTYPEDESCRIPTION: asset.product.maker,
        COMPONENTTYPENAME: asset.product.type,
        DEPTNAME: asset.holder.department,
        TYPE: 'Asset',
        UserName: asset.holder.domain,
        receivedDate: dateOf(asset.received),
        Thumbnail: asset.pictures.length ? picture(asset.pictures[0]) : null,
        Cost: asset.cost,
        ...pendingOf(asset),
      })),
      Category: [...new Set(own.map(({ product }) => product.type))].sort(),
      PageCount: Math.ceil(found.length / size),
      Total: found.length,
    })
  })

  app.get(`${ASSET}/:modelId/:code`, (c) => {
    const { modelId, code } = c.req.param()
    const asset = ownOf(c).find((each) => each.code === code && String(each.product.modelId) === modelId)
    if (!asset) return refuse(c, 404, 'There is no such asset')
    const { product, holder, received, cost, pictures } = asset
    return data(c, {
      ResourceModel: product.model,
      ResourceType: product.type,
      ResourceTypeID: product.typeId,
      ResourceTypeDescription: product.maker,
      ManufacturerName: product.maker,
      ComponentField: product.fields,
      ProductPageDescription: product.page === undefined ? null : `${product.type} page`,
      Specs: product.page ?? null,
      GeneralAssetInfo: {
        AcquitionDate: dateOf(received),
        WarrantyExpiryDate: product.picture ? dateOf(received + 3 * 365 * 86_400_000) : null,
      },
      Cost: cost,
      OwnerAccount: holder.domain,
      Deparment: holder.department,
      Galleries: pictures.length ? JSON.stringify(pictures.map(picture)) : '',
      ...pendingOf(asset),
    })
  })

  for (const kind of ['return', 'transfer', 'lost'] satisfies RequestKind[]) {
    app.post(`${ASSET}/${kind}`, async (c) => {
      const { note = '', transferTo = '', listAssets = [] } = await bodyOf<Body>(c)
      const user = c.get('user')
      const own = ownOf(c)
      const assets = listAssets.map(({ AssetName, AssetModelID }) =>
        own.find(({ code, product }) => code === AssetName && String(product.modelId) === AssetModelID),
      )
      const free = [...new Set(assets)].filter((asset) => asset !== undefined && !asset.request) as Asset[]
      if (!free.length || free.length < listAssets.length) {
        return refuse(c, 409, 'An asset is not yours, or a request for it is being processed')
      }
      const newHolder = backend.state.byDomain.get(transferTo)
      if (kind === 'transfer' && (!newHolder || newHolder === user)) {
        return refuse(c, 400, 'Nobody else is named to whom the assets go')
      }
      return data(c, { id: orderFor(backend, user, { kind, assets: free, note, newHolder }) })
    })
  }
}
