import type { AssetItem, TaskRecord } from '../../model/TaskRecord'
import type { PurchaseLine } from '../../services/purchases'

export type RequestProps = {
  item: TaskRecord
  /** The title in the language of the app. */
  title: string
  /** Set on cards, which show less than the detail screen. */
  onPress?: () => void
}

export type RequestContentProps = {
  data: TaskRecord
  onPress?: () => void
  /** Opens the photo at `index`, or the image at the URL `address`. */
  onPressImage?: (index: number, address?: string) => void
  onSeeAll?: (items: AssetItem[]) => void
  onSeePurchase?: (lines?: PurchaseLine[]) => void
}
