import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type Props = { txMessage?: TextKey; onPress: () => unknown }

/** A retry button with an optional message, for form data that could not be loaded. */
export function TryAgain({ txMessage, onPress }: Props) {
  const { primary } = useTheme()
  return (
    <View style={styles.row}>
      {txMessage ? <BaseText status="error" multilangKey={txMessage} style={styles.text} /> : null}
      <Button.Text
        multilangLabel="general.tryAgain"
        labelStyle={{ color: primary }}
        onPress={() => void onPress()}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, marginTop: Spacing.XXS },
  text: { flexShrink: 1 },
})
