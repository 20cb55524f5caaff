import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** In the place of something small that could not be had: a list in a sheet, a section of a page. */
export const NotFetched = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.column}>
    <BaseText variant="body1" textColor={Colors.grey_05} multilangKey="general.somethingWentWrong" />
    <Button.Text multilangLabel="general.tryAgain" onPress={onRetry} />
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Spacing.M, padding: Spacing.XL },
})
