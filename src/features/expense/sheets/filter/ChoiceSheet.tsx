import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'

type Props = {
  txTitle: TextKey
  hasChoice: boolean
  onReset: () => void
  onApply: () => void
  onClose: () => void
  children: ReactNode
}

/** The layout of a sheet for one filter criterion: header with back and reset, the options, and Apply. */
export const ChoiceSheet = ({ txTitle, hasChoice, onReset, onApply, onClose, children }: Props) => (
  <View style={styles.column}>
    <NewTemplateHeaderSheet
      txTitle={txTitle}
      isShowBackIcon
      onBack={onClose}
      isRightTitleReset={hasChoice}
      onPressReset={onReset}
      isShowBorderBottom
    />
    {children}
    <View style={[styles.footer, useFooterSpace()]}>
      <Button multilangLabel="general.apply" onPress={onApply} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  // Fills the sheet if the sheet has a fixed height.
  column: { flexGrow: 1, flexShrink: 1 },
  footer: { flexDirection: 'row', paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
})
