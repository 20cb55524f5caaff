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

/** What is told of one IT item. The workflow decides what the fields are called. */
export const AssetRows = ({ asset, workflowId, linkKey }: AssetRowsProps) =>
  asset.map(({ Key, Value, DisplayName }, index) => (
    <DeviceRequestItem
      key={index}
      title="work.itAssetType"
      txTitleOption={{ context: `${Key}_${workflowId}`, defaultValue: DisplayName ?? Key }}
      value={Value}
      link={linkKey === Key}
    />
  ))

/** What is told of one line of a purchase. */
export const PurchaseRows = ({ line }: { line: PurchaseLine }) =>
  PURCHASE_DETAIL.map((key) => (
    <DeviceRequestItem key={key} title={getPurchaseInfoTitle(key)} value={getPurchaseInfoValue(key, line)} />
  ))
