import { View } from 'react-native'
import { allIcons } from '@/design-system/icons/drawing/allIcons'
import { Icon } from '@/design-system/icons/Icon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

const All = () => (
  <View style={styles.grid}>
    {Object.keys(allIcons).map((name) => (
      <View key={name} style={styles.cell}>
        <Icon name={name} />
        <BaseText style={styles.name}>{name}</BaseText>
      </View>
    ))}
  </View>
)

export const entries: CatalogueEntry[] = [{ name: 'Every icon by its name', render: All }]

const styles = StyleSheet.create({
  // The background makes white icons visible. A large icon takes the width of several cells.
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', backgroundColor: Colors.grey_10 },
  cell: { minWidth: '20%', alignItems: 'center', paddingVertical: 8 },
  name: {
    width: 64,
    height: 22,
    marginTop: 4,
    fontSize: 9,
    lineHeight: 11,
    textAlign: 'center',
    color: Colors.black_06,
  },
})
