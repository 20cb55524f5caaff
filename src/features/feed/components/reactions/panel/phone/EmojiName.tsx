import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { Colors } from '@/design-system/theme/tokens'
import { panelStyles } from '../panelStyles'

export const EmojiName = ({ emoji }: { emoji: string }) => (
  <View style={panelStyles.name}>
    <BaseText
      variant="body1"
      textColor={Colors.white_01}
      numberOfLines={1}
      multilangKey="orvex.post.reaction"
      multilangOptions={{ context: emoji }}
    />
  </View>
)
