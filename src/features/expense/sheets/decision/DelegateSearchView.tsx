import { observer } from 'mobx-react-lite'
import { Fragment, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { firstColleagues, type UserOverviewRecord } from '@/features/profiles'
import { UserOverview } from '@/features/profiles/components'
import { useTextSearch } from '@/foundation/query/useTextSearch'
import { useStores } from '@/foundation/state/useStores'
import { useDelegates } from '../../services/useDelegates'

type Props = {
  delegateUser?: UserOverviewRecord
  onSelectDelegateUser: (person?: UserOverviewRecord) => void
  /** Called for the return key of the search field. */
  onSubmitEditing: () => void
}

const colleagues = { ...firstColleagues(5), needsText: true }

/** Offers the user's team leader and line manager as delegates, or the colleagues that the search finds. */
export const DelegateSearchView = observer(function DelegateSearchView(props: Props) {
  const { delegateUser, onSelectDelegateUser, onSubmitEditing } = props
  const [text, setText] = useState('')
  const search = useTextSearch(colleagues, text)
  const { selfDomain } = useStores().userStore
  const found = search.found?.filter(({ domain }) => domain !== selfDomain) ?? []
  const { teamLeader, lineManager, isComplete } = useDelegates()
  const above = [
    { title: 'work.teamLeader', people: teamLeader ? [teamLeader] : [] },
    { title: 'work.lineManager', people: lineManager ? [lineManager] : [] },
  ] as const
  const sections = found.length > 0 ? ([{ title: 'work.others', people: found }] as const) : above
  const shown = isComplete || found.length > 0 ? sections.filter(({ people }) => people.length > 0) : []
  return (
    <View style={styles.column}>
      <View style={styles.search}>
        <SearchBox
          autoFocus
          autoCapitalize="none"
          showBtnClearText
          txPlaceholder="work.enterAnAccount"
          backgroundColor={Colors.grey_07}
          borderRadius={Radius.MS}
          borderWidth={0}
          returnKeyType="next"
          submitBehavior="submit"
          // In a browser, only this older name of `submitBehavior` works.
          blurOnSubmit={false}
          onChangeText={setText}
          onClearText={() => setText('')}
          onSubmitEditing={onSubmitEditing}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {shown.map(({ title, people }) => (
          <Fragment key={title}>
            <BaseText variant="subtitle2" fontStyle="medium" multilangKey={title} style={styles.title} />
            {people.map((person, position) => {
              const isSelected = person.domain === delegateUser?.domain
              return (
                <UserOverview
                  key={person.domain}
                  showRadioIcon
                  profile={person}
                  isSelected={isSelected}
                  hasBorderBottom={position < people.length - 1}
                  onPress={() => onSelectDelegateUser(isSelected ? undefined : person)}
                />
              )
            })}
          </Fragment>
        ))}
        {search.isFailed ? <LoadFailure onRetry={search.retry} /> : null}
        {shown.length === 0 && isComplete && !search.isSearching && !search.isFailed ? (
          <ListEmptyView.Search containerStyle={styles.nobody} />
        ) : null}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  column: { flex: 1 },
  search: { paddingBottom: Spacing.S, paddingHorizontal: Spacing.L },
  list: { paddingHorizontal: Spacing.L },
  title: { paddingTop: Spacing.XS },
  nobody: { minHeight: 0, paddingVertical: Spacing.L },
})
