import { renderHook } from '@testing-library/react-native'
import type { AssetRecord } from '../model/AssetRecord'
import { deselectFrom, useDropRequestedAssets } from './useDropRequestedAssets'

const asset = (id: string, status: string) => ({ id, status }) as AssetRecord

test('an asset with a pending request is deselected, but not because of an outdated response', () => {
  const selected = new Map(['a', 'b'].map((id) => [id, asset(id, 'in-use')]))
  const known = (answeredAt: number) => ({
    assetList: { data: [asset('a', 'return'), asset('b', 'in-use')] },
    answeredAt,
  })
  const { rerender } = renderHook(
    (answer: ReturnType<typeof known>) => useDropRequestedAssets(answer, deselectFrom(selected)),
    {
      initialProps: known(Date.now() - 1000),
    },
  )
  expect([...selected.keys()]).toEqual(['a', 'b'])
  rerender(known(Date.now() + 1000))
  expect([...selected.keys()]).toEqual(['b'])
})
