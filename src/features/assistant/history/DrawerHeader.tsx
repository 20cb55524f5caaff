import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'

type Props = { title: string; crossColor?: string; onClose: () => void }

/** The title and the close button of a drawer. */
export const DrawerHeader = ({ title, crossColor = Colors.black_03, onClose }: Props) => (
  <View style={styles.row}>
    <BaseText
      variant="subtitle1"
      fontStyle="semi-bold"
      numberOfLines={1}
      accessibilityRole="header"
      style={styles.title}
    >
      {title}
    </BaseText>
    <Touchable hitSlop={16} accessibilityLabel={translate('general.close')} onPress={onClose}>
      <CloseIcon width={10} height={10} strokeWidth={3} color={crossColor} />
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    minHeight: 56,
    paddingHorizontal: Spacing.L,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.neutral_4,
  },
  title: { flex: 1 },
})
