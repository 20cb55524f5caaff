import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useMemo, useState } from 'react'
import { ShortcutButton } from '@/design-system/buttons/ShortcutButton'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { HeaderRight } from '@/design-system/headers/HeaderRight'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type GroupSection, type PostableGroup, usePostableGroupList } from '@/features/groups-events'
import { GroupListSkeleton } from '@/features/groups-events/components'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { wholeList } from '@/foundation/query/usePages'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { useGiveBack } from '../model/useGiveBack'

type Title = Pick<GroupSection, 'key' | 'title'>
type Row = Title | PostableGroup

const isTitle = (row: Row): row is Title => 'title' in row && 'key' in row
const typeOf = (row: Row) => (isTitle(row) ? 'title' : 'group')
const keyOf = (row: Row) => (isTitle(row) ? row.key : row.id)

type ItemProps = { group: PostableGroup; isSelected: boolean; onSelect: (id: string) => void }

function GroupItem({ group: { id, name, avatar, lastActive }, isSelected, onSelect }: ItemProps) {
  useMinuteOfReturn()
  const Leading = useCallback(() => <UserAvatar size={40} source={{ uri: avatar }} />, [avatar])
  const Trailing = useCallback(() => <RadioButton selected={isSelected} />, [isSelected])
  return (
    <ShortcutButton
      title={name}
      titleFontStyle="medium"
      subTitle={dayjs(lastActive || null).fromNow()}
      Leading={Leading}
      Trailing={Trailing}
      isChosen={isSelected}
      background={Colors.white_01}
      paddingHorizontal={0}
      paddingVertical={Spacing.S}
      onPress={() => onSelect(id)}
    />
  )
}

/** Lets the author choose the group for a post. */
export default function GroupSelect() {
  const language = useLanguage()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'selectGroup'>, 'selectGroup'>>()
  const { bottom } = useCustomInset()
  const query = usePostableGroupList()
  const { data, isRefetching, isFetchedAfterMount, refetch } = query
  const giveBack = useGiveBack('selectGroup')

  const groups = useMemo(() => (data ?? []).flatMap((section) => section.data), [data])
  const rows = useMemo(
    () => (data ?? []).flatMap(({ key, title, data: listed }): Row[] => [{ key, title }, ...listed]),
    [data],
  )
  const [tappedId, setTappedId] = useState<string>()
  const selectedId = tappedId ?? params?.selectedGroupId
  const selected = groups.find(({ id }) => id === selectedId)

  // If a refresh changes the list, selects the group of the composer again.
  const reload = useCallback(async () => {
    const { data: fresh } = await refetch()
    if (params?.selectedGroupId && fresh !== data) setTappedId(undefined)
  }, [refetch, params?.selectedGroupId, data])

  useLayoutEffect(() => {
    const finish = () => {
      if (!selected?.name) return
      const { id, name, createdUserId, categoryId, roleId, groupMail } = selected
      giveBack({ id, name, createdUserId, categoryId, roleId, groupMail })
    }
    navigation.setOptions({
      headerRight: () => (
        <HeaderRight
          textAction={{
            label: translate('orvex.post.done'),
            onPressTextAction: finish,
            isDisableTextAction: !selected,
          }}
        />
      ),
    })
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: relative times follow the language
  const renderItem = useCallback(
    ({ item }: RowInfo<Row>) =>
      isTitle(item) ? (
        <BaseText variant="subtitle1" fontStyle="medium" multilangKey={item.title} style={styles.title} />
      ) : (
        <GroupItem group={item} isSelected={item.id === selectedId} onSelect={setTappedId} />
      ),
    [selectedId, language],
  )
  return (
    <ScreenRootView onRefresh={reload}>
      <FlatList<Row>
        {...listOf({ ...wholeList(query, rows), refresh: reload })}
        renderItem={renderItem}
        getItemType={typeOf}
        keyExtractor={keyOf}
        separatorSize="none"
        estimatedItemSize={60}
        ListSkeletonComponent={skeleton}
        refreshing={isRefetching && isFetchedAfterMount}
        contentContainerStyle={{ paddingHorizontal: Spacing.L, paddingBottom: bottom }}
      />
    </ScreenRootView>
  )
}

const skeleton = <GroupListSkeleton />

const styles = StyleSheet.create({
  title: { paddingVertical: Spacing.S },
})
