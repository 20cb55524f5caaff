import type { ReactNode } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'

type Props = { title: string; maxHeightAnimated?: MaxHeightAnimated; children: ReactNode }

/** A sheet with a title, a divider and scrollable content. */
export function StepSheet({ title, maxHeightAnimated, children }: Props) {
  const { safeAreaInsets } = useCustomInset()
  const header = (
    <View style={styles.header}>
      <BaseText variant="body1" fontStyle="semi-bold">
        {title}
      </BaseText>
    </View>
  )
  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      header={header}
      bodyStyle={[styles.body, { paddingBottom: safeAreaInsets.bottom + 8 }]}
    >
      {children}
    </KeyboardAwareSheetLayout>
  )
}

const styles = StyleSheet.create({
  header: {
    paddingBottom: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderBottomWidth: 1,
    borderBottomColor: Colors.separator,
  },
  body: { paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
})
