import type { Ref } from 'react'
import { Keyboard, View } from 'react-native'
import { Badge } from '@/design-system/buttons/Badge'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FilterStairIcon } from '@/design-system/icons/FilterStairIcon'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'

const SEARCH_PAUSE_MS = 200

type Props = {
  searchRef?: Ref<FieldHandle>
  initValue?: string
  /** How many filters are set. */
  totalFilter: number
  onSearch: (text: string) => void
  onPressFilter: () => void
}

/** The search field for transaction and bill numbers, and the button that opens the filter. */
export function SearchRow({ searchRef, initValue, totalFilter, onSearch, onPressFilter }: Props) {
  useLanguage()
  const { primary } = useTheme()
  const isSet = totalFilter > 0
  const open = () => {
    Keyboard.dismiss()
    onPressFilter()
  }
  return (
    <View style={styles.row}>
      <View style={styles.search}>
        <SearchBox
          ref={searchRef}
          initValue={initValue}
          txPlaceholder="expense.searchTransactionID"
          autoCapitalize="none"
          showBtnClearText
          borderRadius={30}
          borderWidth={0}
          backgroundColor={Colors.grey_01}
          debounceDuration={SEARCH_PAUSE_MS}
          // The cards show the numbers as "#4711".
          onChangeText={(text) => onSearch(text.replace(/^\s*#/, ''))}
          onClearText={() => onSearch('')}
        />
      </View>
      <Touchable
        accessibilityLabel={translate('general.filters')}
        onPress={open}
        style={[styles.button, isSet && { backgroundColor: primary }]}
      >
        <FilterStairIcon width={20} color={isSet ? Colors.white_01 : AppTheme.character_primary} />
        {isSet ? (
          <Badge
            count={totalFilter}
            countFormatterLimit={1}
            size={18}
            backgroundColor={AppTheme.light_03}
            labelStyle={{ color: primary }}
            containerStyle={[styles.badge, { borderColor: primary }]}
          />
        ) : null}
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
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
  badge: { position: 'absolute', top: -4, right: -4, borderWidth: 1 },
})
