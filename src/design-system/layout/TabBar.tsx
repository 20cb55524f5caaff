import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

export type TabBarProps = {
  label: string
  isSelected: boolean
  onPressTab: () => void
  tabBarStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

/** One tab of a strip. */
export const TabBar = ({ label, isSelected, onPressTab, tabBarStyle, onLayout }: TabBarProps) => {
  const { primary } = useTheme()
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={onPressTab}
      onLayout={onLayout}
      style={[styles.tab, tabBarStyle, isSelected && { borderBottomColor: primary }]}
    >
      <BaseText variant="subtitle2" fontStyle="medium" textColor={isSelected ? primary : undefined}>
        {label}
      </BaseText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tab: {
    height: 40,
    paddingHorizontal: Spacing.L,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Colors.transparent,
  },
})
