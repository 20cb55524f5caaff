import { useRef, useState } from 'react'
import { Platform, ScrollView, View } from 'react-native'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { type UserOverviewRecord, UserServices } from '@/features/profiles'
import { UserOverview } from '@/features/profiles/components'

type DelegateSearchViewProps = {
  delegateUser?: UserOverviewRecord
  onSelectDelegateUser: (person?: UserOverviewRecord) => void
  /** The return key of the search field. */
  onSubmitEditing: () => void
}

const PAUSE_MS = 200
const MOST_PEOPLE = 5

/** Finds the colleague who takes a task over. Whoever is chosen stays so while other names are looked up. */
export function DelegateSearchView(props: DelegateSearchViewProps) {
  const { delegateUser, onSelectDelegateUser, onSubmitEditing } = props
  const [people, setPeople] = useState<UserOverviewRecord[]>([])
  // Counts what is typed: an answer to anything but the latest text is dropped.
  const typed = useRef(0)

  const search = async (keyword: string) => {
    const turn = typed.current
    setPeople([])
    if (!keyword) return
    const found = await UserServices.searchUserPaginated({ keyword, size: MOST_PEOPLE, page: 0 })
    // A task is handed over to an account.
    if (turn === typed.current) setPeople(found.filter(({ domain }) => domain))
  }
  const clear = () => {
    typed.current += 1
    setPeople([])
  }
  return (
    <View style={styles.column}>
      <View style={styles.field}>
        <TextInput
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          placeholder={translate('work.enterAnAccount')}
          styleWrapper={styles.box}
          debounceDuration={PAUSE_MS}
          onChange={() => {
            typed.current += 1
          }}
          onChangeText={(text) => void search(text)}
          onClearText={clear}
          returnKeyType="next"
          submitBehavior="submit"
          blurOnSubmit={false}
          onSubmitEditing={onSubmitEditing}
        />
      </View>
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
      >
        {people.length > 0 ? (
          <>
            <BaseText variant="body1" fontStyle="medium" multilangKey="work.chooseOne" />
            {people.map((person) => {
              const isSelected = person.domain === delegateUser?.domain
              return (
                <UserOverview
                  key={person.domain}
                  profile={person}
                  showRadioIcon
                  isSelected={isSelected}
                  onPress={() => onSelectDelegateUser(isSelected ? undefined : person)}
                />
              )
            })}
          </>
        ) : (
          <ListEmptyView.Search containerStyle={styles.empty} />
        )}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create((theme) => ({
  column: { flex: 1, gap: Spacing.M },
  field: { paddingHorizontal: Spacing.L },
  box: {
    height: 'auto',
    borderWidth: 0,
    borderRadius: Radius.MS,
    paddingVertical: Platform.select({ ios: Spacing.S, default: Spacing.XS }),
    backgroundColor: theme.conditional_background_3,
  },
  list: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: Spacing.L },
  empty: { minHeight: 0 },
}))
