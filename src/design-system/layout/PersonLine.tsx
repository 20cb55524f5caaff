import type { ReactNode } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { InitialAvatar } from './InitialAvatar'

type Props = {
  name: string
  avatar?: string | null
  title?: string | null
  department?: string | null
  /** At the end of the line. */
  children?: ReactNode
}

/** A person's row, for lists of members and of colleagues to choose from. */
export const PersonLine = ({ name, avatar, title, department, children }: Props) => (
  <View style={styles.row}>
    <InitialAvatar name={name} avatar={avatar} size={36} />
    <View style={styles.texts}>
      <BaseText variant="subtitle2" fontStyle="semi-bold" numberOfLines={1}>
        {name}
      </BaseText>
      <BaseText textColor={Colors.grey_05} numberOfLines={1}>
        {[title, department].filter(Boolean).join(' · ')}
      </BaseText>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, minHeight: 56 },
  texts: { flex: 1 },
})
