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

/** `domain`, the account name, tells people apart. */
export type Choosable = Person & { domain: string }

export type PeoplePickerProps<P extends Choosable> = {
  /** Keep it the same object. */
  source: SearchSource<P>
  /** Whom to offer before anything is typed, when that is not what `source` finds for the empty text. */
  suggested?: SearchSource<P>
  chosen: readonly P[]
  onChange: (chosen: P[]) => void
  isMultiselect?: boolean
  /**
   * For asking people to something: titles tell suggestions from results, and those chosen are listed once the search
   * is cleared.
   */
  isInvitation?: boolean
  /** Heads the people found. */
  txTitle?: TextKey
  /** Account names that are not offered. */
  without?: readonly (string | undefined)[]
  txPlaceholder?: TextKey
  /** How long typing has to rest before the search, in milliseconds. */
  pauseMs?: number
  /** Each text that is searched. */
  onSearch?: (text: string) => void
  /** Of the search field. */
  inputProps?: TextInputProps
  /** Below the last row. */
  bottomInset?: number
}

const skeleton = (
  <Skeleton.List amount={8} separatorSize="none" template={<Skeleton.Overview isRoundedImage />} />
)
const keyOf = ({ domain }: Choosable) => domain

/**
 * Finds people and chooses one or several of them. Whoever is chosen stays in sight above the list, whatever is
 * looked up next. It fills the height it is given, on a screen or in a sheet.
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
    // Whoever has no account cannot be addressed, and a later page may name somebody again.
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
          autoCorrect={false}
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
        // Another text starts at the top.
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
  // The list may be a small part of a sheet.
  nobody: { minHeight: 0, paddingVertical: Spacing.L },
})
