import type { AssetField } from '../../model/TaskRecord'
import {
  getPurchaseInfoTitle,
  getPurchaseInfoValue,
  PURCHASE_DETAIL,
  type PurchaseLine,
} from '../../services/purchases'
import { DeviceRequestItem } from './DeviceRequestItem'

type AssetRowsProps = {
  asset: readonly AssetField[]
  workflowId: string
  /** The key of a field whose value is a link. */
  linkKey?: string
}

/** The fields of one IT item. Their labels depend on the workflow. */
export const AssetRows = ({ asset, workflowId, linkKey }: AssetRowsProps) =>
  asset.map(({ Key, Value, DisplayName }, index) => (
    <DeviceRequestItem
      key={index}
      title="work.itAssetType"
      txTitleOption={{ context: `${Key}_${workflowId}`, defaultValue: DisplayName || Key }}
      value={Value}
      link={linkKey === Key}
    />
  ))

/** The fields of one line of a purchase. */
export const PurchaseRows = ({ line }: { line: PurchaseLine }) =>
  PURCHASE_DETAIL.map((key) => (
    <DeviceRequestItem key={key} title={getPurchaseInfoTitle(key)} value={getPurchaseInfoValue(key, line)} />
  ))
