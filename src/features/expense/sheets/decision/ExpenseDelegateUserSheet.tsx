import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { firstColleagues, type UserOverviewRecord } from '@/features/profiles'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useTextSearch } from '@/foundation/query/useTextSearch'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { TemplateHeaderSheet } from '@/overlays/sheets/TemplateHeaderSheet'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { keyboard } from '@/platform/keyboard'
import { RadioUserInfo } from '../../components/RadioUserInfo'

export type ExpenseDelegateUserSheetProps = {
  txTitle: TextKey
  onConfirm: (person: UserOverviewRecord) => void
}

type Props = ExpenseDelegateUserSheetProps & { maxHeightAnimated?: MaxHeightAnimated }

const SEARCH_PAUSE_MS = 100
const colleagues = firstColleagues(5)

/** Searches and selects the colleague to whom an expense is delegated. */
export function ExpenseDelegateUserSheet({ txTitle, onConfirm, maxHeightAnimated }: Props) {
  const [text, setText] = useState('')
  const search = useTextSearch(colleagues, text)
  const { selfDomain } = useStores().userStore
  const found = useMemo(
    () => search.found?.filter(({ domain }) => domain !== selfDomain),
    [search.found, selfDomain],
  )
  const [chosen, setChosen] = useState<UserOverviewRecord>()
  // Show the previous results until the next response.
  const latest = useRef(found)
  if (found || search.isFailed) latest.current = found
  // biome-ignore lint/correctness/useExhaustiveDependencies: new results may not contain the selection
  useEffect(() => setChosen(undefined), [found])

  return (
    <Animated.View style={{ height: deviceHeight, maxHeight: maxHeightAnimated }}>
      <TemplateHeaderSheet txTitle={txTitle} isShowBackIcon isShowBorderBottom onBack={hideBottomSheet} />
      <View style={styles.search}>
        <HeaderSearch
          isShowChevronLeft={false}
          debounceDuration={SEARCH_PAUSE_MS}
          placeholder="Search colleagues"
          inputProps={{ prefix: <SearchIcon width={20} color={Colors.grey_02} /> }}
          onTextChangeDebounce={setText}
          onClearTextSearch={() => setText('')}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        {latest.current?.map((person, position) => (
          <RadioUserInfo
            key={person.domain}
            displayName={person.displayName}
            jobTitle={person.title}
            department={person.department}
            avatar={person.avatar}
            isSelected={person === chosen}
            isShowBorderTop={position > 0}
            onPress={() => {
              // The keyboard covers the button below.
              keyboard.dismiss()
              setChosen(person)
            }}
          />
        ))}
        {found?.length === 0 ? <ListEmptyView.Search /> : null}
        {search.isFailed ? <LoadFailure style={styles.failure} onRetry={search.retry} /> : null}
      </ScrollView>
      <View style={[styles.footer, useFooterSpace()]}>
        <Button
          multilangLabel="general.apply"
          disabled={!chosen}
          onPress={() => {
            if (chosen) onConfirm(chosen)
            hideBottomSheet()
          }}
        />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  search: { paddingVertical: Spacing.S },
  list: { flex: 1 },
  failure: { padding: Spacing.L },
  footer: { flexDirection: 'row', paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
})
