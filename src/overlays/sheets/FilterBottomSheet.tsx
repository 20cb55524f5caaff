import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { Animated, ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import { TextInput } from '@/design-system/inputs/TextInput'
import { withinParent } from '@/design-system/layout/moving'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, Spacing } from '@/design-system/theme/tokens'
import type { FilterOption } from '@/foundation/constants/AppConstants'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { isLost } from '@/foundation/query/lostOrUnknown'
import { keyOrText } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '../hosts/ContainerHandler'
import { hideBottomSheet } from '../hosts/calls'
import { type FilterDescriptor, holds, pressOption, searchOptions } from './filterSelection'

type Props = { filter: FilterDescriptor; maxHeightAnimated?: MaxHeightAnimated }

type LateOptionsProps = {
  source: NonNullable<FilterDescriptor['source']>
  onFound: (options: FilterOption[]) => void
}

/** Loads the options. Shows a spinner, or a retry button after a failed request. */
function LateOptions({ source, onFound }: LateOptionsProps) {
  const { primary } = useTheme()
  const query = useQuery(source)
  const { data, isPlaceholderData, refetch } = query
  useEffect(() => {
    if (data && !isPlaceholderData) onFound(data)
  }, [data, isPlaceholderData, onFound])
  if (isLost(query)) return <LoadFailure onRetry={refetch} style={styles.failure} />
  return query.isFetching ? <LoadingCustom tintColor={primary} /> : null
}

/** Lets the user choose the value of one filter section. `onChange` is only called on confirm. */
export function FilterBottomSheet({ filter: opened, maxHeightAnimated }: Props) {
  const { bottom } = useCustomInset()
  const [filter] = useState(opened)
  const [selection, setSelection] = useState(filter.currentOption)
  const [search, setSearch] = useState('')
  const [options, setOptions] = useState(filter.currentOptionList)
  const { source, defaultOption, isMultiSelect, searchEnable } = filter

  const press = (option: FilterDescriptor['currentOption'][number]) =>
    setSelection((chosen) => pressOption(chosen, option, isMultiSelect))
  const confirm = () => {
    filter.onChange?.(selection)
    hideBottomSheet()
  }

  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: maxHeightAnimated }}>
      <View style={[styles.column, searchEnable && styles.tall, { paddingBottom: bottom }]}>
        <View style={styles.header}>
          <BaseText
            variant="h3"
            fontStyle="bold"
            multilangKey={keyOrText(filter.title)}
            style={styles.title}
          />
          <Button.Text
            multilangLabel="work.reset"
            labelStyle={styles.reset}
            hitSlop={reach}
            onPress={() => defaultOption && press(defaultOption)}
          />
        </View>
        {searchEnable ? (
          <View style={styles.search}>
            <TextInput
              onChangeText={setSearch}
              onClearText={() => setSearch('')}
              placeholder={translate(keyOrText(filter.searchPlaceHolder ?? 'general.search'))}
              prefix={<SearchIcon width={20} color={Colors.grey_02} />}
              autoCapitalize="none"
              autoCorrect={false}
              backgroundColor={Colors.grey_01}
              borderRadius={30}
              borderWidth={0}
            />
          </View>
        ) : null}
        <ScrollView
          style={styles.body}
          contentContainerStyle={styles.options}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {source && !options.length ? <LateOptions source={source} onFound={setOptions} /> : null}
          {(search ? searchOptions(options, search) : options).map((option) => (
            <FilterTag
              key={option.id}
              data={option}
              isChosen={holds(selection, option)}
              isMultiSelect={Boolean(isMultiSelect && options.length > 2)}
              containerStyle={withinParent}
              onPress={press}
            />
          ))}
        </ScrollView>
        <View style={styles.footer}>
          <Button multilangLabel="work.showResults" onPress={confirm} />
        </View>
      </View>
    </Animated.View>
  )
}

const reach = { top: 10, bottom: 10, left: 10, right: 5 }

const styles = StyleSheet.create({
  column: { flexShrink: 1, paddingHorizontal: Spacing.L },
  tall: { height: deviceHeight * 0.8 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    marginVertical: 14,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.white_04,
  },
  title: { flex: 1 },
  reset: { color: Colors.grey_05, fontFamily: FontFamily.semiBold },
  search: { marginBottom: 10 },
  body: { flexGrow: 1, flexShrink: 1 },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12, paddingBottom: 22 },
  failure: { flex: 1 },
  footer: { flexDirection: 'row', paddingVertical: 4, backgroundColor: Colors.white_01 },
})
