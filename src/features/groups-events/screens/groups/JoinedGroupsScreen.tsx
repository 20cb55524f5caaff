import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { FlatList, type ListRef } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { wholeList } from '@/foundation/query/usePages'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { useLanguage } from '@/i18n/useLanguage'
import { GroupListSkeleton } from '../../components/groups/GroupListSkeleton'
import { JoinedGroupOverview } from '../../components/groups/JoinedGroupOverview'
import { filterGroups } from '../../model/filterGroups'
import type { GroupOverview, GroupSection } from '../../model/GroupRecord'
import { groupQueryKeys } from '../../queries/groupQueryKeys'
import { useQueryJoinedGroups } from '../../queries/useQueryJoinedGroups'

type Row = GroupOverview | Pick<GroupSection, 'key' | 'title'>

const isTitle = (row: Row): row is Pick<GroupSection, 'key' | 'title'> => 'title' in row && 'key' in row

const openGroup = (id: string) => navigate('groupDetail', { id })

const renderItem = ({ item }: RowInfo<Row>) =>
  isTitle(item) ? (
    <BaseText variant="subtitle1" fontStyle="medium" multilangKey={item.title} style={styles.title} />
  ) : (
    <JoinedGroupOverview groupData={item} onPress={openGroup} />
  )
const typeOf = (row: Row) => (isTitle(row) ? 'title' : 'group')
const keyOf = (row: Row) => (isTitle(row) ? row.key : row.id)

const skeleton = <GroupListSkeleton />
const searchIcon = <SearchIcon width={16} stroke={Colors.grey_05} />

/** The groups of the user, filtered by name while the user types. */
export default function JoinedGroupsScreen() {
  useLanguage()
  const query = useQueryJoinedGroups()
  const { data, isError, isFetching, refetch } = query
  useRefetchOnFocus(groupQueryKeys.joinedGroups.queryKey)
  const [search, setSearch] = useState<string>()
  const rows = useMemo(
    () =>
      filterGroups(data, search).flatMap(({ key, title, data: groups }): Row[] => [
        { key, title },
        ...groups,
      ]),
    [data, search],
  )
  const list = useRef<ListRef>(null)
  const tabPress = useRef({
    scrollToTop: () => void list.current?.scrollToOffset({ offset: 0, animated: true }),
  })
  useScrollToTop(tabPress)
  const reload = useCallback(() => void refetch(), [refetch])

  return (
    <ScreenRootView transparentBackground testID="joined-groups-screen" onRefresh={reload}>
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          prefix={searchIcon}
          placeholder={translate('supportCenter.searchIn', { name: translate('orvex.post.group') })}
          backgroundColor={Colors.grey_07}
          borderRadius={30}
          styleWrapper={styles.borderless}
          onChangeText={setSearch}
          onClearText={() => setSearch(undefined)}
        />
      </View>
      <FlatList<Row>
        ref={list}
        // A search without results is not a failure, so check the unfiltered `data`.
        {...listOf({ ...wholeList(query, rows), isFailed: isError && !isFetching && !data.length })}
        renderItem={renderItem}
        getItemType={typeOf}
        keyExtractor={keyOf}
        separatorSize="none"
        emptyContentType={search ? 'search-result' : undefined}
        emptyListMessage="general.noResultWereFound"
        ListSkeletonComponent={skeleton}
        estimatedItemSize={60}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.S, backgroundColor: Colors.white_01 },
  borderless: { borderWidth: 0 },
  list: { backgroundColor: Colors.white_01 },
  content: { paddingHorizontal: Spacing.L, paddingBottom: TAB_BAR_REACH, backgroundColor: Colors.white_01 },
  title: { paddingVertical: Spacing.S, backgroundColor: Colors.white_01 },
})
