import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { ScrollView, View } from 'react-native'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { SearchRow } from '../../components/SearchRow'
import { MonthNavigator } from './MonthNavigator'

type Props = {
  onPressFilter: () => void
  searchRef: Ref<FieldHandle>
  onSearch: (text: string) => void
}

/** Search, filter button, chips and month above the transactions. */
export const HeaderFilter = observer(function HeaderFilter({ onPressFilter, searchRef, onSearch }: Props) {
  const { totalFilter } = useStores().expenseStore
  return (
    <View style={styles.header}>
      <SearchRow
        searchRef={searchRef}
        totalFilter={totalFilter}
        onSearch={onSearch}
        onPressFilter={onPressFilter}
      />
      <QuickFilters />
      <MonthNavigator />
    </View>
  )
})

const QuickFilters = observer(function QuickFilters() {
  const store = useStores().expenseStore
  const chips = [
    ['expense.openTransaction', store.statusSelected.includes('in_progress'), store.onOpenTransaction],
    ['expense.myTransaction', store.isMyTransactions, store.onMyTransaction],
    ['expense.needMyAction', store.isNeedMyAction, store.onNeedMyAction],
  ] as const
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.chips}
      contentContainerStyle={styles.chipsContent}
    >
      {chips.map(([label, isChosen, press]) => (
        <FilterTag
          key={label}
          data={{ id: label, displayName: label }}
          isChosen={isChosen}
          containerStyle={styles.chip}
          onPress={() => void press()}
        />
      ))}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  header: {
    paddingTop: Spacing.XXS,
    backgroundColor: Colors.white_01,
    borderBottomWidth: 0.5,
    borderBottomColor: AppTheme.conditional_button_divider,
  },
  chips: { flexGrow: 0 },
  chipsContent: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  chip: { paddingHorizontal: Spacing.M, paddingVertical: 5 },
})
