import type { AssetItem, TaskRecord } from '../../model/TaskRecord'
import type { PurchaseLine } from '../../services/purchases'

export type RequestProps = {
  item: TaskRecord
  /** In the language of the app. */
  title: string
  /** Given by cards, which show less than a detail. */
  onPress?: () => void
}

export type RequestContentProps = {
  data: TaskRecord
  onPress?: () => void
  /** A photo by its place, or the picture of a filled-in form by its address. */
  onPressImage?: (index: number, address?: string) => void
  onSeeAll?: (items: AssetItem[]) => void
  onSeePurchase?: (lines?: PurchaseLine[]) => void
}
