import { runInAction } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { type AssetRecord, isInUse } from '../model/AssetRecord'
import type { useGetMyAsset } from './useGetMyAsset'

type Known = Pick<ReturnType<typeof useGetMyAsset>, 'assetList' | 'answeredAt'>

/**
 * Somebody may ask for an asset elsewhere while it is selected here: another request for it would be refused. `drop`
 * hears of such assets with each answer of the server since the page was opened; an older one may hold no longer.
 */
export function useBoundAssets(
  { assetList: { data: assets }, answeredAt }: Known,
  drop: (isBound: (asset: AssetRecord) => boolean) => void,
) {
  const [openedAt] = useState(Date.now)
  const latest = useRef(drop)
  latest.current = drop
  useEffect(() => {
    const bound = new Set(assets.filter((asset) => !isInUse(asset)).map(({ id }) => id))
    if (answeredAt >= openedAt && bound.size) latest.current(({ id }) => bound.has(id))
  }, [assets, answeredAt, openedAt])
}

export const deselectFrom =
  (selected: Map<string, AssetRecord>) => (isUnwanted: (asset: AssetRecord) => boolean) =>
    runInAction(() => {
      for (const [id, asset] of selected) if (isUnwanted(asset)) selected.delete(id)
    })
