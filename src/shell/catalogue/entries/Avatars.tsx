import { useState } from 'react'
import { View } from 'react-native'
import { Avatar } from '@/design-system/layout/Avatar'
import { InitialAvatar } from '@/design-system/layout/InitialAvatar'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import type { CatalogueEntry } from '../types'

const square = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="90" height="90"><rect width="90" height="90" fill="${color}"/><circle cx="45" cy="36" r="16" fill="white"/><path d="M15 90a30 32 0 0 1 60 0" fill="white"/></svg>`,
  )}`
const person = { uri: square('teal') }

function Pressed() {
  const [presses, setPresses] = useState(0)
  return (
    <View style={styles.row}>
      <UserAvatar source={person} pressable onPress={() => setPresses(presses + 1)} testID="pressed-avatar" />
      <UserAvatar source={person} onPress={() => setPresses(-1)} />
      <BaseText>{presses} presses; the second takes none</BaseText>
    </View>
  )
}

export const entries: CatalogueEntry[] = [
  {
    name: 'With a picture, without one, square, large',
    render: () => (
      <View style={styles.row}>
        <UserAvatar source={person} />
        <UserAvatar source={{ uri: '' }} />
        <UserAvatar source={person} size={36} borderRadius={8} />
        <UserAvatar source={person} size={72} />
      </View>
    ),
  },
  { name: 'Pressed', render: Pressed },
  {
    name: 'A picture that fails gives way to the default one',
    render: () => (
      <View style={styles.row}>
        <Avatar source={{ uri: '/no-such-picture.png' }} size={50} testID="failed-avatar" />
        <Avatar source={null} size={50} />
        <Avatar source={person} size={50} />
      </View>
    ),
  },
  {
    name: 'The first letter of a name',
    render: () => (
      <View style={styles.row}>
        <InitialAvatar name="Linh" avatar={person.uri} />
        <InitialAvatar name="Linh" avatar="/no-such-picture.png" />
        <InitialAvatar name="mai" size={32} />
        <InitialAvatar name="Boards" size={40} />
      </View>
    ),
  },
]

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } })
