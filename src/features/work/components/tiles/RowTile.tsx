import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { TileText, type TileTextProps } from './TileText'

type Content = TileTextProps['content']

type RowTileProps = {
  /** The titles are translation keys. */
  content: [leftTitle: TextKey, left: Content, rightTitle: TextKey, right: Content]
  link?: boolean
  style?: StyleProp<ViewStyle>
}

/** Two tiles at both ends of a row; the right one only when it has something to say. */
export function RowTile({ content: [leftTitle, left, rightTitle, right], link, style }: RowTileProps) {
  if (left === '' && !right) return null
  return (
    <View style={[styles.row, style]}>
      <TileText txTitle={leftTitle} content={left} link={link} style={styles.tile} />
      {right ? <TileText txTitle={rightTitle} content={right} alignRight style={styles.right} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.L },
  /** However long the right one is, a date on the left keeps its line. */
  tile: { flexShrink: 1, minWidth: '45%' },
  /** At its end also when the left one is missing. */
  right: { flexShrink: 1, marginLeft: 'auto' },
})
