import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { ProcessIcon } from '@/design-system/icons/ProcessIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { MessageSegment } from '../../model/segments'
import { ShiningLabel } from './ShiningLabel'
import { latestHeading, latestSummary } from './splitProcessAndAnswer'

export type ProcessSectionProps = {
  /** The reasoning, tool calls and other steps that led to the answer. */
  segments: readonly MessageSegment[]
  isGenerating: boolean
}

/**
 * One line for all steps: the current step while the answer is generated, then a button that lists them all.
 */
export const ProcessSection = memo(function ProcessSection({ segments, isGenerating }: ProcessSectionProps) {
  const { primary } = useTheme()
  if (!segments.length) return null

  const icon = <ProcessIcon width={responsiveWidth(14)} height={responsiveWidth(14)} color={primary} />
  const summary = latestSummary(segments)
  if (isGenerating) {
    return (
      <View style={styles.row}>
        {icon}
        <ShiningLabel label={summary || latestHeading(segments)} variant="subtitle2" />
      </View>
    )
  }
  const open = () =>
    showBottomSheet('processDetail', {
      props: { title: summary || translate('copilot.worked_through_the_request'), segments },
    })
  return (
    <Touchable style={styles.row} onPress={open}>
      {icon}
      <BaseText
        variant="subtitle2"
        numberOfLines={1}
        style={styles.title}
        multilangKey={summary ? undefined : 'copilot.worked_through_the_request'}
      >
        {summary}
      </BaseText>
      <ChevronRight width={12} height={12} color={Colors.grey_05} />
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, marginVertical: Spacing.XS },
  title: { flexShrink: 1 },
})
