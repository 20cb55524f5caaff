import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Spacing } from '@/design-system/theme/tokens'

/** Stands where assets will be. */
export const assetSkeleton = (
  <Skeleton.List amount={10} template={<Skeleton.Overview />} containerStyle={{ padding: Spacing.L }} />
)
