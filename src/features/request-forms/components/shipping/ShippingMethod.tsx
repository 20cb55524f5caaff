import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { useAppearing } from '@/design-system/inputs/useAppearing'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type Props = {
  Icon: IconComponent
  txMutilangTitle: TextKey
  txMutilangSubtitle?: TextKey
  isSelected: boolean
  /** Radio for a single choice, checkbox for multiple selection. */
  role?: 'radio' | 'checkbox'
  onPress: () => void
}

/** A card for a shipping method or an additional service. */
export const ShippingMethod = memo(function ShippingMethod(props: Props) {
  const { primary, primary_1 } = useTheme()
  const { Icon, txMutilangTitle, txMutilangSubtitle, isSelected, role = 'checkbox' } = props
  const isFilled = useAppearing(isSelected)
  return (
    <Touchable accessibilityRole={role} aria-checked={isSelected} activeOpacity={0.8} onPress={props.onPress}>
      <TransitionView style={[styles.card, isFilled && { borderColor: primary, backgroundColor: primary_1 }]}>
        <Icon width={24} height={24} />
        <View style={styles.texts}>
          <BaseText variant="subtitle2" fontStyle="medium" multilangKey={txMutilangTitle} />
          {txMutilangSubtitle ? (
            <BaseText textColor={Colors.grey_05} multilangKey={txMutilangSubtitle} />
          ) : null}
        </View>
      </TransitionView>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1,
    borderRadius: Radius.S,
    borderColor: Colors.transparent,
    backgroundColor: AppTheme.neutral_2,
    transitionProperty: 'all',
    transitionDuration: '300ms',
  },
  texts: { flex: 1 },
})
