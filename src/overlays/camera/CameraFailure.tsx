import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** Shown in place of the live picture when the camera does not start although the app has access. */
export const CameraFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.place}>
    <BaseText
      variant="subtitle1"
      multilangKey="general.errorTemplates.common.title"
      textColor={Colors.white_01}
      style={styles.text}
    />
    <Button wrapContent multilangLabel="general.tryAgain" style={styles.button} onPress={onRetry} />
  </View>
)

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.L,
    padding: Spacing.XXL,
  },
  text: { textAlign: 'center' },
  button: { alignSelf: 'center' },
})
