import { observer } from 'mobx-react-lite'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { mapComponents } from '@/overlays/media/mapComponents'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { runAfterInteractions } from '@/platform/interactions'
import type { Hit } from '../../model/hits'
import { identityOf } from '../../model/identityOf'
import { useSearchVisit } from '../../model/SearchVisit'
import { useGlobalSuggest } from '../../queries/useGlobalSuggest'
import { HitItem } from '../items/HitItem'
import { GLSSeparatorItem, Hairline } from './GLSSeparatorItem'
import { GLSSkeletonItem } from './GLSSkeletonItem'

const SIX = Array.from({ length: 6 }, (_, place) => place)

const renderItem = ({ item }: RowInfo<Hit>) => (
  <HitItem source={item.source} data={item} screenType="suggestion" />
)
const keyOf = (hit: Hit, place: number) => `${identityOf(hit) ?? ''}-${place}`

const Separator = observer(function Separator() {
  return <GLSSeparatorItem screenType="suggestion" tabType={useSearchVisit().keySearchType} />
})

const Placeholders = ({ source }: { source: string }) => (
  <>
    {mapComponents(
      SIX,
      (place) => (
        <GLSSkeletonItem key={place} type={source} screenType="suggestion" />
      ),
      (place) =>
        source === 'all' ? <SizedBox key={`gap ${place}`} height={16} /> : <Hairline key={`gap ${place}`} />,
    )}
  </>
)

/** The button that opens all results for the typed text. */
const SearchFooter = observer(function SearchFooter() {
  const { textSearch, onSubmitSearch } = useSearchVisit()
  const { primary } = useTheme()
  useLanguage()
  return (
    <Touchable
      testID="search-for-text"
      style={styles.footer}
      onPress={() => void runAfterInteractions(() => onSubmitSearch())}
    >
      <SearchIcon width={20} color={primary} />
      <BaseText variant="subtitle2" numberOfLines={1} textColor={primary} style={styles.footerText}>
        <BaseText variant="subtitle2" textColor={primary} multilangKey="globalSearch.searchResultFor" />{' '}
        {textSearch ? (
          <BaseText variant="subtitle2" fontStyle="medium" textColor={primary}>
            {`"${textSearch}"`}
          </BaseText>
        ) : null}
      </BaseText>
    </Touchable>
  )
})

const footer = <SearchFooter />

/** The suggestions while the user types. */
export const GlobalSearchSuggestionList = observer(function GlobalSearchSuggestionList() {
  const { keySearchType, textSearch } = useSearchVisit()
  const { bottom } = useCustomInset()
  const { data, isPending, isRefetching, refetch } = useGlobalSuggest({
    type: keySearchType,
    domain: useStores().userStore.selfDomain ?? '',
    textSearch,
    lang: useLanguage(),
  })
  const isWaiting = isPending && keySearchType !== 'GROUPS'
  return (
    <KeyboardPadding excludeBottomInset={0} style={GlobalStyle.flex}>
      <FlatList
        data={data}
        renderItem={renderItem}
        keyExtractor={keyOf}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={isWaiting ? <Placeholders source={keySearchType} /> : NOTHING}
        ListFooterComponent={footer}
        refreshing={isRefetching}
        onRefresh={refetch}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: bottom }}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      />
    </KeyboardPadding>
  )
})

const NOTHING = <SizedBox height={0} />

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.white_01 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: Spacing.L },
  footerText: { flex: 1 },
})
