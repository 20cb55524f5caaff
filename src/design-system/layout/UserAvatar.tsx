import type { ImageSource } from 'expo-image'
import type { GestureResponderEvent } from 'react-native'
import { images } from '@/design-system/assets/images'
import { PRESS_IN_DELAY, Touchable } from '@/design-system/buttons/Touchable'
import { FontSize } from '@/design-system/theme/tokens'
import { avatarStyle } from './avatarStyle'
import { Picture, type PictureProps } from './Picture'

export type UserAvatarProps = Omit<PictureProps, 'source' | 'style' | 'placeholder'> & {
  source: { uri?: string | null }
  size?: number | null
  /** A circle when not given. */
  borderRadius?: number
  /** Shown when `source` has no URL. */
  localDefaultImage?: ImageSource | number | string
  /** Whether a press is accepted. */
  pressable?: boolean
  onPress?: (event: GestureResponderEvent) => void
  delayPressIn?: number
}

/** The round picture of a person, a group or a service. */
export function UserAvatar({
  source,
  size = 40,
  borderRadius,
  localDefaultImage,
  pressable = false,
  onPress,
  delayPressIn = PRESS_IN_DELAY,
  ...rest
}: UserAvatarProps) {
  const picture = (
    <Picture
      {...rest}
      source={source.uri ? { uri: source.uri } : (localDefaultImage ?? images.avatar)}
      placeholder={images.avatar}
      placeholderContentFit="cover"
      style={avatarStyle(size ?? FontSize.XL, borderRadius)}
    />
  )
  if (!onPress) return picture
  // Not of the role "button": rows with an avatar are often buttons, which must not contain another button.
  return (
    <Touchable
      accessibilityRole="imagebutton"
      accessibilityLabel={rest.accessibilityLabel}
      onPress={onPress}
      disabled={!pressable}
      delayPressIn={delayPressIn}
    >
      {picture}
    </Touchable>
  )
}
