import { View } from 'react-native'
import { allIcons } from '../../icons/drawing/allIcons'
import { Icon } from '../../icons/Icon'
import { BaseText } from '../../text/BaseText'
import { StyleSheet } from '../../theme/styles'
import { Colors } from '../../theme/tokens'
import type { CatalogueEntry } from '../types'

const All = () => (
  <View style={styles.grid}>
    {Object.keys(allIcons).map((name) => (
      <View key={name} style={styles.cell}>
        <Icon name={name} />
        <BaseText numberOfLines={2} style={styles.name}>
          {name.replace(/Icon$/, '')}
        </BaseText>
      </View>
    ))}
  </View>
)

export const entries: CatalogueEntry[] = [{ name: 'Every icon by its name', render: All }]

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: 68, alignItems: 'center', paddingHorizontal: 2 },
  name: { marginTop: 4, fontSize: 9, lineHeight: 11, textAlign: 'center', color: Colors.grey_05 },
})
