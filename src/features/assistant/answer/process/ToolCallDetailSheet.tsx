import { ActivityIndicator, View } from 'react-native'
import { CheckFilledIcon } from '@/design-system/icons/CheckFilledIcon'
import { CloseFilledIcon } from '@/design-system/icons/CloseFilledIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import type { ToolCallRecord } from '../../model/segments'
import { StepSheet } from './StepSheet'
import { ToolOutput } from './ToolOutput'
import { formatArgs } from './timeline'

export type ToolCallDetailSheetProps = { title: string; calls: readonly ToolCallRecord[] }

export function StatusIcon({ status }: { status: string }) {
  const { primary } = useTheme()
  if (status === 'running') return <ActivityIndicator size="small" color={primary} />
  return status === 'error' ? (
    <CloseFilledIcon width={14} height={14} color={AppTheme.character_danger} />
  ) : (
    <CheckFilledIcon width={14} height={14} color={AppTheme.character_success} />
  )
}

/** The tool calls of one step, with their arguments. */
export const ToolCallDetailSheet = (
  props: ToolCallDetailSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) => (
  <StepSheet title={props.title} maxHeightAnimated={props.maxHeightAnimated}>
    {props.calls.map((call, index) => (
      <View key={call.id} style={styles.call}>
        {props.calls.length > 1 ? (
          <View style={styles.header}>
            <StatusIcon status={call.status} />
            <BaseText variant="subtitle2" fontStyle="medium">{`#${index + 1}`}</BaseText>
          </View>
        ) : null}
        <ToolOutput call={call} command={formatArgs(call.args)} />
      </View>
    ))}
  </StepSheet>
)

const styles = StyleSheet.create({
  call: { gap: Spacing.S, paddingBottom: Spacing.L },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
})
