import { useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type UserOverviewRecord, useColleagues } from '@/features/profiles'
import type { TextKey } from '@/i18n/textKeys'
import { RadioUserInfo } from '../components/RadioUserInfo'
import { ChoiceSheet } from './filter/ChoiceSheet'

const SEARCH_PAUSE_MS = 100

/** A selected colleague. Only `domain` is set for a colleague who is not on a loaded page. */
export type FoundColleague = { domain: string } & Partial<UserOverviewRecord>

type Base = { txTitle: TextKey; initData?: readonly string[] }
type One = {
  isMultiSelect?: false
  onConfirm: (person?: FoundColleague) => void
  onClose: (person?: FoundColleague) => void
}
type Many = {
  isMultiSelect: true
  onConfirm: (people: FoundColleague[]) => void
  onClose: (people: FoundColleague[]) => void
}

const keyOf = ({ domain }: FoundColleague) => domain

/** Searches colleagues and selects one or several of them. */
export function SearchColleagueSheet(props: Base & (One | Many)) {
  const { txTitle, initData = [], isMultiSelect = false } = props
  const [keyword, setKeyword] = useState('')
  const [selection, setSelection] = useState<ReadonlySet<string>>(() => new Set(initData))
  const { data, isLoading, isRefetching, isFetchingNextPage, isError, fetchNextPage, refetch } =
    useColleagues(keyword)

  const given = initData.join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: add the values that `initData` gets later
  useEffect(() => setSelection((chosen) => new Set([...chosen, ...initData])), [given])

  const people = useMemo(() => {
    const found = (data?.pages.flat() ?? []).filter((person): person is UserOverviewRecord & FoundColleague =>
      Boolean(person.domain),
    )
    return [...new Map(found.map((person) => [person.domain, person])).values()]
  }, [data])

  const search = (text: string) => {
    setKeyword(text)
    setSelection(new Set())
  }
  const renderItem = ({ item, index }: RowInfo<FoundColleague>) => (
    <RadioUserInfo
      displayName={item.displayName}
      jobTitle={item.title}
      department={item.department}
      avatar={item.avatar}
      isMultiSelect={isMultiSelect}
      isSelected={selection.has(item.domain)}
      isShowBorderTop={index > 0}
      onPress={() =>
        setSelection((chosen) => {
          if (!isMultiSelect) return new Set([item.domain])
          const next = new Set(chosen)
          if (!next.delete(item.domain)) next.add(item.domain)
          return next
        })
      }
    />
  )

  const finish = (which: 'onConfirm' | 'onClose') => () => {
    const known = people.filter(({ domain }) => selection.has(domain))
    const unseen = [...selection].filter((domain) => known.every((person) => person.domain !== domain))
    const chosen: FoundColleague[] = [...known, ...unseen.map((domain) => ({ domain }))]
    if (props.isMultiSelect) props[which](chosen)
    else props[which](chosen[0])
  }
  return (
    <ChoiceSheet
      txTitle={txTitle}
      hasChoice={selection.size > 0}
      onReset={() => setSelection(new Set())}
      onApply={finish('onConfirm')}
      onClose={finish('onClose')}
    >
      <View style={styles.search}>
        <HeaderSearch
          isShowChevronLeft={false}
          debounceDuration={SEARCH_PAUSE_MS}
          placeholder={translate('orvex.searchExternalGroup.searchColleague')}
          inputProps={{ prefix: <SearchIcon width={20} color={Colors.grey_02} /> }}
          onTextChangeDebounce={search}
          onClearTextSearch={() => search('')}
        />
      </View>
      <FlatList<FoundColleague>
        // Remount for each search text, so that the list starts at the top.
        key={keyword}
        data={people}
        renderItem={renderItem}
        keyExtractor={keyOf}
        showEmptyListMessage={false}
        ListEmptyComponent={isError ? <LoadFailure style={styles.failure} onRetry={refetch} /> : undefined}
        isLoading={isFetchingNextPage}
        hasNextPage={isFetchingNextPage}
        refreshing={isRefetching && !isFetchingNextPage}
        onRefresh={() => void refetch()}
        // An empty list always reports that its end is reached.
        onEndReached={() => {
          if (!isLoading && people.length > 0) void fetchNextPage()
        }}
        onEndReachedThreshold={1}
        separatorSize="none"
        estimatedItemSize={76}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
      />
    </ChoiceSheet>
  )
}

const styles = StyleSheet.create({
  search: { paddingVertical: Spacing.S },
  list: { flex: 1 },
  failure: { padding: Spacing.L },
})
