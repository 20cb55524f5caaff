import type { ReactElement, ReactNode } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { FilterTags } from '@/design-system/inputs/FilterTags'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { CentredHeader } from '@/design-system/layout/CentredHeader'
import { DismissKeyboardView } from '@/design-system/layout/DismissKeyboardView'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { Pages } from '@/foundation/query/usePages'
import type { TextKey } from '@/i18n/textKeys'
import { FlatList, type FlatListProps } from './FlatList'

type Props<Row, Tab extends string> = {
  title: string
  txSubtitle: TextKey
  search: { txPlaceholder: TextKey; debounceDuration?: number; onChangeText: (text: string) => void }
  tabs: readonly { id: Tab; displayName: string }[]
  tab: Tab
  onChangeTab: (tab: Tab) => void
  pages: Pages<Row>
  /** Props of the list, such as `renderItem`. */
  list: Omit<FlatListProps<Row>, 'data'>
  /** Shown below the rows, or in place of them, while a page is loading. */
  loadingView?: ReactElement
  /** Shown when the server has returned an empty list. */
  emptyView: ReactNode
  /** Adds a button for creating an item. */
  create?: { label: TextKey; onPress: () => void; onLayout?: (event: LayoutChangeEvent) => void }
}

const Plus = () => <PlusIcon width={16} height={16} color={Colors.white_01} />

/**
 * A screen with a list of the user's own items, such as projects, that can be searched and filtered by tabs.
 */
export function CollectionPage<Row, Tab extends string>(props: Props<Row, Tab>) {
  const { title, txSubtitle, search, tabs, tab, onChangeTab, pages, list, loadingView, emptyView, create } =
    props
  const { bottom } = useCustomInset()
  const { rows, isWaiting, isFailed, loadMore, refresh } = pages
  const failure = isFailed && refresh ? <LoadFailure onRetry={refresh} style={styles.failure} /> : null
  return (
    <DismissKeyboardView style={styles.screen}>
      <CentredHeader title={title} />
      <BaseText
        variant="subtitle2"
        textColor={Colors.grey_05}
        multilangKey={txSubtitle}
        style={styles.subtitle}
      />
      <View style={styles.side}>
        <SearchBox {...search} />
      </View>
      <FilterTags tags={tabs} chosen={tab} onChoose={onChangeTab} contentContainerStyle={styles.tabs} />
      {rows.length || isWaiting ? (
        <FlatList
          showEmptyListMessage={false}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          {...list}
          data={rows}
          ListFooterComponent={isWaiting ? loadingView : failure}
          onEndReachedThreshold={0.3}
          // After a failed request, scrolling does not request further pages.
          onEndReached={isWaiting || isFailed ? undefined : (loadMore as (() => void) | undefined)}
        />
      ) : isFailed ? (
        <CouldNotLoad onRetry={refresh} />
      ) : (
        emptyView
      )}
      {create ? (
        <View onLayout={create.onLayout} style={[styles.footer, { paddingBottom: bottom + Spacing.M }]}>
          <Button multilangLabel={create.label} Leading={Plus} onPress={create.onPress} />
        </View>
      ) : null}
    </DismissKeyboardView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  subtitle: { paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  side: { paddingHorizontal: Spacing.L },
  tabs: { paddingVertical: Spacing.M },
  failure: { padding: Spacing.L },
  footer: {
    flexDirection: 'row',
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
  },
})
