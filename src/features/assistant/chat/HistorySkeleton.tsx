import { View } from 'react-native'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

const FULL = deviceWidth - 2 * Spacing.L
const LINES = [0.9, 1, 0.95, 0.6]

/** Delayed, because most conversations load faster. */
const appear = { ...fadeIn(200), delay: 250 }

/** A placeholder while a conversation is loading. */
export const HistorySkeleton = () => (
  <MotionView motion={appear} style={styles.column}>
    {[0.5, 0.7].map((question) => (
      <View key={question} testID="history-skeleton" style={styles.exchange}>
        <BaseSkeleton width={FULL * question} height={36} borderRadius={Radius.XS} style={styles.question} />
        {LINES.map((line) => (
          <BaseSkeleton key={line} width={FULL * line} height={14} borderRadius={Radius.XS} />
        ))}
      </View>
    ))}
  </MotionView>
)

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'flex-end', gap: Spacing.XXXL, padding: Spacing.L, overflow: 'hidden' },
  exchange: { gap: Spacing.M },
  question: { alignSelf: 'flex-end', marginBottom: Spacing.M },
})
