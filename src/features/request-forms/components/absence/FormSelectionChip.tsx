import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { RequiredStar } from '@/design-system/inputs/RequiredStar'
import { useAppearing } from '@/design-system/inputs/useAppearing'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'

type ButtonItemProps = { label: string; isSelected: boolean; disabled: boolean; onPress: () => void }

function ButtonItem({ label, isSelected, disabled, onPress }: ButtonItemProps) {
  const { primary, primary_1 } = useTheme()
  const isFilled = useAppearing(isSelected)
  return (
    <Touchable accessibilityRole="checkbox" aria-checked={isSelected} disabled={disabled} onPress={onPress}>
      <TransitionView style={[styles.chip, isFilled && { borderColor: primary, backgroundColor: primary_1 }]}>
        <BaseText variant="subtitle2" textColor={isSelected ? primary : Colors.text}>
          {label}
        </BaseText>
      </TransitionView>
    </Touchable>
  )
}

export type FormSelectionChipProps<Item> = {
  title: string
  isRequired?: boolean
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  data: readonly Item[]
  id: (item: Item) => string
  label: (item: Item) => string
  isItemSelected: (item: Item) => boolean
  /** `isSelected` is the state before the press. */
  onPressItem?: (item: Item, isSelected: boolean) => void
}

function Chips<Item>(props: FormSelectionChipProps<Item>) {
  const { title, isRequired = false, disabled = false, data, id, label, isItemSelected, onPressItem } = props
  return (
    <View style={props.containerStyle}>
      <BaseText variant="subtitle2" fontStyle="semi-bold">
        {title}
        {isRequired ? <RequiredStar /> : null}
      </BaseText>
      <View style={styles.chips}>
        {data.map((item) => (
          <ButtonItem
            key={id(item)}
            label={label(item)}
            isSelected={isItemSelected(item)}
            disabled={disabled}
            onPress={() => onPressItem?.(item, isItemSelected(item))}
          />
        ))}
      </View>
    </View>
  )
}

/** A group of chips with multiple selection. */
export const FormSelectionChip = memo(Chips) as typeof Chips

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS, marginTop: Spacing.XS },
  chip: {
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderRadius: Radius.S,
    borderColor: Colors.grey_10,
    backgroundColor: Colors.white_01,
    transitionProperty: 'all',
    transitionDuration: '150ms',
  },
})
