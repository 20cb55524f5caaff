import type { ReactNode } from 'react'
import { View } from 'react-native'
import { CheckOutlinedIcon } from '@/design-system/icons/CheckOutlinedIcon'
import { ClockLineIcon } from '@/design-system/icons/ClockLineIcon'
import { CommandIcon } from '@/design-system/icons/CommandIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { ArtifactFileCard, InlineArtifactPanel } from '@/features/artifacts/components'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import type { MessageSegment } from '../../model/segments'
import { InlineToolContent } from './InlineToolContent'
import { StepSheet } from './StepSheet'
import { StepText } from './StepText'
import { flattenSegments, splitReasoningSections, type TimelineItem } from './timeline'

export type ProcessDetailSheetProps = { title: string; segments: readonly MessageSegment[] }

/** How the assistant came to its answer, step by step. */
export function ProcessDetailSheet(
  props: ProcessDetailSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { title, segments, maxHeightAnimated } = props
  const { primary } = useTheme()
  return (
    <StepSheet title={title} maxHeightAnimated={maxHeightAnimated}>
      {flattenSegments(segments).map((item, index) => (
        <TimelineRow
          // The item's key alone is not unique: several steps may write the same artifact.
          key={`${index}-${item.key}`}
          icon={
            item.kind === 'reasoning' || item.kind === 'text' ? (
              <ClockLineIcon width={14} height={14} color={Colors.grey_05} />
            ) : (
              <CommandIcon width={14} height={14} color={Colors.grey_05} />
            )
          }
        >
          <StepContent item={item} />
        </TimelineRow>
      ))}
      <TimelineRow isLast icon={<CheckOutlinedIcon width={14} height={14} color={primary} />}>
        <BaseText variant="subtitle2" fontStyle="semi-bold" multilangKey="copilot.completed" />
      </TimelineRow>
    </StepSheet>
  )
}

type RowProps = { icon: ReactNode; isLast?: boolean; children: ReactNode }

const TimelineRow = ({ icon, isLast, children }: RowProps) => (
  <View style={styles.row} testID="process-step">
    <View style={styles.side}>
      <View style={styles.badge}>{icon}</View>
      {isLast ? null : <View style={styles.line} />}
    </View>
    <View style={styles.content}>{children}</View>
  </View>
)

function StepContent({ item }: { item: TimelineItem }) {
  switch (item.kind) {
    case 'reasoning':
      return splitReasoningSections(item.text).map(({ heading, body }, index) => (
        <View key={index}>
          {heading ? (
            <BaseText variant="subtitle2" fontStyle="semi-bold">
              {heading}
            </BaseText>
          ) : null}
          {body ? <StepText text={body} /> : null}
        </View>
      ))
    case 'text':
      return <StepText text={item.content} />
    case 'artifact':
      return <InlineArtifactPanel artifact={item.artifact} />
    case 'artifact_file':
      return <ArtifactFileCard file={item.file} />
    case 'tool':
      return <InlineToolContent call={item.call} />
  }
}

const BADGE = 26

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.M },
  side: { width: BADGE, alignItems: 'center' },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.white_01,
  },
  line: { flex: 1, width: 1, backgroundColor: AppTheme.neutral_5 },
  content: { flex: 1, gap: Spacing.XS, paddingTop: 3, paddingBottom: Spacing.L },
})
