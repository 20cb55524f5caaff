import { memo } from 'react'
import isEqual from 'react-fast-compare'
import type { StyleProp, ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'

export type CategoryProps = {
  title?: string
  icon?: string | null
  onPress?: () => void
  /** Can override the size of the tile. */
  style?: StyleProp<ViewStyle>
}

/** A folder as a tile. */
export const Category = memo(function Category({ title, icon, onPress, style }: CategoryProps) {
  return (
    <Touchable style={[styles.tile, style]} onPress={onPress}>
      <SmartImage
        source={{ uri: icon }}
        resizeMode="contain"
        assetPlaceholder={images.imagePlaceholder}
        imageStyle={styles.icon}
      />
      <BaseText variant="body1" numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
        {title}
      </BaseText>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  tile: {
    width: 80,
    height: 82,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XS,
    padding: Spacing.XS,
    borderWidth: 0.5,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
  },
  icon: { width: 40, height: 30 },
  title: { textAlign: 'center' },
})
