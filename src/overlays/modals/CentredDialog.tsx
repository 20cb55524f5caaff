import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { Modal, type StyleProp, type ViewStyle } from 'react-native'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { usePressBeside } from '@/foundation/hooks/usePressBeside'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { AreaBeside } from '../hosts/AreaBeside'

type Props = { onClose: () => void; style?: StyleProp<ViewStyle>; children: ReactNode }

/**
 * A centred dialog over the dimmed screen. Back, or a press outside the dialog, closes it. While another
 * screen covers its own, it is hidden, and its children unmount.
 */
export function CentredDialog({ onClose, style, children }: Props) {
  const isFocused = useIsFocused()
  const pressBeside = usePressBeside(onClose)
  // Without this, Back in a browser would leave the screen below the dialog.
  useBackHandler(() => {
    onClose()
    return false
  }, [onClose])
  return (
    <Modal transparent statusBarTranslucent visible={isFocused} animationType="fade" onRequestClose={onClose}>
      <KeyboardPadding excludeBottomInset={0} style={styles.screen}>
        <AreaBeside accessibilityRole="none" style={styles.backdrop} onPress={pressBeside} />
        <ModalContent role="dialog" style={[styles.card, style]}>
          {children}
        </ModalContent>
      </KeyboardPadding>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...absoluteFill, backgroundColor: 'rgba(0,0,0,0.4)' },
  card: { gap: Spacing.L, padding: Spacing.L, borderRadius: Radius.M, backgroundColor: Colors.white_01 },
})
