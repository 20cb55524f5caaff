import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { LogoCopilot } from '@/design-system/icons/LogoCopilot'
import { PromptDefaultIcon } from '@/design-system/icons/PromptDefaultIcon'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { PromptTopic } from '../../model/records'
import { activeGalleries, getTopicName } from '../prompts/promptTexts'

type FillInput = (text: string) => void

const AgentListHeaderSkeleton = () => (
  <View style={styles.column} testID="agent-skeleton">
    <BaseSkeleton width={40} height={40} borderRadius={8} />
    <BaseSkeleton width={180} height={22} borderRadius={6} />
    <BaseSkeleton width={260} height={14} borderRadius={4} />
    <BaseSkeleton width={200} height={14} borderRadius={4} />
    <View style={styles.skeletonChips}>
      {[120, 100, 140].map((width) => (
        <BaseSkeleton key={width} width={width} height={32} borderRadius={20} />
      ))}
    </View>
  </View>
)

type ChipProps = { topic: PromptTopic; topics: PromptTopic[]; language: string; onFillInput: FillInput }

function TopicChip({ topic, topics, language, onFillInput }: ChipProps) {
  const { primary } = useTheme()
  const defaultIcon = <PromptDefaultIcon width={16} height={16} color={primary} />
  if (topic.id === null) {
    const openLibrary = () =>
      showBottomSheet('agentPrompts', {
        props: { topics, language, onSelectPrompt: onFillInput },
        options: { allowAutoResizeWithKeyboard: false },
      })
    return (
      <Touchable
        style={[styles.chip, styles.iconChip]}
        accessibilityLabel={translate('copilot.suggestion_library')}
        onPress={openLibrary}
      >
        {defaultIcon}
      </Touchable>
    )
  }
  const name = getTopicName(topic, language)
  const openTopic = () =>
    showBottomSheet('agentTopicPrompts', { props: { topic, language, onSelectPrompt: onFillInput } })
  return (
    <Touchable style={styles.chip} onPress={openTopic}>
      {topic.icon ? (
        <Picture source={topic.icon} contentFit="contain" style={styles.chipIcon} />
      ) : (
        defaultIcon
      )}
      {name ? (
        <BaseText variant="subtitle2" numberOfLines={1} style={styles.chipName}>
          {name}
        </BaseText>
      ) : null}
    </Touchable>
  )
}

/** The header of an empty chat in a project. */
const ProjectGreeting = observer(function ProjectGreeting() {
  const { aiChatbotStore: store } = useStores()
  const { primary, primary_1 } = useTheme()
  const { activeProjectId, activeProjectName, projectDetail, projects, pinnedProjects } = store
  const known = [projectDetail, ...projects, ...pinnedProjects].find((each) => each?.id === activeProjectId)
  return (
    <View style={styles.column} testID="project-greeting">
      <View style={[styles.picture, styles.project, { backgroundColor: primary_1 }]}>
        <AgentProjectIcon width={22} height={22} color={primary} />
      </View>
      <BaseText variant="h3" fontStyle="semi-bold" accessibilityRole="header">
        {known?.name ?? activeProjectName ?? ''}
      </BaseText>
      <BaseText variant="subtitle2" textColor={Colors.grey_05}>
        {known?.description || translate('copilot.project_memory_description')}
      </BaseText>
    </View>
  )
})

/** The header of an empty chat: the project, or the agent with its topics of suggested prompts. */
export const AgentListHeader = observer(function AgentListHeader({
  onFillInput,
}: {
  onFillInput: FillInput
}) {
  const { aiChatbotStore: store } = useStores()
  const language = useLanguage()
  if (store.hasMessages) return null
  if (store.activeProjectId) return <ProjectGreeting />
  if (store.isLoadingDefaultAgents) return <AgentListHeaderSkeleton />

  const { selectedAgent: agent, promptTopics: topics } = store
  const { isFailed, refresh } = store.loads.agentInfo
  const shownTopics = topics.filter((topic) => activeGalleries(topic).length)
  return (
    <View style={styles.column} testID="agent-header">
      {agent?.icon ? (
        <Picture source={agent.icon} style={styles.picture} />
      ) : (
        <LogoCopilot width={40} height={40} />
      )}
      <BaseText variant="h3" fontStyle="semi-bold" accessibilityRole="header">
        {agent?.name ?? ''}
      </BaseText>
      <BaseText variant="subtitle2" textColor={Colors.grey_05}>
        {agent?.description ?? ''}
      </BaseText>
      {isFailed ? <LoadFailure onRetry={refresh} /> : null}
      {shownTopics.length && !isFailed ? (
        <View style={styles.chips}>
          {shownTopics.map((topic) => (
            <TopicChip
              key={topic.id ?? 'virtual'}
              topic={topic}
              topics={topics}
              language={language}
              onFillInput={onFillInput}
            />
          ))}
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  column: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingVertical: Spacing.XL },
  skeletonChips: { flexDirection: 'row', gap: Spacing.XS, marginTop: Spacing.XS },
  picture: { width: 40, height: 40, borderRadius: Radius.S },
  project: { alignItems: 'center', justifyContent: 'center' },
  chips: { gap: Spacing.XS, marginTop: Spacing.XS },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 44,
    paddingHorizontal: Spacing.L,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: 22,
  },
  iconChip: { alignSelf: 'flex-start' },
  chipIcon: { width: 16, height: 16 },
  chipName: { flexShrink: 1 },
})
