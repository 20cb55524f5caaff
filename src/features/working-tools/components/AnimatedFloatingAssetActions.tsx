import { observer } from 'mobx-react-lite'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideRootOverlayEntry } from '@/overlays/hosts/calls'
import type { AssetAction, AssetRecord } from '../model/AssetRecord'
import { BAR_HEIGHT, FloatingAssetActions } from './FloatingAssetActions'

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
  const { safeAreaInsets } = useCustomInset()
  const isShown = props.isShown()
  return (
    <MotionView
      motion={isShown ? COMING : LEAVING}
      onEnd={isShown ? undefined : hideRootOverlayEntry}
      // The tab bar that it covers is higher by the bottom inset.
      style={[styles.bar, { minHeight: BAR_HEIGHT + safeAreaInsets.bottom }, !isShown && styles.leaving]}
    >
      <FloatingAssetActions
        isDisable={selectedAssets.size === 0}
        onPressAction={(action) => onPressAction(action, [...selectedAssets.values()])}
      />
    </MotionView>
  )
})

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white_01 },
  leaving: { pointerEvents: 'none' },
})
