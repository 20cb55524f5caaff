import type { AssetRecord } from '../../model/AssetRecord'
import { createController, initEditAssetState } from './useEditAssetController'

const asset = (id: string, status = 'in-use') => ({ id, status }) as AssetRecord
const [a, b, c, pending] = [asset('a'), asset('b'), asset('c'), asset('d', 'lost')]

function open(...handedIn: AssetRecord[]) {
  const controller = createController(initEditAssetState())
  controller.initSelectedAssets(handedIn)
  return { ...controller, chosen: () => [...controller.state.selectedAssets.keys()].join('') }
}

test.each([
  ['fewer than are shown: all of them come in', [a], [a, b, pending], 'ab'],
  ['exactly those that are shown: they go', [a, b], [a, b, pending], ''],
  ['as many, one of them out of sight: that one stays', [a, c], [a, b], 'c'],
  ['more than are shown', [a, b, c], [a], 'abc'],
])('selecting all with %s', (_, handedIn, shown, left) => {
  const { onSelectAll, chosen, isUnsaved } = open(...handedIn)
  onSelectAll(shown)
  expect([chosen(), isUnsaved()]).toEqual([left, false])
})

test('only a ticked row is a change, and only while something is selected', () => {
  const { onPressOverView, chosen, isUnsaved } = open(a, b)
  onPressOverView(pending)
  expect([chosen(), isUnsaved()]).toEqual(['ab', false])
  onPressOverView(a)
  expect([chosen(), isUnsaved()]).toEqual(['b', true])
  onPressOverView(b)
  expect(isUnsaved()).toBe(false)
})
