import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

export type EventLineLook = {
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  iconSize?: number
}

type Props = EventLineLook & { Icon: IconComponent; iconSize: number; text: string }

/** One detail of an event: an icon and a text, truncated to one line. */
export function EventLine({ Icon, text, textStyle, containerStyle, iconSize }: Props) {
  return (
    <View style={[styles.line, containerStyle]}>
      <Icon width={iconSize} color={Colors.grey_05} />
      <BaseText numberOfLines={1} textColor={Colors.grey_05} style={[styles.text, textStyle]}>
        {text}
      </BaseText>
    </View>
  )
}

/** The first entry and the number of further entries, such as "Room A +2". */
export const withRest = (first: string, { length }: string[]) =>
  length > 1 ? `${first} +${length - 1}` : first

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, flexShrink: 1 },
  text: { flexShrink: 1 },
})
