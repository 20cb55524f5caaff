import { useState } from 'react'
import { Modal, Pressable, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type TimeOfDay, TimeWheels } from './TimeWheels'

type Props = {
  start: TimeOfDay
  /** Called without a time when the dialog is cancelled. */
  onClose: (time?: TimeOfDay) => void
}

/** A modal dialog for picking a time of day. */
export function TimeDialog({ start, onClose }: Props) {
  const [time, setTime] = useState(start)
  const dismiss = () => onClose()
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.screen}>
        <Pressable aria-hidden tabIndex={-1} style={styles.backdrop} onPress={dismiss} />
        <ModalContent style={styles.card}>
          <TimeWheels time={time} onChange={setTime} />
          <View style={styles.buttons}>
            <Button.Text multilangLabel="general.cancel" style={styles.button} onPress={dismiss} />
            <Button.Text multilangLabel="general.ok" style={styles.button} onPress={() => onClose(time)} />
          </View>
        </ModalContent>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: {
    width: 280,
    paddingTop: Spacing.XL,
    paddingHorizontal: Spacing.XL,
    paddingBottom: Spacing.M,
    borderRadius: 16,
    backgroundColor: Colors.white_01,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: Spacing.M, gap: Spacing.XS },
  button: {
    minWidth: 56,
    height: 40,
    paddingHorizontal: Spacing.XS,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
