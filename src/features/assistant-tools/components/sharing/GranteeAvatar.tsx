import { useState } from 'react'
import { View } from 'react-native'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

const COLORS = ['#0052CC', '#0078D4', '#36B37E', '#FF5630', '#6554C0', '#00B8D9', '#FF8B00', '#17394D']

/** The same name gets the same colour everywhere. */
export function pickAvatarColor(name: string) {
  let hash = 0
  for (let index = 0; index < name.length; index++) hash = (hash * 31 + name.charCodeAt(index)) >>> 0
  return COLORS[hash % COLORS.length]
}

/** Somebody's picture, or a disc with the first letter of the name. */
export function GranteeAvatar({ name, avatar }: { name?: string | null; avatar?: string | null }) {
  const [isBroken, setIsBroken] = useState(false)
  const text = name ?? ''
  if (avatar && !isBroken) {
    return <Picture source={avatar} style={styles.disc} onError={() => setIsBroken(true)} />
  }
  return (
    <View style={[styles.disc, { backgroundColor: pickAvatarColor(text) }]}>
      <BaseText variant="subtitle2" fontStyle="semi-bold" textColor={Colors.white_01}>
        {text.charAt(0).toUpperCase()}
      </BaseText>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
})
