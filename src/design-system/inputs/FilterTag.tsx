import { memo, type ReactNode } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { keyOrText } from '@/i18n/textKeys'

export type FilterTagProps = {
  data: FilterOption
  isChosen?: boolean
  /** Shows a plus on options that can be added and a check on chosen ones. */
  isMultiSelect?: boolean
  /**
   * Translation key or ready text for the whole section, shown when all or several of its options are chosen.
   */
  holder?: string
  /** How many options of the section are chosen. */
  optionQuantity?: number
  suffixIcon?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  onPress?: (option: FilterOption) => void
}

// Enlarges the touch area, but not into the next row of chips.
const reach = { top: 6, bottom: 6 }

/** A chip for one filter option, or for a section with its chosen options. */
export const FilterTag = memo(function FilterTag(props: FilterTagProps) {
  const { primary } = useTheme()
  const { data, isMultiSelect, holder, optionQuantity = 0, suffixIcon, onPress } = props
  const isChosen = Boolean(props.isChosen && data.id)
  const showsHolder = holder && (data.id === ALL_TAG.id || optionQuantity > 1)
  const mark = isChosen ? (
    <CheckIcon width={12} color={Colors.white_01} strokeWidth={3} />
  ) : (
    <PlusIcon width={12} color={Colors.grey_05} />
  )
  return (
    <Touchable
      hitSlop={reach}
      aria-pressed={isChosen}
      accessibilityState={{ selected: isChosen }}
      onPress={() => onPress?.(data)}
      style={[
        styles.chip,
        isChosen ? { backgroundColor: primary, borderColor: primary } : styles.free,
        props.containerStyle,
      ]}
    >
      <BaseText
        variant="subtitle2"
        fontStyle="medium"
        textColor={isChosen ? Colors.white_01 : Colors.grey_05}
        multilangKey={keyOrText(showsHolder ? holder : data.displayName)}
        numberOfLines={suffixIcon ? 1 : undefined}
        style={[styles.text, suffixIcon ? styles.beforeIcon : undefined]}
      />
      {optionQuantity > 1 ? (
        <View style={styles.count}>
          <BaseText textColor={primary}>{String(optionQuantity)}</BaseText>
        </View>
      ) : null}
      {suffixIcon ?? (isMultiSelect && data.type !== ALL_TAG.type ? mark : null)}
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    borderRadius: 34,
    borderWidth: 0.5,
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
  free: { backgroundColor: AppTheme.neutral_1, borderColor: Colors.grey_10 },
  text: { flexShrink: 1 },
  beforeIcon: { marginRight: 4 },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FontSize.XL,
    height: FontSize.XL,
    borderRadius: FontSize.XL / 2,
    backgroundColor: AppTheme.neutral_1,
  },
})
