import type { ReactNode } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius } from '@/design-system/theme/tokens'

type Props = {
  /** The tile shows its first letter. */
  name?: string
  /** In place of the letter. */
  children?: ReactNode
  size?: number
}

/** The square icon of a project or of something in it. */
export const ProjectTile = ({ name = '', children, size = 44 }: Props) => {
  const { primary_1, primary } = useTheme()
  return (
    <View style={[styles.tile, { backgroundColor: primary_1, width: size, height: size }]}>
      {children ?? (
        <BaseText variant="subtitle1" fontStyle="semi-bold" textColor={primary}>
          {[...name.trim()][0]?.toUpperCase()}
        </BaseText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
  },
})
