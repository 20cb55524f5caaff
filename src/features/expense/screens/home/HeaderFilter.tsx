import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { Keyboard, ScrollView, View } from 'react-native'
import { Badge } from '@/design-system/buttons/Badge'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FilterStairIcon } from '@/design-system/icons/FilterStairIcon'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { MonthNavigator } from './MonthNavigator'

const SEARCH_PAUSE_MS = 200

type Props = {
  onPressFilter: () => void
  searchRef: Ref<FieldHandle>
  onSearch: (text: string) => void
}

/** Search, filter button, chips and month above the transactions. */
export function HeaderFilter({ onPressFilter, searchRef, onSearch }: Props) {
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.search}>
          <SearchBox
            ref={searchRef}
            txPlaceholder="expense.searchTransactionID"
            autoCapitalize="none"
            autoCorrect={false}
            showBtnClearText
            borderRadius={30}
            borderWidth={0}
            backgroundColor={Colors.grey_01}
            debounceDuration={SEARCH_PAUSE_MS}
            onChangeText={onSearch}
            onClearText={() => onSearch('')}
          />
        </View>
        <FilterButton
          onPress={() => {
            Keyboard.dismiss()
            onPressFilter()
          }}
        />
      </View>
      <QuickFilters />
      <MonthNavigator />
    </View>
  )
}

const FilterButton = observer(function FilterButton({ onPress }: { onPress: () => void }) {
  const { primary, character_primary } = useTheme()
  const { totalFilter } = useStores().expenseStore
  const isSet = totalFilter > 0
  return (
    <Touchable
      accessibilityLabel={translate('general.filters')}
      onPress={onPress}
      style={[styles.button, isSet && { backgroundColor: primary }]}
    >
      <FilterStairIcon width={20} color={isSet ? Colors.white_01 : character_primary} />
      {isSet ? (
        <Badge count={totalFilter} countFormatterLimit={1} size={18} containerStyle={styles.badge} />
      ) : null}
    </Touchable>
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

const styles = StyleSheet.create((theme) => ({
  header: {
    paddingTop: Spacing.XXS,
    backgroundColor: Colors.white_01,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.conditional_button_divider,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.L },
  search: { flex: 1 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.grey_01,
  },
  badge: { position: 'absolute', top: -4, right: -4, borderWidth: 1, borderColor: Colors.white_01 },
  chips: { flexGrow: 0 },
  chipsContent: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  chip: { paddingHorizontal: Spacing.M, paddingVertical: 5 },
}))
