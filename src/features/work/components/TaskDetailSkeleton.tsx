import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const Line = ({ width }: { width: number }) => <Skeleton width={width} height={15} />

/** The loading skeleton of a task, request or expense. */
export const TaskDetailSkeleton = ({ testID }: { testID?: string }) => (
  <View testID={testID} style={styles.page}>
    <View style={styles.person}>
      <Skeleton width={36} height={36} borderRadius={18} />
      <View style={styles.lines}>
        <Line width={100} />
        <Line width={75} />
      </View>
    </View>
    <View style={styles.text}>
      <Line width={350} />
      <Line width={350} />
      <Line width={300} />
    </View>
    <View style={styles.status}>
      <Line width={200} />
      <Line width={100} />
    </View>
    <View style={styles.history}>
      {[0, 1, 2].map((row) => (
        <View key={row} style={styles.entry}>
          <Skeleton width={36} height={36} borderRadius={18} />
          <View style={styles.note}>
            <Line width={100} />
            <Skeleton width={deviceWidth - 100} height={50} borderRadius={Radius.SM} />
          </View>
        </View>
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: {
    flex: 1,
    overflow: 'hidden',
    paddingTop: 15,
    paddingHorizontal: 16,
    backgroundColor: AppTheme.neutral_1,
  },
  person: { flexDirection: 'row', gap: 10 },
  lines: { gap: 5 },
  text: { marginTop: 12, gap: 12 },
  status: {
    flexDirection: 'row',
    gap: 40,
    marginTop: 15,
    paddingVertical: 10,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: Colors.grey_10,
  },
  history: { marginTop: 16 },
  entry: { flexDirection: 'row', gap: 10, paddingVertical: 15 },
  note: { gap: 10 },
})
