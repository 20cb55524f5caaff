import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const Lines = ({ amount }: { amount: number }) => (
  <Skeleton.List
    amount={amount}
    separatorSize="tiny"
    template={<Skeleton height={10} width={deviceWidth * 0.9} />}
  />
)
const Heading = () => <Skeleton height={20} width={deviceWidth * 0.5} />

const DeptInfoSke = () => (
  <View style={styles.block}>
    <Heading />
    <Lines amount={2} />
    <Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />
  </View>
)

export const DepartmentScreenSkeleton = () => (
  <View style={styles.page}>
    <Lines amount={5} />
    <Heading />
    <Skeleton.List amount={4} template={<DeptInfoSke />} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, gap: Spacing.L, padding: Spacing.L, overflow: 'hidden', backgroundColor: Colors.white_01 },
  block: { gap: Spacing.XS },
})
