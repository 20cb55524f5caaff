import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { AgentConversationIcon } from '@/design-system/icons/AgentConversationIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ConversationSummary } from '@/features/assistant'
import { useStores } from '@/foundation/state/useStores'
import { getRelativeChatTime } from '@/i18n/helpers/DateHelper'
import { ProjectEmpty } from '../../components/ProjectEmpty'
import { ProjectTile } from '../../components/ProjectTile'

type Props = { onPress: (conversation: ConversationSummary) => void }

/** The latest conversations of the open project. */
export const ProjectChats = observer(function ProjectChats({ onPress }: Props) {
  const { aiChatbotStore: store } = useStores()
  const { primary } = useTheme()
  const { projectConversations: chats, isLoadingProjectConversations } = store
  const { isLoaded, isFailed, refresh } = store.loads.projectConversations
  if (!chats.length) {
    if (isFailed) return <LoadFailure onRetry={refresh} />
    if (isLoaded && !isLoadingProjectConversations) {
      return <ProjectEmpty Icon={AgentConversationIcon} text="copilot.project_empty_chats" />
    }
    return (
      <View style={styles.spinner}>
        <LoadingCustom size={32} tintColor={primary} />
      </View>
    )
  }
  return (
    <View style={styles.list}>
      {chats.map((chat) => (
        <Touchable
          key={chat.id}
          testID="project-chat"
          activeOpacity={0.8}
          style={styles.card}
          onPress={() => onPress(chat)}
        >
          <ProjectTile size={36}>
            <AgentConversationIcon width={18} height={18} color={primary} />
          </ProjectTile>
          <BaseText variant="subtitle2" numberOfLines={1} style={styles.name}>
            {chat.name}
          </BaseText>
          <BaseText variant="body2" textColor={Colors.grey_05}>
            {chat.updatedAt ? getRelativeChatTime(chat.updatedAt, translate('copilot.now')) : ''}
          </BaseText>
        </Touchable>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', padding: Spacing.XXXL },
  list: { gap: Spacing.XS },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
  },
  name: { flex: 1 },
})
