import { navigate } from '@/foundation/navigation/navigationService'
import type { AssetAction, AssetRecord } from '../model/AssetRecord'

const FORMS = {
  return: 'assetReturnForm',
  transfer: 'assetTransferForm',
  lost: 'assetLostForm',
} as const satisfies Record<AssetAction, string>

/** Opens the request form with these assets. */
export const openRequest = (action: AssetAction, assets: AssetRecord[]) =>
  navigate(FORMS[action], { selectedAssets: assets })
