import { lotties } from './lotties'
import { tintLayers } from './tintLayers'

test('tinting the loading animation does not change the shared document', async () => {
  const document = await lotties.loading()
  const before = JSON.stringify(document)
  const tinted = tintLayers(document, [{ keypath: 'Pre-comp 1', color: '#ffffff' }])
  const colors = [...JSON.stringify(tinted).matchAll(/"c":\{"a":0,"k":(\[[^\]]+\])/g)].map(
    (match) => match[1],
  )
  expect(new Set(colors)).toEqual(new Set(['[1,1,1,1]']))
  expect(JSON.stringify(await lotties.loading())).toBe(before)
})

test('a tint also applies to the layers inside a named composition', async () => {
  const document = await lotties.expired()
  const tinted = tintLayers(document, [{ keypath: 'line 1', color: '#f00' }])
  const changed = tinted.assets.filter((asset, index) => {
    return JSON.stringify(asset) !== JSON.stringify(document.assets[index])
  })
  expect(changed.map((asset) => asset.id)).toEqual(['line 1'])
})
