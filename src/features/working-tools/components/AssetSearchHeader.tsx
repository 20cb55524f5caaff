import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'

type Props = {
  categories: string[]
  /** Undefined means all types. */
  productType?: string
  onSearch: (text: string) => void
  onProductType: (type: string | undefined) => void
  /** If set, a back button is shown before the search. */
  onBack?: () => void
}

const optionOf = (type: string) => ({ id: type, displayName: type })

/** The search field and the product type filter for the user's assets. */
export function AssetSearchHeader({ categories, productType, onSearch, onProductType, onBack }: Props) {
  useLanguage()
  const openFilter = () => {
    keyboard.dismiss()
    // `categories` is empty while a search is loading, so the current type is added.
    const types = productType && !categories.includes(productType) ? [productType, ...categories] : categories
    showBottomSheet('filter', {
      props: {
        filter: {
          title: translate('workingTool.productType'),
          currentOptionList: [ALL_TAG, ...types.map(optionOf)],
          defaultOption: ALL_TAG,
          currentOption: [productType ? optionOf(productType) : ALL_TAG],
          onChange: ([option]) =>
            onProductType(!option || option.id === ALL_TAG.id ? undefined : String(option.id)),
        },
      },
    })
  }
  return (
    <View style={styles.row}>
      <View style={styles.search}>
        <HeaderSearch
          isShowChevronLeft={Boolean(onBack)}
          placeholder={translate('workingTool.myAsset.placeholderSearch')}
          debounceDuration={300}
          onBackPress={onBack}
          onTextChangeDebounce={onSearch}
          onClearTextSearch={() => onSearch('')}
          inputProps={{ prefix: <SearchIcon color={Colors.grey_05} /> }}
        />
      </View>
      <Button.Icon
        icon={productType ? 'FilterSelectedIcon' : 'FilterIcon'}
        iconSize="XXL"
        accessibilityLabel={translate('workingTool.productType')}
        onPress={openFilter}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.XS,
    paddingRight: Spacing.L,
    backgroundColor: Colors.white_01,
  },
  search: { flex: 1 },
})
