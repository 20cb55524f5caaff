import { useCallback } from 'react'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { HashTagListSkeleton } from '../../components/groups/HashTagListSkeleton'
import type { HashtagEntry } from '../../model/GroupRecord'
import { useGroupHashtags } from '../../queries/useGroupHashtags'

type Props = { route: { params?: { groupId?: string; groupName?: string } } }

const keyOf = ({ hashtag }: HashtagEntry, index: number) => `${index}-${hashtag}`
const skeleton = <HashTagListSkeleton />

/** The hashtags of a group. A press on one searches for its posts. */
export default function GroupHashtagScreen({ route }: Props) {
  const { groupId = '', groupName } = route.params ?? {}
  const language = useLanguage()
  const topics = useGroupHashtags(groupId)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels of the counts follow the language
  const renderItem = useCallback(
    ({ item: { hashtag, numberOfReactions, numberOfPosts } }: RowInfo<HashtagEntry>) => (
      <Touchable
        testID="group-hashtag"
        style={styles.row}
        onPress={() =>
          push('globalSearch', {
            ca: groupId,
            searchWord: hashtag,
            textSearchIn: groupName,
            type: 'GROUPS',
          })
        }
      >
        <BaseText textColor={Colors.black_01} style={styles.hashtag}>
          {hashtag}
        </BaseText>
        <BaseText textColor={Colors.grey_05} style={styles.counts}>
          {`${numberOfReactions} ${translate('orvex.group.reaction')} • ${numberOfPosts} ${translate('orvex.group.post')}`}
        </BaseText>
      </Touchable>
    ),
    [groupId, groupName, language],
  )

  return (
    <ScreenRootView testID="group-hashtag-screen" style={styles.frame}>
      <FlatList
        {...listOf(topics)}
        renderItem={renderItem}
        keyExtractor={keyOf}
        separatorSize="none"
        ListSkeletonComponent={skeleton}
        estimatedItemSize={56}
      />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  frame: { borderTopWidth: 0.5, borderTopColor: Colors.grey_10 },
  row: { gap: Spacing.XXS, paddingHorizontal: Spacing.L, paddingVertical: Spacing.S },
  hashtag: { fontSize: FontSize.MS, lineHeight: 20 },
  counts: { fontSize: FontSize.S, lineHeight: 14 },
})
