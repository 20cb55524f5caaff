import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Fading } from '@/design-system/feedback/Fading'
import { MotionView } from '@/design-system/feedback/MotionView'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { AreaBeside } from '@/overlays/hosts/AreaBeside'
import { DialogFocus } from '@/overlays/hosts/DialogFocus'
import { keyboard } from '@/platform/keyboard'

const WIDTH = deviceWidth * 0.85
const ENTER_MS = 250
/** The time in which a closed drawer slides out. */
export const LEAVE_MS = 200

const enter = { from: { x: WIDTH }, to: { x: 0 }, duration: ENTER_MS }
const leave = { from: { x: 0 }, to: { x: WIDTH }, duration: LEAVE_MS }

type Props = {
  /** Read out as the drawer's name. */
  label: string
  visible: boolean
  onClose: () => void
  children: ReactNode
}

/** A panel that slides in from the right, over the whole screen. Its children remount each time it opens. */
export function SideDrawer({ label, visible, onClose, children }: Props) {
  const { safeAreaInsets } = useCustomInset()
  const [wasVisible, setWasVisible] = useState(false)
  const [opening, setOpening] = useState(0)
  const [isMounted, setIsMounted] = useState(false)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) {
      setOpening(opening + 1)
      setIsMounted(true)
    }
  }
  const panel = useRef<View>(null)
  const close = useRef(onClose)
  close.current = onClose
  useBackHandler(() => {
    if (isMounted) close.current()
    return !isMounted
  }, [isMounted])
  useEffect(() => {
    if (visible) keyboard.dismiss()
  }, [visible])

  if (!isMounted) return null
  return (
    <View style={[styles.layer, !visible && styles.leaving]}>
      <Fading isShown={visible} duration={visible ? ENTER_MS : LEAVE_MS} style={styles.backdrop}>
        <AreaBeside
          testID="drawer-backdrop"
          accessibilityRole="none"
          style={styles.beside}
          onPress={onClose}
        />
      </Fading>
      {visible ? <DialogFocus key={`focus ${opening}`} dialog={panel} isNamed /> : null}
      <MotionView
        key={opening}
        motion={visible ? enter : leave}
        onEnd={() => !visible && setIsMounted(false)}
        style={styles.panel}
      >
        <View
          ref={panel}
          role="dialog"
          aria-label={label}
          aria-hidden={!visible}
          style={[styles.content, { paddingTop: safeAreaInsets.top }]}
        >
          {children}
        </View>
      </MotionView>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...absoluteFill, overflow: 'hidden' },
  leaving: { pointerEvents: 'none' },
  backdrop: absoluteFill,
  beside: { flex: 1, cursor: 'auto', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, width: WIDTH },
  content: { flex: 1, backgroundColor: Colors.white_01 },
})
