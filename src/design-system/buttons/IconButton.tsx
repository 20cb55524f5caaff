import { View } from 'react-native'
import { Icon, type IconName } from '@/design-system/icons/Icon'
import { responsiveSize } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import { Badge } from './Badge'
import { Touchable, type TouchableProps } from './Touchable'

export type IconButtonProps = Omit<TouchableProps, 'children'> & {
  icon: IconName
  iconColor?: string
  stroke?: string
  /** A `FontSize` token is used as it is; a number is scaled with the screen size. */
  iconSize?: keyof typeof FontSize | number
  /** A count over the icon's corner. */
  badge?: number
}

const THUMB = 44
// Smaller than the default badge, so that the icon stays recognisable.
const BADGE = 16

/** "CloseFilledIcon" is read out as "Close filled". */
const spokenName = (icon: string) =>
  icon.replace(/Icon/g, '').replace(/(?<=[a-z])[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`)

/** An icon that can be pressed. `style` applies to the box around the icon. */
export function IconButton({
  icon,
  iconColor,
  stroke,
  iconSize = 'XL',
  badge,
  disabled,
  style,
  ...rest
}: IconButtonProps) {
  const size = typeof iconSize === 'number' ? responsiveSize(iconSize) : FontSize[iconSize]
  return (
    <Touchable
      hitSlop={Math.max(0, (THUMB - size) / 2)}
      accessibilityLabel={spokenName(icon)}
      {...rest}
      disabled={disabled}
    >
      <View style={[style, disabled && styles.disabled]}>
        <Icon name={icon} width={size} height={size} color={iconColor} stroke={stroke} />
      </View>
      {badge ? (
        <Badge
          count={badge}
          countFormatterLimit={2}
          size={BADGE}
          containerStyle={styles.badge}
          labelStyle={styles.count}
        />
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  badge: { position: 'absolute', top: -Spacing.XXXS, right: -Spacing.XS, paddingHorizontal: Spacing.XXS },
  count: { fontSize: FontSize.S, lineHeight: BADGE },
})
