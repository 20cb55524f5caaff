import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useIsOffline } from './useIsOffline'

type Props = { onRetry: () => unknown; style?: StyleProp<ViewStyle> }

/**
 * One-line error with a "Try again" button, in place of a section that failed to load or above outdated
 * content.
 */
export function LoadFailure({ onRetry, style }: Props) {
  const isOffline = useIsOffline()
  return (
    <View role="alert" style={[styles.row, style]}>
      <BaseText
        variant="body1"
        multilangKey={isOffline ? 'general.noInternet' : 'general.errorTemplates.common.title'}
        textColor={Colors.grey_05}
        style={styles.text}
      />
      <Button.Text multilangLabel="general.tryAgain" onPress={() => void onRetry()} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  text: { flex: 1 },
})
