import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Icon, type IconName } from '@/design-system/icons/Icon'
import { BaseText } from '@/design-system/text/BaseText'
import { fittedSize } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { ASSET_ACTIONS, type AssetAction } from '../model/AssetRecord'

export type RowAction = AssetAction | 'view-request' | 'delete'

export const ACTION_ICONS = {
  return: 'AssetReturnIcon',
  transfer: 'AssetTransferIcon',
  lost: 'AssetLostIcon',
  'view-request': 'AssetViewRequestIcon',
  delete: 'DeleteIcon',
} as const satisfies Record<RowAction, IconName>

const COLOURS: Record<RowAction, string> = {
  return: Colors.blue_01,
  transfer: Colors.orange_04,
  lost: Colors.red_03,
  'view-request': Colors.secondary,
  delete: Colors.red_03,
}

type Props = {
  action: RowAction
  requestId?: number | string | null
  actionWidth?: number
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>
  onSelectAction: (action: RowAction) => void
}

/** A swipe action at the right end of a row. It slides in as the row opens. */
export function OverViewRightAction(props: Props) {
  const { action, requestId, actionWidth = deviceWidth * 0.2, progress, onSelectAction } = props
  // Actions that are not in `ASSET_ACTIONS` are shown alone, and therefore in the last place.
  const place = ASSET_ACTIONS.indexOf(action as AssetAction)
  const way = actionWidth * (place < 0 ? 1 : ASSET_ACTIONS.length - place)
  const coming = useAnimatedStyle(() => ({ transform: [{ translateX: way * (1 - progress.value) }] }))
  return (
    <Animated.View style={[{ width: actionWidth }, coming]}>
      <Touchable
        accessibilityLabel={action}
        style={[styles.action, { backgroundColor: COLOURS[action] }]}
        onPress={() => onSelectAction(action)}
      >
        <Icon
          name={ACTION_ICONS[action]}
          width={FontSize.XXL}
          height={FontSize.XXL}
          color={Colors.white_01}
        />
        <BaseText
          variant="body2"
          multilangKey="workingTool.assetAction"
          multilangOptions={{ context: action, requestId }}
          textColor={Colors.white_01}
          numberOfLines={2}
          style={styles.label}
        />
      </Touchable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.XXS },
  label: { textAlign: 'center', paddingHorizontal: Spacing.XXS, fontSize: fittedSize(FontSize.M) },
})
