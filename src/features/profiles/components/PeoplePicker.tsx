import { useCallback, useMemo, useState } from 'react'
import { View } from 'react-native'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import type { TextInputProps } from '@/design-system/inputs/TextInput'
import { FlatList } from '@/design-system/lists/FlatList'
import { retryFooter } from '@/design-system/lists/retryFooter'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type SearchSource, useTextSearch } from '@/foundation/query/useTextSearch'
import type { TextKey } from '@/i18n/textKeys'
import { ChosenPeople } from './ChosenPeople'
import type { Person } from './PersonTexts'
import { UserOverview } from './UserOverview'

/** `domain`, the account name, is the unique key. */
export type Choosable = Person & { domain: string }

export type PeoplePickerProps<P extends Choosable> = {
  /** Pass a stable reference. */
  source: SearchSource<P>
  /** Finds the suggestions for an empty search field. Defaults to `source`. */
  suggested?: SearchSource<P>
  chosen: readonly P[]
  onChange: (chosen: P[]) => void
  isMultiselect?: boolean
  /**
   * For invitations: a title tells whether the list shows suggestions, search results or the selected people,
   * who are listed once the search is cleared.
   */
  isInvitation?: boolean
  /** Title above the list of people. */
  txTitle?: TextKey
  /** Account names that are not offered. */
  without?: readonly (string | undefined)[]
  txPlaceholder?: TextKey
  /** Debounce of the search, in milliseconds. */
  pauseMs?: number
  /** Called with each text that is searched. */
  onSearch?: (text: string) => void
  /** Props of the search field. */
  inputProps?: TextInputProps
  /** Padding below the last row. */
  bottomInset?: number
}

const skeleton = (
  <Skeleton.List amount={8} separatorSize="none" template={<Skeleton.Overview isRoundedImage />} />
)
const keyOf = ({ domain }: Choosable) => domain

/**
 * Searches people and selects one or several. The selected people stay visible above the list during further
 * searches. Fills the height of its parent, a screen or a sheet.
 */
export function PeoplePicker<P extends Choosable>(props: PeoplePickerProps<P>) {
  const { source, suggested = source, chosen, onChange, isMultiselect = false, isInvitation = false } = props
  const [text, setText] = useState('')
  const search = useTextSearch(text ? source : suggested, text)
  const [isReview, setIsReview] = useState(false)
  const showsChosen = isReview && chosen.length > 0

  const hidden = props.without?.join()
  const people = useMemo(() => {
    if (showsChosen) return chosen
    // Drops people without an account name, and duplicates from later pages.
    const known = search.found?.filter(
      (person) => person?.domain && !hidden?.split(',').includes(person.domain),
    )
    return known && [...new Map(known.map((person) => [person.domain, person])).values()]
  }, [showsChosen, chosen, search.found, hidden])

  const toggle = useCallback(
    (person: P) => {
      const others = chosen.filter(({ domain }) => domain !== person.domain)
      if (others.length < chosen.length) onChange(others)
      else onChange(isMultiselect ? [...chosen, person] : [person])
    },
    [chosen, onChange, isMultiselect],
  )
  const renderItem = useCallback(
    ({ item, index, data }: RowInfo<P>) => (
      <UserOverview
        showRadioIcon
        multiselectMode={isMultiselect}
        profile={item}
        isSelected={chosen.some(({ domain }) => domain === item.domain)}
        hasBorderBottom={index < data.length - 1}
        onPress={toggle}
      />
    ),
    [chosen, toggle, isMultiselect],
  )
  const look = (next: string) => {
    setText(next)
    setIsReview(isInvitation && !next)
    props.onSearch?.(next)
  }
  const list = text ? 'inviteResult' : showsChosen ? 'inviteInvited' : 'inviteSuggestion'
  const title = isInvitation ? (`orvex.events.${list}` as const) : people?.length ? props.txTitle : undefined

  return (
    <View style={styles.column}>
      <View style={styles.search}>
        <SearchBox
          txPlaceholder={props.txPlaceholder ?? 'orvex.searchExternalGroup.searchColleague'}
          autoCapitalize="none"
          showBtnClearText
          backgroundColor={Colors.grey_07}
          borderRadius={30}
          borderWidth={0}
          debounceDuration={props.pauseMs ?? 300}
          onChangeText={look}
          onClearText={() => look('')}
          onSubmitEditing={({ nativeEvent }) => look(nativeEvent.text)}
          {...props.inputProps}
        />
      </View>
      {showsChosen ? null : <ChosenPeople people={chosen} onRemove={toggle} />}
      {title ? (
        <BaseText variant="subtitle2" fontStyle="medium" multilangKey={title} style={styles.title} />
      ) : null}
      <FlatList<P>
        // Remounts the list for each search text, so that it starts at the top.
        key={text}
        nestedScrollEnabled
        data={people}
        renderItem={renderItem}
        keyExtractor={keyOf}
        isLoading={search.isSearching}
        hasNextPage={!showsChosen && search.hasNextPage}
        ListSkeletonComponent={skeleton}
        ListEmptyComponent={
          search.isSearching ? undefined : search.isFailed ? (
            <LoadFailure onRetry={search.retry} />
          ) : (
            <ListEmptyView.Search containerStyle={styles.nobody} />
          )
        }
        ListFooterComponent={showsChosen ? undefined : retryFooter(search)}
        separatorSize="none"
        estimatedItemSize={76}
        onEndReached={showsChosen ? undefined : search.loadMore}
        onEndReachedThreshold={0.7}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={{ paddingHorizontal: Spacing.L, paddingBottom: props.bottomInset }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  search: { paddingVertical: Spacing.S, paddingHorizontal: Spacing.L },
  title: { paddingTop: Spacing.XS, paddingHorizontal: Spacing.L },
  list: { flex: 1 },
  // No minimum height: the list may be a small part of a sheet.
  nobody: { minHeight: 0, paddingVertical: Spacing.L },
})
