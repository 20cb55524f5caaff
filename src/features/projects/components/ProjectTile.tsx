import type { ReactNode } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius } from '@/design-system/theme/tokens'

type Props = {
  /** The tile shows its first letter. */
  name?: string
  /** In place of the letter. */
  children?: ReactNode
  size?: number
}

/** The square icon of a project or of something in it. */
export const ProjectTile = ({ name = '', children, size = 44 }: Props) => (
  <View style={[styles.tile, { width: size, height: size }]}>
    {children ?? (
      <BaseText variant="subtitle1" fontStyle="semi-bold" style={styles.letter}>
        {[...name.trim()][0]?.toUpperCase()}
      </BaseText>
    )}
  </View>
)

const styles = StyleSheet.create((theme) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
    backgroundColor: theme.primary_1,
  },
  letter: { color: theme.primary },
}))
