import { observer } from 'mobx-react-lite'
import { Button } from '@/design-system/buttons/Button'
import { Fading } from '@/design-system/feedback/Fading'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useController } from './galleryState'

/** Shown over the grid while at least one item is selected. */
export const DoneButton = observer(function DoneButton({ onPress }: { onPress: () => void }) {
  const { mediaSizeComputed, getMedias } = useController()
  const isShown = mediaSizeComputed > 0
  const { bottom } = useCustomInset()
  return (
    <Fading isShown={isShown} duration={isShown ? 200 : 300} style={[styles.box, { bottom }]}>
      <Button
        multilangLabel="general.done"
        testID="gallery-done"
        disabled={!isShown}
        isLoading={getMedias().some(({ isMeasuring }) => isMeasuring)}
        onPress={onPress}
      />
    </Fading>
  )
})

const styles = StyleSheet.create({
  box: { position: 'absolute', left: Spacing.L, right: Spacing.L, flexDirection: 'row' },
})
