import { observer } from 'mobx-react-lite'
import { Fragment, type ReactNode, useRef } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { AgentCamera } from '@/design-system/icons/AgentCamera'
import { AgentConnectors } from '@/design-system/icons/AgentConnectors'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { AgentUploadFiles } from '@/design-system/icons/AgentUploadFiles'
import { AgentUploadPhoto } from '@/design-system/icons/AgentUploadPhoto'
import { AgentWebSearch } from '@/design-system/icons/AgentWebSearch'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { LogoCopilot } from '@/design-system/icons/LogoCopilot'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet, leaveSheetFor, showBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import type { AgentSummary } from '../model/records'

export type AddToChatSheetProps = {
  onSelectAgent: (agent: AgentSummary) => void
  onLoadMoreAgents: () => void
  onToggleWebSearch: () => void
  onSelectCamera: () => void
  onSelectPhotos: () => void
  onSelectFile: () => void
}

type RowProps = {
  picture: ReactNode
  label?: string
  multilangKey?: TextKey
  isChosen?: boolean
  onPress: () => void
}

function Row({ picture, label, multilangKey, isChosen, onPress }: RowProps) {
  const { primary } = useTheme()
  return (
    <Touchable accessibilityState={{ selected: isChosen }} style={styles.row} onPress={onPress}>
      {picture}
      <BaseText variant="subtitle2" numberOfLines={1} multilangKey={multilangKey} style={styles.label}>
        {label}
      </BaseText>
      {isChosen ? <CheckIcon width={20} height={20} color={primary} /> : null}
    </Touchable>
  )
}

const AgentCard = observer(function AgentCard({ onSelectAgent }: Pick<AddToChatSheetProps, 'onSelectAgent'>) {
  const { aiChatbotStore: store } = useStores()
  if (!store.mentionableAgents.length) return null
  const pictureOf = ({ icon }: AgentSummary) =>
    icon ? <Picture source={icon} style={styles.picture} /> : <LogoCopilot width={36} height={36} />
  return (
    <>
      <BaseText variant="subtitle2" fontStyle="semi-bold" textColor={Colors.grey_05}>
        AGENT
      </BaseText>
      <View style={styles.card}>
        {store.mentionableAgents.map((agent, index) => (
          <Fragment key={agent.id}>
            {index ? <View style={[styles.line, styles.indented]} /> : null}
            <Row
              picture={pictureOf(agent)}
              label={agent.name}
              isChosen={agent.id === store.selectedAgent?.id}
              onPress={() => {
                hideBottomSheet()
                onSelectAgent(agent)
              }}
            />
          </Fragment>
        ))}
      </View>
    </>
  )
})

/** Adds files, web search or connectors to the chat, adds the chat to a project, or selects the agent. */
export const AddToChatSheet = observer(function AddToChatSheet(
  props: AddToChatSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { primary } = useTheme()
  const { aiChatbotStore: store } = useStores()
  const { safeAreaInsets } = useCustomInset()
  const isLeaving = useRef(false)
  const retry = retryOf(store.loads.defaultAgents, store.loads.agents)
  const isInProject = store.agentConversationProjectId || store.activeProjectId

  const leaveFor = (next: () => void) => () => {
    if (isLeaving.current) return
    isLeaving.current = true
    leaveSheetFor(next)
  }
  const tiles: [Icon: IconComponent, label: TextKey, onPress: () => void][] = [
    [AgentCamera, 'copilot.camera', props.onSelectCamera],
    [AgentUploadPhoto, 'copilot.photos', props.onSelectPhotos],
    [AgentUploadFiles, 'copilot.files', props.onSelectFile],
  ]
  const addToProject = () => {
    // In a new chat, the first upload may be creating the conversation.
    const conversationId =
      store.agentConversationId ??
      store.firstConversation ??
      store.conversationInitPromise?.catch(() => undefined)
    leaveFor(() => showBottomSheet('selectProject', { props: { conversationId } }))()
  }
  const icon = (Icon: IconComponent) => <Icon width={22} height={22} color={Colors.text} />

  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={props.maxHeightAnimated}
      bodyStyle={[styles.body, { paddingBottom: safeAreaInsets.bottom + Spacing.M }]}
    >
      <View style={[styles.card, styles.tiles]}>
        {tiles.map(([Icon, label, onPress], index) => (
          <Fragment key={label}>
            {index ? <View style={styles.upright} /> : null}
            <Touchable style={styles.tile} onPress={leaveFor(onPress)}>
              <View style={styles.square}>{icon(Icon)}</View>
              <BaseText variant="subtitle2" numberOfLines={1} multilangKey={label} />
            </Touchable>
          </Fragment>
        ))}
      </View>

      <View style={styles.card}>
        {store.agentHasWebSearch ? (
          <>
            <Row
              picture={icon(AgentWebSearch)}
              label="Web search"
              isChosen={store.webSearchEnabled}
              onPress={props.onToggleWebSearch}
            />
            <View style={styles.line} />
          </>
        ) : null}
        <Row
          picture={icon(AgentConnectors)}
          multilangKey="copilot.connectors"
          onPress={leaveFor(() => showBottomSheet('mcpConnections', { props: {} }))}
        />
        {isInProject ? null : (
          <>
            <View style={styles.line} />
            <Row
              picture={icon(AgentProjectIcon)}
              multilangKey="copilot.add_to_project"
              onPress={addToProject}
            />
          </>
        )}
      </View>

      <AgentCard onSelectAgent={props.onSelectAgent} />
      {retry ? <LoadFailure onRetry={retry} /> : null}
      {store.agentsPagination?.hasNextPage && !retry ? (
        <Touchable
          disabled={store.loads.agents.isAsking}
          style={[styles.more, store.loads.agents.isAsking && styles.busy]}
          onPress={props.onLoadMoreAgents}
        >
          <BaseText
            variant="subtitle2"
            fontStyle="medium"
            multilangKey="copilot.load_more"
            textColor={primary}
          />
        </Touchable>
      ) : null}
    </KeyboardAwareSheetLayout>
  )
})

const styles = StyleSheet.create({
  body: { gap: Spacing.M, paddingHorizontal: Spacing.L, paddingTop: Spacing.XS },
  card: { borderWidth: 1, borderColor: AppTheme.neutral_4, borderRadius: Radius.M, overflow: 'hidden' },
  tiles: { flexDirection: 'row' },
  tile: { flex: 1, alignItems: 'center', gap: Spacing.XS, paddingVertical: Spacing.M },
  square: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
    backgroundColor: Colors.grey_15,
  },
  upright: { width: 1, marginVertical: Spacing.M, backgroundColor: AppTheme.neutral_4 },
  line: { height: 1, backgroundColor: AppTheme.neutral_4 },
  indented: { marginLeft: 64 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 52,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
  },
  label: { flex: 1 },
  picture: { width: 36, height: 36, borderRadius: Radius.S },
  more: { alignSelf: 'center', padding: Spacing.M },
  busy: { opacity: 0.5 },
})
