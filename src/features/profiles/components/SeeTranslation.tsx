import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

/** The link that opens the choice of languages for a translation. */
export const SeeTranslation = ({
  onPress,
  style,
}: {
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}) => (
  <Touchable hitSlop={8} style={[styles.link, style]} onPress={onPress}>
    <BaseText textColor={Colors.grey_05} multilangKey="orvex.post.seeTranslation" />
  </Touchable>
)

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } })
