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

/** Two tiles at the ends of a row. The right one is hidden if it is empty. */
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
  /** Keeps a date in the left tile on one line, even if the right text is long. */
  tile: { flexShrink: 1, minWidth: '45%' },
  /** Stays at the end of the row if the left tile is missing. */
  right: { flexShrink: 1, marginLeft: 'auto' },
})
