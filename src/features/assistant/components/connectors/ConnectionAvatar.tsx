import { useState } from 'react'
import { View } from 'react-native'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { McpConnection } from '../../model/records'
import { getAvatarColor, isPictureAddress } from './connectorGroups'

/** The connector's picture, or a disc with its first letter. */
export function ConnectionAvatar({ connection }: { connection: McpConnection }) {
  const { icon, name } = connection
  const [isBroken, setIsBroken] = useState(false)
  if (isPictureAddress(icon) && !isBroken) {
    return <Picture source={icon} style={styles.disc} onError={() => setIsBroken(true)} />
  }
  return (
    <View style={[styles.disc, { backgroundColor: getAvatarColor(connection) }]}>
      <BaseText variant="subtitle1" fontStyle="semi-bold" textColor={Colors.white_01}>
        {name.charAt(0).toUpperCase()}
      </BaseText>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
})
