import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { StyleSheet } from '@/design-system/theme/styles'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { useStores } from '@/foundation/state/useStores'
import { useStackGuard } from '@/overlays/stack/useStackGuard'
import { FilterSheet, type FilterSheetRef } from '../../sheets/filter/FilterSheet'
import { HeaderFilter } from './HeaderFilter'
import { TransactionList } from './TransactionList'

const SERVICES_DELAY_MS = 100

/** What the company charges to a person, and what waits for that person's decision. */
export default function ExpenseHomeScreen() {
  const { expenseStore } = useStores()
  const filterSheet = useRef<FilterSheetRef>(null)
  const search = useRef<FieldHandle>(null)
  const isInFront = useRef(false)
  const navigation = useNavigation()
  useStackGuard(navigation)

  // Every visit begins with the whole list.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: at once, and again when the screen has come to rest
  useEffect(() => {
    const timer = setTimeout(() => void expenseStore.fetchServicesType(), SERVICES_DELAY_MS)
    return () => clearTimeout(timer)
  }, [expenseStore, isStable])

  // What was typed last is reported a moment later, when somebody may have left.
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

const styles = StyleSheet.create((theme) => ({
  screen: { flex: 1, backgroundColor: theme.neutral_2 },
}))
