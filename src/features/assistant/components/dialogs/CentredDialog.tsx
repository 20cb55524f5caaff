import type { ReactNode } from 'react'
import { KeyboardAvoidingView, Modal, Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { device } from '@/platform/device'

type Props = { onClose: () => void; style?: StyleProp<ViewStyle>; children: ReactNode }

/** A box in the middle of the dimmed screen. A press beside it, or Back, closes it. */
export function CentredDialog({ onClose, style, children }: Props) {
  // A browser's Back would otherwise reach what lies under the dialog.
  useBackHandler(() => {
    onClose()
    return false
  }, [onClose])
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <KeyboardAvoidingView
        behavior={device.platform === 'ios' ? 'padding' : undefined}
        style={styles.screen}
      >
        <Pressable focusable={false} accessibilityRole="none" style={styles.backdrop} onPress={onClose} />
        <View role="dialog" style={[styles.card, style]}>
          {children}
        </View>
      </KeyboardAvoidingView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...absoluteFill, backgroundColor: 'rgba(0,0,0,0.4)' },
  card: { gap: Spacing.L, padding: Spacing.L, borderRadius: Radius.M, backgroundColor: Colors.white_01 },
})
