import { useState } from 'react'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const ROW = deviceWidth - 2 * 16
const TILE = (0.8 * ROW) / 3
/** The gap between tiles, so that three of them fill a row. */
export const TILE_GAP = (ROW - 3 * TILE) / 2

type PortalProps = { name: string; icon?: string | null; onPress: () => void }

/** The tile of one request form in the catalogue. */
export function Portal({ name, icon, onPress }: PortalProps) {
  const [isLost, setIsLost] = useState(false)
  return (
    <Touchable testID="portal-tile" style={styles.tile} onPress={onPress}>
      <Picture
        source={icon && !isLost ? { uri: icon } : images.blankIcon}
        resizeMode="contain"
        style={styles.icon}
        onError={() => setIsLost(true)}
      />
      <BaseText variant="body1" numberOfLines={3} style={styles.name}>
        {name}
      </BaseText>
    </Touchable>
  )
}

const NAME = TILE + 0.5 * TILE_GAP

const styles = StyleSheet.create({
  tile: { width: TILE, alignItems: 'center', gap: Spacing.XS },
  icon: { width: 40, height: 40 },
  // Long words may reach into the gap.
  name: { width: NAME, maxWidth: NAME, textAlign: 'center' },
})
