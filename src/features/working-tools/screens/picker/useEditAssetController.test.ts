import type { AssetRecord } from '../../model/AssetRecord'
import { initEditAssetState } from './useEditAssetController'

const asset = (id: string, status = 'in-use') => ({ id, status }) as AssetRecord
const [a, b, c, pending] = [asset('a'), asset('b'), asset('c'), asset('d', 'lost')]

function open(...handedIn: AssetRecord[]) {
  const controller = initEditAssetState()
  controller.initSelectedAssets(handedIn)
  return { ...controller, chosen: () => [...controller.state.selectedAssets.keys()].join('') }
}

test.each([
  ['fewer selected than listed assets selects all of them', [a], [a, b, pending], 'ab'],
  ['all listed assets selected deselects them', [a, b], [a, b, pending], ''],
  ['as many selected as listed assets keeps the one that is not listed', [a, c], [a, b], 'c'],
  ['more selected than listed assets keeps all of them', [a, b, c], [a], 'abc'],
])('onSelectAll with %s', (_, handedIn, shown, left) => {
  const { onSelectAll, chosen, isUnsaved } = open(...handedIn)
  onSelectAll(shown)
  expect([chosen(), isUnsaved()]).toEqual([left, false])
})

test('isUnsaved is true after an available asset was pressed, but not for an empty selection', () => {
  const { onPressOverView, chosen, isUnsaved } = open(a, b)
  onPressOverView(pending)
  expect([chosen(), isUnsaved()]).toEqual(['ab', false])
  onPressOverView(a)
  expect([chosen(), isUnsaved()]).toEqual(['b', true])
  onPressOverView(b)
  expect(isUnsaved()).toBe(false)
})
