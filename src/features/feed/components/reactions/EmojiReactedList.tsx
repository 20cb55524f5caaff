import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ReactionSummary } from '../../model/reactions'
import { EmojiLookup } from './EmojiLookup'
import { RenderEmojiSVG } from './RenderEmojiSVG'

const MOST_SHOWN = 3

const Icons = memo(function Icons({ reactions }: Pick<ReactionSummary, 'reactions'>) {
  const shown = reactions
    .slice(0, MOST_SHOWN)
    .filter(({ key, value }) => value >= 1 && EmojiLookup.getEmojiById(key))
  return shown.map(({ key }, place) => (
    <View key={key} style={[styles.ring, place > 0 && styles.overlap, { zIndex: MOST_SHOWN - place }]}>
      <RenderEmojiSVG emoji={key} background padding={6} size={12} />
    </View>
  ))
}, isEqual)

/** The most frequent reactions, and the total number. */
export const EmojiReactedList = memo(function EmojiReactedList({
  data,
  reverse = false,
}: {
  data?: ReactionSummary
  /** Shows the number first. */
  reverse?: boolean
}) {
  if (!data?.total) return <View />
  return (
    <View style={[styles.row, reverse && styles.reverse]}>
      <View style={styles.row}>
        <Icons reactions={data.reactions} />
      </View>
      <BaseText variant="subtitle2" fontStyle="medium" textColor={Colors.placeholder} style={styles.total}>
        {data.total}
      </BaseText>
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  reverse: { flexDirection: 'row-reverse' },
  ring: { padding: Spacing.XXXS, borderRadius: Radius.M, backgroundColor: Colors.white_01 },
  overlap: { marginLeft: -5 },
  total: { marginLeft: Spacing.XXS, marginRight: Spacing.XXXS },
})
