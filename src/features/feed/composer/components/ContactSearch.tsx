import { type ReactElement, useState } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { type SearchSource, useTextSearch } from '@/foundation/query/useTextSearch'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'

type Props<Found> = {
  /** The name of the searched list, for the placeholder. */
  label: string
  source: SearchSource<Found>
  keyOf: (found: Found) => string
  renderItem: (row: RowInfo<Found>) => ReactElement
}

const skeleton = (
  <Skeleton.List amount={10} separatorSize="none" template={<Skeleton.Overview isRoundedImage />} />
)
const searchIcon = <SearchIcon width={16} stroke={Colors.grey_05} />

/** A search field with its results. */
export function ContactSearch<Found>({ label, source, keyOf, renderItem }: Props<Found>) {
  const [text, setText] = useState('')
  const { found, isSearching, isFailed, retry } = useTextSearch(source, text)
  const { bottom } = useCustomInset()
  return (
    <ScreenRootView>
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          backgroundColor={Colors.grey_07}
          borderRadius={30}
          borderWidth={0}
          prefix={searchIcon}
          placeholder={translate('globalSearch.searchIn', { name: label })}
          onChangeText={setText}
          onClearText={() => setText('')}
        />
      </View>
      <KeyboardPadding excludeBottomInset={0} style={styles.list}>
        <FlatList<Found>
          data={found}
          renderItem={renderItem}
          keyExtractor={keyOf}
          isLoading={isSearching}
          ListEmptyComponent={isFailed && !isSearching ? <LoadFailure onRetry={retry} /> : undefined}
          ListSkeletonComponent={skeleton}
          emptyContentType="search-result"
          separatorSize="none"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingHorizontal: Spacing.L, paddingBottom: bottom }}
        />
      </KeyboardPadding>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  search: { paddingVertical: Spacing.S, paddingHorizontal: Spacing.L },
  list: { flex: 1 },
})
