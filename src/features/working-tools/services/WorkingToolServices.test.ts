import { EFormService } from '@/features/request-forms'
import { WorkServices } from '@/features/work'
import { apiClient } from '@/foundation/http/apiClient'
import { networkBuilder } from '@/foundation/http/networkBuilder'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { areAsked, WorkingToolServices } from './WorkingToolServices'

const backend = withLocalBackend()
const ALL = { keyword: '', page: 0, limit: 30 }
const listed = (RequestType?: string | null, COMPONENTID: number | null = 7) => ({
  RESOURCENAME: 'LT-1',
  COMPONENTID,
  RequestType,
})
const answer = (data: unknown) =>
  jest.spyOn(networkBuilder, 'request').mockResolvedValueOnce({ data: { data } })

test('getMyAsset lists the assets of the user, and getAssetDetail returns one of them', async () => {
  await backend.signIn('linh.nguyen')
  const requests = await WorkServices.getRequestList({ page: 0, pageSize: 200, keyWord: '', status: 'all' })
  const { data, categories, total } = await WorkingToolServices.getMyAsset(ALL)
  expect([data.length, total, categories.length >= 7]).toEqual([18, 18, true])
  expect(new Set(data.map(({ status }) => status))).toEqual(new Set(['in-use', 'return', 'transfer', 'lost']))
  // The pending requests are in the list even if the assets have never been loaded.
  const pending = data.flatMap(({ requestId }) => (requestId ? [Number(requestId)] : []))
  expect(requests?.data.map(({ id }) => Number(id))).toEqual(expect.arrayContaining(pending))
  expect((await backend.requests('/integration/api/it'))[0].query).toEqual({
    keyword: '',
    page: '0',
    pageSize: '30',
    orderBy: 'receivedDate',
    categoryType: '',
  })

  const asset = data.find(({ status }) => status === 'return')!
  const detail = await WorkingToolServices.getAssetDetail(asset)
  expect(detail).toMatchObject({
    status: 'Return',
    requestId: asset.requestId,
    ResourceModel: asset.displayName,
  })
  expect(await WorkingToolServices.getAssetDetail({ ...asset, id: 'ZR-0' })).toBeUndefined()
})

test.each([
  ['a pending request', [listed('Return')], ['return']],
  ['nothing pending', [listed(), listed(null), listed('')], ['in-use', 'in-use', 'in-use']],
  ['one asset without a model id', [listed(), listed(null, null)], ['in-use']],
  ['no assets at all', undefined, []],
])('getMyAsset handles a response with %s', async (_, Assets, statuses) => {
  answer({ Assets, PageCount: 1, Total: 9 })
  const page = await WorkingToolServices.getMyAsset(ALL)
  expect(page.data.map(({ status }) => status)).toEqual(statuses)
  expect([page.categories, page.total]).toEqual([[], 9])
})

test.each([
  [undefined, []],
  ['[]', []],
  ['["a.png","b.png"]', ['a.png', 'b.png']],
  ['a.png', []],
  ['null', []],
])('getAssetDetail parses the gallery %j', async (Galleries, paths) => {
  answer({ Galleries })
  const detail = await WorkingToolServices.getAssetDetail({ modelId: '7', id: 'LT-1' })
  expect(detail?.thumbnails.map(({ path }) => path)).toEqual(paths)
})

test('an asset can have only one pending request at a time', async () => {
  const lists = async (domain: string) => {
    await backend.signIn(domain)
    return (await WorkingToolServices.getMyAsset(ALL)).data
  }
  const decide = async (how: 'approve' | 'reject', id: string) => {
    const taskId = (await lists('linh.nguyen')).find((asset) => asset.id === id)?.requestId
    await backend.signIn('khoa.le')
    await apiClient.post(`/integration/api/zuridor/task/${how}`, { taskId, note: '' })
    return (await lists('linh.nguyen')).find((asset) => asset.id === id)?.status
  }
  const [first, second] = (await lists('linh.nguyen')).filter(({ status }) => status === 'in-use')

  await EFormService.submitLostAssetRequest({ assets: [first], note: 'On the bus' })
  expect([await areAsked('lost', [first]), await areAsked('return', [first])]).toEqual([true, false])
  await expect(EFormService.submitReturnAssetRequest({ assets: [second, first], note: '' })).rejects.toThrow()
  expect(await decide('reject', first.id)).toBe('in-use')

  const transferTo = { domain: 'bao.pham' }
  await EFormService.submitTransferAssetRequest({ assets: [first], note: '', transferTo })
  expect(await decide('approve', first.id)).toBeUndefined()
  expect((await lists('bao.pham')).map(({ id }) => id)).toContain(first.id)
})
