import { memo, useEffect, useState } from 'react'
import { View } from 'react-native'
import { DotsLoading } from '@/design-system/feedback/DotsLoading'
import { LogoCopilot } from '@/design-system/icons/LogoCopilot'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { afterPaint } from '@/platform/interactions'
import { ShiningLabel } from './ShiningLabel'

const LOGO = 28
/**
 * Also the minimum height of a new answer: the list must not shrink when the first text replaces this row.
 */
export const WAITING_HEIGHT = Spacing.L + LOGO

/** A placeholder until the first text of an answer arrives. `label` names what the assistant is doing. */
export const GenerativeSkeleton = memo(function GenerativeSkeleton({ label }: { label?: string }) {
  // Draws the content one paint later, so that the question above appears first.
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
