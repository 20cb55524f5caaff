import { observer } from 'mobx-react-lite'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { hideRootOverlayEntry } from '@/overlays/hosts/calls'
import type { AssetAction, AssetRecord } from '../model/AssetRecord'
import { FloatingAssetActions } from './FloatingAssetActions'

/** More than the height of the bar with the largest bottom inset. */
const BELOW = 160
const COMING: Motion = { from: { y: BELOW }, to: { y: 0 }, duration: 500 }
const LEAVING: Motion = { from: { y: 0 }, to: { y: BELOW }, duration: 1000 }

type Props = {
  selectedAssets: ReadonlyMap<string, AssetRecord>
  /** When this returns false, the bar slides out and removes itself. */
  isShown: () => boolean
  onPressAction: (action: AssetAction, assets: AssetRecord[]) => void
}

/** The action bar for the selected assets. It observes the selection. */
export const AnimatedFloatingAssetActions = observer(function AnimatedFloatingAssetActions(props: Props) {
  const { selectedAssets, onPressAction } = props
  const isShown = props.isShown()
  return (
    <MotionView
      motion={isShown ? COMING : LEAVING}
      onEnd={isShown ? undefined : hideRootOverlayEntry}
      style={!isShown && styles.leaving}
    >
      <FloatingAssetActions
        isDisable={selectedAssets.size === 0}
        onPressAction={(action) => onPressAction(action, [...selectedAssets.values()])}
      />
    </MotionView>
  )
})

const styles = StyleSheet.create({ leaving: { pointerEvents: 'none' } })
