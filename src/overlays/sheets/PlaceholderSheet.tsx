import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet } from '../hosts/calls'

/** Stands for the sheets whose feature is not part of the app yet. */
export function PlaceholderSheet() {
  const { bottom } = useCustomInset()
  return (
    <View testID="placeholder-sheet" style={[styles.body, { paddingBottom: bottom }]}>
      <BaseText variant="subtitle1" fontStyle="medium" multilangKey="orvex.events.comingSoon" />
      <Button
        wrapContent
        outline
        multilangLabel="general.close"
        style={styles.close}
        onPress={hideBottomSheet}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.XXL, padding: Spacing.L },
  close: { alignSelf: 'center' },
})
