import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import type { SeparatorSize } from './listStates'

export type ListEndIndicatorProps = { separatorSize?: SeparatorSize; separatorBackgroundColor?: string }

/** Says that there are no further pages. */
export const ListEndIndicator = ({
  separatorSize = 'large',
  separatorBackgroundColor = Colors.white_04,
}: ListEndIndicatorProps) => (
  <View style={{ borderTopWidth: SEPARATOR_SIZE[separatorSize], borderTopColor: separatorBackgroundColor }}>
    <BaseText
      variant="body1"
      multilangKey="general.youCaughtUp"
      textColor={Colors.grey_05}
      style={styles.text}
    />
  </View>
)

const styles = StyleSheet.create({ text: { textAlign: 'center', marginVertical: FontSize.L } })
