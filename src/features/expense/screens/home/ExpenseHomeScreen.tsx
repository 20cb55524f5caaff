import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { useStores } from '@/foundation/state/useStores'
import { useStackGuard } from '@/overlays/stack/useStackGuard'
import { FilterSheet, type FilterSheetRef } from '../../sheets/filter/FilterSheet'
import { HeaderFilter } from './HeaderFilter'
import { TransactionList } from './TransactionList'

const SERVICES_DELAY_MS = 100

/** The expense transactions that the user may see, with search and filters. */
export default function ExpenseHomeScreen() {
  const { expenseStore } = useStores()
  const filterSheet = useRef<FilterSheetRef>(null)
  const search = useRef<FieldHandle>(null)
  const isInFront = useRef(false)
  const navigation = useNavigation()
  useStackGuard(navigation)

  // Each visit starts without the search and the filters of the last one.
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true
      search.current?.setText('')
      expenseStore.onResetFilter()
      void expenseStore.fetchTransactions()
      return () => {
        isInFront.current = false
      }
    }, [expenseStore]),
  )

  const isStable = useScreenFrameStable(navigation)
  // biome-ignore lint/correctness/useExhaustiveDependencies: load on mount and after the entry transition
  useEffect(() => {
    const timer = setTimeout(() => void expenseStore.fetchServicesType(), SERVICES_DELAY_MS)
    return () => clearTimeout(timer)
  }, [expenseStore, isStable])

  // The field reports its text with a delay, when the user may have left the screen.
  const onSearch = useCallback(
    (text: string) => {
      if (isInFront.current) void expenseStore.onSearchTransaction(text)
    },
    [expenseStore],
  )
  return (
    <View style={styles.screen}>
      <HeaderFilter
        searchRef={search}
        onSearch={onSearch}
        onPressFilter={() => filterSheet.current?.present()}
      />
      <TransactionList />
      <FilterSheet ref={filterSheet} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.neutral_2 },
})
