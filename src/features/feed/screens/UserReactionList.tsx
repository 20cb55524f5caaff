import { useRef, useState } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { ReactedUser } from '../api/serverRecords'
import { ReactedUserRow } from '../components/reactions/people/ReactedUserRow'
import { type ReactionTab, ReactionTabs } from '../components/reactions/people/ReactionTabs'
import { useQueryReactionUsers } from '../queries/useQueryReactionUsers'

type Props = { route: { params?: { feedId?: string; commentId?: string } } }

const tabsOf = (counts: Record<string, number>): ReactionTab[] =>
  Object.entries(counts)
    .map(([key, value]) => ({ key, value }))
    .sort((a, b) => Number(b.key === 'all') - Number(a.key === 'all'))

const renderUser = ({ item, index }: RowInfo<ReactedUser>) => (
  <ReactedUserRow user={item} isFirst={index === 0} />
)
const keyOf = ({ domain }: ReactedUser) => domain

const placeholder = (
  <Skeleton.List
    amount={10}
    containerStyle={{ paddingTop: Spacing.L }}
    template={<Skeleton.Overview isRoundedImage imageSize={45} descSeparatorSize="tiny" />}
  />
)

/** The users who reacted to a post or to a comment, with their reactions. */
export default function UserReactionList({ route }: Props) {
  const { feedId = '', commentId } = route.params ?? {}
  const [selected, setSelected] = useState('all')
  const users = useQueryReactionUsers(feedId, commentId, selected)

  // Keeps the tabs while the users of another tab are loading.
  const tabs = useRef<ReactionTab[]>([])
  const arrived = tabsOf(users.data?.pages[0]?.general ?? {})
  if (arrived.length > 0) tabs.current = arrived

  return (
    <ScreenRootView testID="reacted-users-screen">
      <ReactionTabs tabs={tabs.current} selected={selected} onSelect={setSelected} />
      <FlatList
        key={selected}
        {...listOf(users)}
        renderItem={renderUser}
        keyExtractor={keyOf}
        separatorSize="none"
        ListSkeletonComponent={placeholder}
        listEndIndicatorVisible={false}
        contentContainerStyle={styles.content}
      />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacing.L } })
