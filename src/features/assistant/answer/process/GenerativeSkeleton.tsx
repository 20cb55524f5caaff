import { memo, useEffect, useState } from 'react'
import { View } from 'react-native'
import { DotsLoading } from '@/design-system/feedback/DotsLoading'
import { LogoCopilot } from '@/design-system/icons/LogoCopilot'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { afterPaint } from '@/platform/interactions'
import { ShiningLabel } from './ShiningLabel'

const LOGO = 28
/** The list must not shrink, and all of it move, when the first words take this row's place. */
export const WAITING_HEIGHT = Spacing.L + LOGO

/** Stands where an answer will be until its first words arrive, and says what the assistant is doing. */
export const GenerativeSkeleton = memo(function GenerativeSkeleton({ label }: { label?: string }) {
  // First of all comes the question above it.
  const [isDrawn, setIsDrawn] = useState(false)
  useEffect(() => afterPaint(() => setIsDrawn(true)), [])
  if (!isDrawn) return <View style={styles.row} testID="answer-waiting" />
  return (
    <View style={styles.row} testID="answer-waiting">
      <LogoCopilot width={LOGO} />
      <View style={styles.area}>
        {label ? (
          <ShiningLabel label={label} variant="body1" startsHidden />
        ) : (
          <View style={styles.dots}>
            <DotsLoading duration={600} size={10} spacing={4} />
          </View>
        )}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: WAITING_HEIGHT,
    paddingHorizontal: Spacing.L,
    paddingTop: Spacing.L,
  },
  area: { flex: 1, justifyContent: 'center' },
  dots: { width: '100%', paddingTop: Spacing.XS },
})
