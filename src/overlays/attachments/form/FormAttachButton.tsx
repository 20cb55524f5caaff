import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FileAttachment } from '@/design-system/icons/FileAttachment'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'

const chooseSource = () => {
  keyboard.dismiss()
  showBottomSheet('selectAttachment')
}

/** Lets the user choose a source. The form receives it as the app event "selectAttachmentOption". */
export const FormAttachButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Touchable hitSlop={8} style={[styles.row, style]} onPress={chooseSource}>
    <FileAttachment color={Colors.green_05} />
    <BaseText variant="body1" fontStyle="medium" multilangKey="general.attachment" />
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: Spacing.XS },
})
