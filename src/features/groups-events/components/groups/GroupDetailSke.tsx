import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { groupHeaderSizes } from './groupHeaderSizes'

const { cover, avatar, button, chip } = groupHeaderSizes

/** Placeholder for `GroupDetailHeader` while the group loads. */
export const GroupDetailSke = () => (
  <View style={styles.frame}>
    <Skeleton width={deviceWidth} height={cover} borderRadius={0} />
    <View style={styles.body}>
      <View style={styles.avatar}>
        <Skeleton width={avatar} height={avatar} borderRadius={avatar / 2} />
      </View>
      <SizedBox height={Spacing.XS} />
      <Skeleton width={deviceWidth * 0.5} height={20} />
      <SizedBox height={Spacing.XS} />
      <Skeleton width={deviceWidth * 0.4} height={14} />
      <SizedBox height={Spacing.L} />
      <Skeleton width={110} height={button} borderRadius={8} />
      <SizedBox height={Spacing.M} />
      <Skeleton.List
        horizontal
        amount={4}
        separatorSize="small"
        template={<Skeleton width={80} height={chip} borderRadius={40} />}
      />
      <SizedBox height={Spacing.L} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.white_01, marginBottom: Spacing.XS },
  body: { paddingHorizontal: Spacing.L },
  avatar: { marginTop: -avatar / 2 },
})
