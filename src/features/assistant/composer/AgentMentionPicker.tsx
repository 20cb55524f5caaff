import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LogoCopilot } from '@/design-system/icons/LogoCopilot'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { AgentSummary } from '../model/records'

export type AgentMentionPickerProps = {
  agents: AgentSummary[]
  onSelect: (agent: AgentSummary) => void
  onEndReached: () => void
  /** Defined if some agents failed to load. */
  onRetry?: () => unknown
}

/** The agents to choose from while the user is typing an "@" mention. */
export function AgentMentionPicker({ agents, onSelect, onEndReached, onRetry }: AgentMentionPickerProps) {
  const { primary } = useTheme()
  const reachEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height
    if (left < layoutMeasurement.height / 2) onEndReached()
  }
  return (
    <View {...keepsFocus} testID="agent-suggestions" style={styles.box}>
      <View style={styles.header}>
        <View style={styles.badge}>
          <BaseText variant="subtitle2" fontStyle="semi-bold" textColor={primary}>
            @
          </BaseText>
        </View>
        <BaseText variant="subtitle2" fontStyle="semi-bold" multilangKey="copilot.mention_agent_title" />
      </View>
      <BaseText
        textColor={Colors.grey_05}
        multilangKey="copilot.mention_agents_section"
        style={styles.section}
      />
      <ScrollView
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={200}
        style={styles.list}
        onScroll={reachEnd}
      >
        {agents.map((agent) => (
          <Touchable key={agent.id} style={styles.row} onPress={() => onSelect(agent)}>
            {agent.icon ? (
              <Picture source={agent.icon} style={styles.picture} />
            ) : (
              <LogoCopilot width={24} height={24} />
            )}
            <BaseText variant="subtitle2" numberOfLines={1} style={styles.name}>
              {agent.name}
            </BaseText>
          </Touchable>
        ))}
        {onRetry ? <LoadFailure onRetry={onRetry} style={styles.failure} /> : null}
        {agents.length || onRetry ? null : (
          <BaseText
            variant="subtitle2"
            textColor={Colors.grey_05}
            multilangKey="copilot.mention_no_agent"
            style={styles.empty}
          />
        )}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: Spacing.XS,
    marginBottom: Spacing.XS,
    paddingVertical: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.08)',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, paddingHorizontal: Spacing.M },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
    backgroundColor: Colors.orange_09,
  },
  section: { paddingTop: Spacing.M, paddingHorizontal: Spacing.M, textTransform: 'uppercase' },
  list: { maxHeight: responsiveHeight(220), flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    minHeight: 44,
    paddingHorizontal: Spacing.M,
  },
  picture: { width: 24, height: 24, borderRadius: Radius.XS },
  name: { flexShrink: 1 },
  failure: { paddingHorizontal: Spacing.M },
  empty: { padding: Spacing.M },
})
