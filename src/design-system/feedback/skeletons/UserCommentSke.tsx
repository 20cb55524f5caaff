import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { getRandomInRange } from '@/foundation/helpers/plainText'
import { BaseSkeleton } from '../BaseSkeleton'

/** Random sizes, chosen only once: in a browser each new size adds a CSS rule that is never removed. */
const ROWS = Array.from({ length: 4 }, (_, key) => ({
  key,
  width: deviceWidth * getRandomInRange(0.3, 0.8),
  height: deviceHeight * getRandomInRange(0.08, 0.15),
}))

/** Placeholder for a list of comments. */
export const UserCommentSke = memo(function UserCommentSke({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>
}) {
  return (
    <View style={containerStyle}>
      {ROWS.map(({ key, width, height }) => (
        <View key={key} style={styles.row}>
          <BaseSkeleton width={36} height={36} borderRadius={18} />
          <SizedBox width={8} />
          <BaseSkeleton width={width} height={height} borderRadius={10} />
        </View>
      ))}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginBottom: Spacing.XS } })
