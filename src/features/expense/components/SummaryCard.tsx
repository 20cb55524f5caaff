import type { ComponentType, ReactNode, Ref } from 'react'
import { View } from 'react-native'
import type { IconProps } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

/** The card around one section of a transaction's summary. */
export const SummaryCard = ({ ref, children }: { ref?: Ref<View>; children: ReactNode }) => (
  <View ref={ref} collapsable={false} style={styles.card}>
    {children}
  </View>
)

/** The icon and the title at the top of a `SummaryCard`. */
export const CardHeading = ({ Icon, txTitle }: { Icon: ComponentType<IconProps>; txTitle: TextKey }) => (
  <View style={styles.heading}>
    <Icon />
    <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey={txTitle} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: Spacing.XXL,
    padding: Spacing.L,
    borderRadius: Radius.M,
    backgroundColor: AppTheme.conditional_background_2,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
})
