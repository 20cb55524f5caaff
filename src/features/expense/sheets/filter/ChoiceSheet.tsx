import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { stylesGlobal } from '@/overlays/sheets/stylesGlobal'

type Props = {
  txTitle: TextKey
  hasChoice: boolean
  onReset: () => void
  onApply: () => void
  onClose: () => void
  children: ReactNode
}

/** One criterion of a filter: the way back, a title, reset, and Apply below what is chosen from. */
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
    <View style={[styles.footer, stylesGlobal.paddingBottomWithInset]}>
      <Button multilangLabel="general.apply" onPress={onApply} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  // As high as its sheet where that has a height of its own.
  column: { flexGrow: 1, flexShrink: 1 },
  footer: { flexDirection: 'row', paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
})
