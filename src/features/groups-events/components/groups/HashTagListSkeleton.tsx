import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const WIDTH = deviceWidth - 2 * Spacing.L

export const HashtagItemSkeleton = () => (
  <View>
    <Skeleton width={WIDTH} height={20} />
    <SizedBox height={Spacing.XS} />
    <Skeleton width={WIDTH / 2} height={14} />
  </View>
)

export const HashTagListSkeleton = () => (
  <Skeleton.List amount={20} template={<HashtagItemSkeleton />} containerStyle={styles.frame} />
)

const styles = StyleSheet.create({ frame: { padding: Spacing.L, backgroundColor: Colors.white_01 } })
