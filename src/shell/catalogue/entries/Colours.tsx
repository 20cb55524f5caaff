import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, updateTheme, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

const shown = ['primary_1', 'primary_3', 'primary_5', 'primary', 'primary_7'] as const

const ocean = {
  primary_1: '#E6F4FF',
  primary_2: '#BAE0FF',
  primary_3: '#91CAFF',
  primary_4: '#69B1FF',
  primary_5: '#4096FF',
  primary: '#1677FF',
  primary_7: '#0958D9',
}

function Swatches() {
  const theme = useTheme()
  return (
    <View style={styles.row}>
      {shown.map((key) => (
        <View key={key} style={[styles.swatch, { backgroundColor: theme[key] }]}>
          <BaseText style={styles.label}>{key}</BaseText>
        </View>
      ))}
    </View>
  )
}

/** The selected theme stays when another group of the catalogue is opened. */
const Personalise = () => (
  <View style={styles.row}>
    <Button label="Company blue" onPress={() => updateTheme(ocean)} style={styles.button} />
    <Button label="Built-in" onPress={() => updateTheme({})} style={styles.button} />
  </View>
)

export const entries: CatalogueEntry[] = [
  { name: 'Primary shades of the company theme', render: Swatches },
  { name: 'Personalised colours', render: Personalise },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XS },
  swatch: { width: 60, height: 60, borderRadius: 12, justifyContent: 'flex-end', padding: 6 },
  label: { fontSize: 9, lineHeight: 12, color: Colors.text },
  button: { flex: 1 },
})
