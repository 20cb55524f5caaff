import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { SearchRow } from '../../../components/SearchRow'
import { useTransactionDetail } from '../useTransactionDetail'

/** Search and filter above the bills. */
export const HeaderFilterDetail = observer(function HeaderFilterDetail({
  onPressFilter,
}: {
  onPressFilter: () => void
}) {
  const detail = useTransactionDetail()
  if (!detail) return null
  return (
    <View style={styles.header}>
      <SearchRow
        // The search text of an earlier visit is still applied, so show it.
        initValue={detail.textSearch}
        totalFilter={detail.totalFilter}
        onSearch={(text) => void detail.onSearchTransaction(text)}
        onPressFilter={onPressFilter}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  header: {
    paddingVertical: Spacing.XS,
    backgroundColor: Colors.white_01,
    borderBottomWidth: 0.5,
    borderBottomColor: AppTheme.conditional_button_divider,
  },
})
