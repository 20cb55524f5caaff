import { runInAction } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { type AssetRecord, isInUse } from '../model/AssetRecord'
import type { useGetMyAsset } from './useGetMyAsset'

type Known = Pick<ReturnType<typeof useGetMyAsset>, 'assetList' | 'answeredAt'>

/**
 * Removes assets from a selection if they have a pending request, because the server would reject another
 * one. Calls `drop` with a test for such assets after each response. Responses from before the screen was
 * opened are ignored, because they may be outdated.
 */
export function useDropRequestedAssets(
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
