import { ScrollView, View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const WIDTH = deviceWidth - 2 * Spacing.L
const GROUPS = [0, 1, 2]
const LINES = Array.from({ length: 20 }, (_, index) => index)

/** Placeholder for a document while it loads. */
export const DocumentDetailSkeleton = ({ testID }: { testID?: string }) => (
  <ScrollView testID={testID} style={styles.page} contentContainerStyle={styles.content}>
    {GROUPS.map((group) => (
      <View key={group} style={styles.group}>
        <View style={styles.heading}>
          <Skeleton width={0.2 * WIDTH} />
          <Skeleton width={0.4 * WIDTH} />
        </View>
        <Skeleton width={WIDTH} />
        <Skeleton width={WIDTH} />
      </View>
    ))}
    {LINES.map((line) => (
      <Skeleton key={line} width={WIDTH} />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white_01 },
  content: { gap: Spacing.S, padding: Spacing.L },
  group: { gap: Spacing.S },
  heading: { flexDirection: 'row', gap: Spacing.L },
})
