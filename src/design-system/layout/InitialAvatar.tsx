import { useState } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { getAvatarColor } from './getAvatarColor'
import { Picture } from './Picture'

export type InitialAvatarProps = {
  name?: string | null
  avatar?: string | null
  size?: number
  /** Text that determines the disc's colour. Defaults to the name. */
  colorSource?: string
}

/** A round picture, or a coloured disc with the first letter of the name. */
export function InitialAvatar({ name, avatar, size = 36, colorSource }: InitialAvatarProps) {
  const [isBroken, setIsBroken] = useState(false)
  const text = name ?? ''
  const disc = { width: size, height: size, borderRadius: size / 2 }
  if (avatar && !isBroken) {
    return <Picture source={avatar} style={disc} onError={() => setIsBroken(true)} />
  }
  return (
    <View style={[styles.disc, disc, { backgroundColor: getAvatarColor(colorSource || text) }]}>
      <BaseText variant={size < 40 ? 'body1' : 'subtitle1'} fontStyle="semi-bold" textColor={Colors.white_01}>
        {text.charAt(0).toUpperCase()}
      </BaseText>
    </View>
  )
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } })
