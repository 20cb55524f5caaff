import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { SearchScreenType } from '../../model/SearchVisit'
import { viewOf } from '../hitViews'

type Props = { type: string; screenType: SearchScreenType }

/** Placeholder for a hit of one source while it loads. */
export function GLSSkeletonItem({ type, screenType }: Props) {
  if (screenType === 'suggestion') {
    return <Skeleton.Overview isRoundedImage style={type === 'all' ? styles.sides : styles.around} />
  }
  return viewOf(type)?.outline ?? <Skeleton.Overview isRoundedImage style={styles.around} />
}

const styles = StyleSheet.create({
  around: { padding: Spacing.L },
  sides: { paddingHorizontal: Spacing.L },
})
