import { Text, View } from 'react-native'
import { StyleSheet, useTheme } from '../../theme/styles'
import { type AppThemeType, Colors } from '../../theme/tokens'
import type { CatalogueEntry } from '../types'

const shown: (keyof AppThemeType)[] = ['primary_1', 'primary_3', 'primary_5', 'primary', 'primary_7']

function Swatches() {
  const theme = useTheme()
  return (
    <View style={styles.row}>
      {shown.map((key) => (
        <View key={key} style={[styles.swatch, { backgroundColor: theme[key] as string }]}>
          <Text style={styles.label}>{key}</Text>
        </View>
      ))}
    </View>
  )
}

export const entries: CatalogueEntry[] = [{ name: 'Primary shades of the company theme', render: Swatches }]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  swatch: { width: 60, height: 60, borderRadius: 12, justifyContent: 'flex-end', padding: 6 },
  label: { fontSize: 9, color: Colors.text },
})
