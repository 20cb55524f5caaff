import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Icon } from '@/design-system/icons/Icon'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { ASSET_ACTIONS, type AssetAction } from '../model/AssetRecord'
import { ACTION_ICONS } from './OverViewRightAction'

/** High enough to cover the tab bar and its raised button on a screen without a bottom inset. */
export const BAR_HEIGHT = 86

type Props = { onPressAction: (action: AssetAction) => void; isDisable?: boolean }

/** A bar at the bottom of the screen with the possible requests for one or more assets. */
export function FloatingAssetActions({ onPressAction, isDisable = false }: Props) {
  const { bottom } = useCustomInset()
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {ASSET_ACTIONS.map((action) => (
        <Touchable
          key={action}
          disabled={isDisable}
          style={[styles.button, isDisable && styles.disabled]}
          onPress={() => onPressAction(action)}
        >
          <Icon name={ACTION_ICONS[action]} width={FontSize.XXL} height={FontSize.XXL} color={Colors.text} />
          <BaseText
            variant="body2"
            multilangKey="workingTool.assetAction"
            multilangOptions={{ context: action }}
          />
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Spacing.L,
    minHeight: BAR_HEIGHT,
    paddingTop: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
    backgroundColor: Colors.white_01,
  },
  button: { alignItems: 'center', gap: Spacing.XXS, minWidth: responsiveWidth(76) },
  disabled: { opacity: 0.7 },
})
