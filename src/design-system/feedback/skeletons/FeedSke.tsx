import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'
import { SkeletonList } from './SkeletonList'

export type FeedSkeProps = { style?: StyleProp<ViewStyle>; isActiveAnimations?: boolean }

/** Placeholder for a post. */
export const FeedSke = memo(function FeedSke({ style, isActiveAnimations: isActive = true }: FeedSkeProps) {
  return (
    <View style={[styles.post, style]}>
      <View style={GlobalStyle.row}>
        <BaseSkeleton width={36} height={36} borderRadius={36} isActive={isActive} />
        <SizedBox width={8} />
        <View>
          <View style={GlobalStyle.row}>
            <BaseSkeleton width={70} height={12} isActive={isActive} />
            <SizedBox width={20} />
            <BaseSkeleton width={106} height={12} isActive={isActive} />
          </View>
          <SizedBox height={8} />
          <BaseSkeleton width={56} height={12} isActive={isActive} />
        </View>
      </View>
      <SizedBox height={10} />
      <SkeletonList amount={4} template={<BaseSkeleton width={deviceWidth - 32} isActive={isActive} />} />
    </View>
  )
})

const styles = StyleSheet.create({
  post: { backgroundColor: Colors.white_01, padding: Spacing.L, overflow: 'hidden' },
})
