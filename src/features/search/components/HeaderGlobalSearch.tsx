import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { GlobalSearchKeys } from '@/foundation/constants/AppConstants'
import { useReaction } from '@/foundation/hooks/useReaction'
import { goBack } from '@/foundation/navigation/navigationService'
import { keyOrText } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { runAfterInteractions } from '@/platform/interactions'
import { type SearchVisit, useSearchVisit } from '../model/SearchVisit'
import { GlobalSearchFilterBar } from './GlobalSearchFilterBar'

function placeholderOf({ keySearchType, routeParam, isGlobalSearch }: SearchVisit) {
  if (keySearchType === 'all') return translate('general.search')
  if (routeParam.textSearchIn) return translate('globalSearch.searchIn', { name: routeParam.textSearchIn })
  if (isGlobalSearch) return translate('general.search')
  const label = keyOrText(GlobalSearchKeys[keySearchType].displayName)
  return translate('globalSearch.searchIn', { name: translate(label) })
}

export const HeaderGlobalSearch = observer(function HeaderGlobalSearch() {
  const visit = useSearchVisit()
  const box = useRefTextInput()
  useLanguage()

  useReaction(
    () => visit.unFocusedHeader,
    (isDone) => {
      if (isDone) box.current?.blur()
    },
  )
  // Skip the text that the user has just typed: setting it again would move the cursor.
  useReaction(
    () => visit.textSearch,
    (text) => {
      if (text !== box.current?.getText()) box.current?.setText(text)
    },
  )
  // The user may clear the field and select the same text again before the debounced change is reported. Then
  // `textSearch` does not change, but the field is empty.
  useReaction(
    () => visit.screenType === 'search' && visit.textSearch,
    (text) => {
      if (text && !box.current?.getText()) box.current?.setText(text)
    },
  )
  const submit = (text: string) =>
    void runAfterInteractions(() => {
      visit.onChangeSearchKey(text)
      visit.onSubmitSearch(text)
    })

  return (
    <View style={styles.header}>
      <HeaderSearch
        isSafeArea
        refInput={box}
        autoFocus={!visit.routeParam.searchWord}
        initValue={visit.textSearch}
        placeholder={placeholderOf(visit)}
        onBackPress={goBack}
        onClearTextSearch={visit.onClearTextSearch}
        onFocus={visit.onFocusHeader}
        onTextChange={visit.onTextSearch}
        onTextChangeDebounce={visit.onChangeSearchKey}
        onSubmitEditing={submit}
        inputProps={searchKey}
      />
      <GlobalSearchFilterBar />
    </View>
  )
})

const searchKey = { returnKeyType: 'search' } as const

const styles = StyleSheet.create({ header: { backgroundColor: Colors.white_01 } })
