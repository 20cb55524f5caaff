import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Button } from '@/design-system/buttons/Button'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn, fadeOut } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useController } from './useController'

const appear = fadeIn(200)
const disappear = fadeOut(300)

/** Floats over the grid while anything is chosen. */
export const DoneButton = observer(function DoneButton({ onPress }: { onPress: () => void }) {
  const isShown = useController().mediaSizeComputed > 0
  const [isMounted, setIsMounted] = useState(isShown)
  const { bottom } = useCustomInset()
  if (isShown && !isMounted) setIsMounted(true)
  if (!isMounted) return null
  return (
    <MotionView
      motion={isShown ? appear : disappear}
      onEnd={isShown ? undefined : () => setIsMounted(false)}
      style={[styles.box, { bottom }, !isShown && styles.leaving]}
    >
      <Button multilangLabel="general.done" testID="gallery-done" disabled={!isShown} onPress={onPress} />
    </MotionView>
  )
})

const styles = StyleSheet.create({
  box: { position: 'absolute', left: Spacing.L, right: Spacing.L, flexDirection: 'row' },
  leaving: { pointerEvents: 'none' },
})
