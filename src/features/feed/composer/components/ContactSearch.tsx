import type { ReactElement } from 'react'
import { View } from 'react-native'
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
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { useSearch } from '../model/useSearch'

type Props<Found> = {
  /** Names what is searched. */
  label: string
  /** Keep it the same function: a new one searches again. */
  search: (text: string) => Promise<Found[]>
  keyOf: (found: Found) => string
  renderItem: (row: RowInfo<Found>) => ReactElement
}

const skeleton = (
  <Skeleton.List amount={10} separatorSize="none" template={<Skeleton.Overview isRoundedImage />} />
)
const searchIcon = <SearchIcon width={16} stroke={Colors.grey_05} />

/** A search box and what was found. */
export function ContactSearch<Found>({ label, search, keyOf, renderItem }: Props<Found>) {
  const { found, setText } = useSearch(search)
  const { bottom } = useCustomInset()
  return (
    <ScreenRootView>
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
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
          isLoading={!found}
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
