import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { SearchScreenType } from '../../model/SearchVisit'

type Props = { type: string; screenType: SearchScreenType }

/** A hit that is still on its way, in the shape of its kind. */
export function GLSSkeletonItem({ type, screenType }: Props) {
  if (screenType === 'suggestion') {
    return <Skeleton.Overview isRoundedImage style={type === 'all' ? styles.sides : styles.around} />
  }
  switch (type) {
    case 'GROUPS':
      return <Skeleton.Feed />
    case 'myTask':
    case 'myForm':
      return <Skeleton.Task />
    case 'event':
      return <Skeleton.Overview imageSize={deviceWidth / 4} style={styles.around} />
    default: {
      const isSquare = type === 'WIKI' || type === 'request_portal'
      return <Skeleton.Overview isRoundedImage={!isSquare} style={styles.around} />
    }
  }
}

const styles = StyleSheet.create({
  around: { padding: Spacing.L },
  sides: { paddingHorizontal: Spacing.L },
})
