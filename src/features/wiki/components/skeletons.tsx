import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { MIN_SIZE_WIKI_CATEGORY, SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { HEIGHT_ARTICLE } from './articleSize'

const SWEEP_MS = 1000
const BARS = [0, 10, 5, 5]
const TEXT_WIDTH = deviceWidth - HEIGHT_ARTICLE - 64

export const CateItemSke = ({ size = MIN_SIZE_WIKI_CATEGORY }: { size?: number }) => (
  <Skeleton width={size} height={size} borderRadius={Radius.S} duration={SWEEP_MS} />
)

export const ArticleSke = ({ useSeparator = false }: { useSeparator?: boolean }) => (
  <View style={styles.white}>
    <View style={styles.article}>
      <Skeleton width={HEIGHT_ARTICLE} height={HEIGHT_ARTICLE} borderRadius={5} />
      <View>
        {BARS.map((space, index) => (
          <Skeleton key={index} width={TEXT_WIDTH} height={12} borderRadius={5} mt={space} />
        ))}
      </View>
    </View>
    {useSeparator ? <View style={styles.line} /> : null}
  </View>
)

export const CategoryDetailSke = () => (
  <View style={styles.page}>
    <View style={styles.tiles}>
      <CateItemSke />
      <CateItemSke />
      <CateItemSke />
    </View>
    <View style={styles.rule} />
    <ArticleSke useSeparator />
    <ArticleSke useSeparator />
    <ArticleSke />
  </View>
)

const HOME_TILE = Math.min(
  (deviceWidth - 52) / 3,
  responsiveWidth(MIN_SIZE_WIKI_CATEGORY, { maxWidth: MIN_SIZE_WIKI_CATEGORY }),
)

const TileRow = () => (
  <View style={styles.tiles}>
    <CateItemSke size={HOME_TILE} />
    <CateItemSke size={HOME_TILE} />
    <CateItemSke size={HOME_TILE} />
  </View>
)

const GroupSke = () => (
  <View style={styles.group}>
    <Skeleton width={70} height={16} />
    <TileRow />
    <TileRow />
  </View>
)

export const ListCategorySke = () => (
  <View>
    <GroupSke />
    <GroupSke />
  </View>
)

const styles = StyleSheet.create({
  white: { backgroundColor: Colors.white_01 },
  page: { flex: 1, padding: Spacing.L, backgroundColor: Colors.white_01 },
  article: { flexDirection: 'row', gap: Spacing.S, maxHeight: HEIGHT_ARTICLE },
  line: {
    height: SEPARATOR_SIZE.line,
    marginVertical: Spacing.L,
    marginLeft: HEIGHT_ARTICLE + Spacing.S,
    backgroundColor: Colors.grey_10,
  },
  rule: { height: SEPARATOR_SIZE.line, marginVertical: Spacing.L, backgroundColor: Colors.grey_10 },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  group: { marginTop: Spacing.S, padding: Spacing.L, gap: Spacing.S, backgroundColor: Colors.white_01 },
})
