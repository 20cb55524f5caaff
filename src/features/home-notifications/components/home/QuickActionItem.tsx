import { memo } from 'react'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'

type Props = {
  data?: { displayName: string; description: string }
  icon: string
  onPress: () => void
}

/** A tile for one shortcut. */
export const QuickActionItem = memo(function QuickActionItem({ data, icon, onPress }: Props) {
  return (
    <Touchable style={styles.tile} testID="quick-action" onPress={onPress}>
      <SmartImage
        source={{ uri: icon }}
        assetPlaceholder={images.blankIcon}
        resizeMode="contain"
        imageStyle={styles.icon}
      />
      <BaseText variant="subtitle2" fontStyle="semi-bold" numberOfLines={2} style={styles.centred}>
        {data?.displayName}
      </BaseText>
      <BaseText numberOfLines={1} style={[styles.centred, styles.description]}>
        {data?.description}
      </BaseText>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  tile: {
    width: responsiveWidth(128),
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
    backgroundColor: Colors.white_01,
  },
  icon: { width: 2 * FontSize.L, height: 2 * FontSize.L, marginBottom: Spacing.XS },
  centred: { textAlign: 'center' },
  description: { color: Colors.fg_subtitle, marginTop: Spacing.XXXS },
})
