import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { PressArea } from '@/design-system/icons/drawing/Canvas'
import { StyleSheet } from '@/design-system/theme/styles'
import { EmojisData, PortalHostName } from '@/foundation/constants/AppConstants'
import { Portal } from '@/overlays/hosts/portal'
import { playHaptic } from '@/platform/haptics'
import { createFocus } from './panel/browser/createFocus'
import { followHold } from './panel/browser/followHold'
import { ReactionPanel } from './panel/browser/ReactionPanel'
import { nextFocus } from './panel/hitRanges'
import { REACH, type ReactionBar as ReactionBarType } from './reactionBarTypes'

const BLINK = [{ opacity: 1 }, { opacity: 0, offset: 50 / 350 }, { opacity: 1 }]

/**
 * A button that shows the reactions on a long press. The finger then slides along them without being lifted,
 * and chooses one by its release. Sliding causes no re-render.
 */
export const ReactionBar: ReactionBarType = (props) => {
  const button = useRef<View>(null)
  const [panel, setPanel] = useState<'hidden' | 'open' | 'closing'>('hidden')
  const latest = useRef(props)
  latest.current = props

  const [hold] = useState(() => {
    const indexFocused = createFocus()
    let panelX: number | undefined
    return {
      indexFocused,
      onPlaced: (x: number) => {
        panelX = x
      },
      onClosed: () => {
        panelX = undefined
        setPanel('hidden')
      },
      onTap: () => {
        const { onPressAction } = latest.current
        if (!onPressAction) return
        ;(button.current as unknown as HTMLElement).animate(BLINK, { duration: 350, easing: 'ease-out' })
        onPressAction()
      },
      onHold: () => setPanel('open'),
      onSlide: (x: number, translationY: number) => {
        if (panelX === undefined) return
        const before = indexFocused.get()
        const next = nextFocus(x, translationY, before, panelX)
        indexFocused.set(next)
        if (next !== null && next !== before) playHaptic('selection')
      },
      onRelease: (isLifted: boolean) => {
        const chosen = indexFocused.get()
        indexFocused.set(null)
        setPanel('closing')
        if (isLifted && chosen !== null) latest.current.onSubmitReaction?.(EmojisData[chosen].id)
      },
    }
  })

  useEffect(() => followHold(button.current as unknown as HTMLElement, hold), [hold])

  return (
    <View ref={button} testID="react-button" role="button" tabIndex={0} style={styles.button}>
      <View style={styles.content}>{props.children}</View>
      <PressArea hitSlop={REACH} />
      {panel === 'hidden' ? null : (
        <Portal hostName={PortalHostName.Reaction}>
          <ReactionPanel
            button={button}
            indexFocused={hold.indexFocused}
            isClosing={panel === 'closing'}
            onPlaced={hold.onPlaced}
            onClosed={hold.onClosed}
          />
        </Portal>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { userSelect: 'none', cursor: 'pointer' },
  content: { pointerEvents: 'none' },
})
