import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { getRandomInRange } from '@/foundation/helpers/native/plainText'
import { BaseSkeleton } from '../BaseSkeleton'

const ROWS = [0, 1, 2, 3]

/** Comments, each as long as chance has it. */
export const UserCommentSke = memo(function UserCommentSke({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>
}) {
  return (
    <View style={containerStyle}>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <BaseSkeleton width={36} height={36} borderRadius={18} />
          <SizedBox width={8} />
          <BaseSkeleton
            width={deviceWidth * getRandomInRange(0.3, 0.8)}
            height={deviceHeight * getRandomInRange(0.08, 0.15)}
            borderRadius={10}
          />
        </View>
      ))}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginBottom: Spacing.XS } })
