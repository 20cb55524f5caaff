import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import { SidewaysScrollView } from '@/design-system/layout/SidewaysScrollView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { FilterDescriptor } from '@/overlays/sheets/filterSelection'

export type FilterHorizontalBarProps = { data: FilterDescriptor[]; containerStyle?: StyleProp<ViewStyle> }

const open = (filter: FilterDescriptor) =>
  requestAnimationFrame(() => showBottomSheet('filter', { props: { filter } }))

/** The chips above a filtered list, one per filter. A press opens the sheet of the filter. */
export const FilterHorizontalBar = memo(function FilterHorizontalBar({
  data,
  containerStyle,
}: FilterHorizontalBarProps) {
  return (
    <View style={[styles.bar, containerStyle]}>
      <SidewaysScrollView
        horizontal
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {data.map((filter, index) => {
          const { currentOption, sectionHolder } = filter
          const [first] = currentOption
          if (!first) return null
          const isChosen = Boolean(first.id) && first.type !== ALL_TAG.type && first.id !== ALL_TAG.id
          return (
            <FilterTag
              key={index}
              data={first}
              holder={sectionHolder}
              optionQuantity={currentOption.length}
              isChosen={isChosen}
              containerStyle={styles.chip}
              suffixIcon={<ArrowDropDown color={isChosen ? Colors.white_01 : Colors.grey_05} />}
              onPress={() => open(filter)}
            />
          )
        })}
      </SidewaysScrollView>
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  // Narrow enough that the next chip stays partly visible.
  chip: { maxWidth: 280 },
  bar: { marginVertical: 8, backgroundColor: Colors.white_01 },
  // Keeps its height while the options load.
  chips: { gap: 8, minHeight: 46, paddingVertical: 8, paddingHorizontal: 16 },
})
