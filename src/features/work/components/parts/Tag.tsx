import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'

type TagProps = { variant?: 'default' | 'warn'; children?: ReactNode; style?: StyleProp<ViewStyle> }

const looks = {
  default: { text: Colors.grey_01, background: Colors.white_02 },
  warn: { text: Colors.primary, background: Colors.orange_09 },
}

/** A label attached to the right edge of its card. */
export const Tag = ({ variant = 'default', children = '', style }: TagProps) => (
  <View style={[styles.box, { backgroundColor: looks[variant].background }, style]}>
    <BaseText textColor={looks[variant].text} numberOfLines={1} style={styles.text}>
      {children}
    </BaseText>
  </View>
)

const styles = StyleSheet.create({
  box: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
  },
  text: { fontSize: FontSize.MS, lineHeight: 20 },
})
