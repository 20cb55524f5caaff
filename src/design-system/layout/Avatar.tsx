import type { ImageSource } from 'expo-image'
import { memo, useState } from 'react'
import isEqual from 'react-fast-compare'
import { images } from '@/design-system/assets/images'
import { FontSize } from '@/design-system/theme/tokens'
import { avatarStyle } from './avatarStyle'
import { onceOnline } from './onceOnline'
import { Picture, type PictureProps } from './Picture'

export type AvatarProps = Omit<PictureProps, 'source'> & {
  source: { uri?: string | null } | null
  size?: number
  /** Shown when `source` has no URL or the picture fails to load. */
  avatarDefault?: ImageSource | number | string
}

/** A round picture that falls back to a default one when it fails to load. */
export const Avatar = memo(function Avatar(props: AvatarProps) {
  const { source, size = FontSize.XL, avatarDefault, ...rest } = props
  // The props whose picture failed to load. Changed props arrive as a new object, so a new picture is tried
  // again.
  const [failed, setFailed] = useState<AvatarProps>()
  const address = failed === props ? undefined : source?.uri
  return (
    <Picture
      source={address ? { uri: address } : (avatarDefault ?? images.avatar)}
      style={avatarStyle(size)}
      onError={() => {
        setFailed(props)
        onceOnline(() => setFailed(undefined))
      }}
      {...rest}
    />
  )
}, isEqual)
