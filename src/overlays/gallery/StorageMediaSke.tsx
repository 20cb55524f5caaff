import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { MEDIA_SIZE } from '@/foundation/constants/AppConstants'

const ROWS = [3, 2, 1]
const MARGIN = 1

/** Skeleton of the grid while the first pictures load. */
export const StorageMediaSke = () => (
  <View style={styles.rows}>
    {ROWS.map((count) => (
      <View key={count} style={styles.row}>
        {Array.from({ length: count }, (_, index) => (
          <Skeleton
            key={index}
            width={MEDIA_SIZE - 2 * MARGIN}
            height={MEDIA_SIZE - 2 * MARGIN}
            borderRadius={0}
            style={styles.square}
          />
        ))}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 1 },
  row: { flexDirection: 'row' },
  square: { margin: MARGIN },
})
