import { useState } from 'react'
import { Animated, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { FlatList } from '@/design-system/lists/FlatList'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { runAfterInteractions } from '@/platform/interactions'
import type { MaxHeightAnimated } from '../hosts/ContainerHandler'
import { hideBottomSheet } from '../hosts/calls'
import { chosenAtOpening, isUnchanged, toggle } from './formSelection'

export type FormSelectionProps<Item> = {
  /** Heading, translated by the caller. */
  formName: string
  selectionListData: Item[]
  currentSelections?: (Item | null | undefined)[]
  /** Lets the user select several items and confirm them with a button. */
  isMultiselect?: boolean
  uniqueId: (item: Item) => string | number
  name: (item: Item) => string
  desc?: (item: Item) => string | undefined
  /** Adds a search field to the sheet. */
  searchOptions?: { placeholder?: string; validateSearchItem: (text: string, item: Item) => boolean }
  /** `position` is the index in the unfiltered list. Only given for a single choice. */
  onFinishSelected?: (items: Item[], position?: number) => void
  maxHeightAnimated?: MaxHeightAnimated
}

/** Sheet to choose one or several values for a form field. */
export function FormSelectionSheet<Item>(props: FormSelectionProps<Item>) {
  const { selectionListData: items, isMultiselect = false, uniqueId, searchOptions } = props
  const { bottom } = useCustomInset()
  const [search, setSearch] = useState('')
  const [opened] = useState(() => chosenAtOpening(props.currentSelections, isMultiselect, uniqueId))
  const [chosen, setChosen] = useState(opened)

  const finish = (selected: Item[], position?: number) => {
    hideBottomSheet()
    // `hideBottomSheet` waits in the same queue, so this callback runs while the sheet slides out.
    runAfterInteractions(() => props.onFinishSelected?.(selected, position))
  }
  const press = (item: Item) => {
    if (isMultiselect) setChosen((ids) => toggle(ids, uniqueId(item)))
    else finish([item], items.indexOf(item))
  }
  const shown = search ? items.filter((item) => searchOptions?.validateSearchItem(search, item)) : items

  return (
    <Animated.View style={props.maxHeightAnimated && { maxHeight: props.maxHeightAnimated }}>
      <View style={styles.column}>
        <BaseText variant="h3" fontStyle="medium" style={styles.heading}>
          {props.formName}
        </BaseText>
        <View style={styles.line} />
        {searchOptions ? (
          <View style={styles.search}>
            <HeaderSearch
              isShowChevronLeft={false}
              placeholder={searchOptions.placeholder}
              onTextChangeDebounce={setSearch}
              onClearTextSearch={() => setSearch('')}
              inputProps={{ returnKeyType: 'done', prefix: <SearchIcon color={Colors.grey_05} /> }}
            />
          </View>
        ) : null}
        <FlatList
          nestedScrollEnabled
          data={shown}
          emptyContentType="search-result"
          keyExtractor={(item) => String(uniqueId(item))}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: bottom }}
          ItemSeparatorComponent={Line}
          renderItem={({ item }) => (
            <RadioButton
              title={props.name(item)}
              desc={props.desc?.(item)}
              selected={chosen.includes(uniqueId(item))}
              isMultiSelect={isMultiselect}
              containerStyle={styles.row}
              onPress={() => press(item)}
            />
          )}
        />
        {isMultiselect ? (
          <View style={[styles.footer, { paddingBottom: bottom }]}>
            <Button
              multilangLabel="general.confirm"
              disabled={chosen.length === 0 || isUnchanged(opened, chosen)}
              onPress={() => finish(items.filter((item) => chosen.includes(uniqueId(item))))}
            />
          </View>
        ) : null}
      </View>
    </Animated.View>
  )
}

const Line = () => <View style={styles.line} />

const styles = StyleSheet.create({
  column: { flexShrink: 1, height: deviceHeight * 0.9, paddingTop: 16 },
  heading: { marginHorizontal: 16, marginBottom: 16 },
  line: { height: 0.5, backgroundColor: Colors.grey_10 },
  search: { marginTop: 16, marginBottom: 8 },
  list: { flex: 1 },
  row: { paddingVertical: 16 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: Spacing.XS },
})
