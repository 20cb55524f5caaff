import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Spacing } from '@/design-system/theme/tokens'

/** The placeholder while assets are loading. */
export const assetSkeleton = (
  <Skeleton.List amount={10} template={<Skeleton.Overview />} containerStyle={{ padding: Spacing.L }} />
)
