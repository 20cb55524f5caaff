import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { Animated, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { AgentNewChatIcon } from '@/design-system/icons/AgentNewChatIcon'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { IconMenu } from '@/design-system/icons/IconMenu'
import { PinFillIcon } from '@/design-system/icons/PinFillIcon'
import { CentredHeader } from '@/design-system/layout/CentredHeader'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { useBottomCover } from '@/overlays/hosts/bottomCovers'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { nativeDriver } from '@/overlays/hosts/motion'
import { AccessLine } from '../../components/AccessLine'
import { ProjectContent } from '../../components/ProjectContent'
import { ProjectTile } from '../../components/ProjectTile'
import { useOpenProject } from '../../hooks/useOpenProject'
import { leaveProject } from '../../leaveProject'
import { ProjectChats } from './ProjectChats'
import { useCloseProject } from './useCloseProject'

export type ProjectDetailParams = { id: string; name?: string }

const NewChat = () => <AgentNewChatIcon width={18} height={18} color={Colors.white_01} />

/** The main screen of a project: its access, a link to its details, and its chats. */
export const ProjectDetailScreenInner = observer(function ProjectDetailScreenInner(props: {
  route: { key: string; params: ProjectDetailParams }
}) {
  const { key, params } = props.route
  const { id } = params
  const { bottom } = useCustomInset()
  const cover = useBottomCover()
  useLanguage()
  const project = useOpenProject(id, { startsFresh: true })
  const { store, detail, memberCount } = project
  // Returning to this screen reloads only the chats. If the server reports them missing, the project is gone.
  const isGone = project.state.isGone || (project.isOpen && store.loads.projectConversations.isGone)
  const state = { ...project.state, isGone }
  useCloseProject(id, key)
  useFocusEffect(useCallback(() => void store.loadProjectConversations(id), [store, id]))
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each project
  useEffect(() => void store.loadPinnedProjectIds(), [store, id])

  const name = detail?.name ?? params.name ?? ''
  const isPinned = store.pinnedProjectIds.includes(id)

  const scrolled = useRef(new Animated.Value(0)).current
  const [rowHeight, setRowHeight] = useState(1)
  const followScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
        useNativeDriver: nativeDriver,
      }),
    [scrolled],
  )
  const titleOpacity = scrolled.interpolate({
    inputRange: [0, Math.max(1, rowHeight)],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })

  const openChat = (conversationId?: string) => {
    if (!detail) return
    store.setSelectedAgent({
      id: detail.agentId ?? '',
      name: detail.name,
      description: detail.description ?? '',
      icon: '',
      isDefaultChatbot: false,
    })
    // The chat screen clears the previous chat itself. A chat screen below restores its own chat on return.
    push('aiChatbot', {
      projectId: detail.id,
      projectName: detail.name,
      ...(conversationId && { conversationId }),
    })
  }
  const showActions = () =>
    showBottomSheet('projectDetailActions', {
      props: {
        projectId: id,
        projectName: name,
        projectDescription: detail?.description ?? null,
        isPinned,
        role: detail?.role ?? 'VIEWER',
        onDeleted: () => leaveProject(id),
      },
    })
  const about = [
    translate(detail?.instructions ? 'copilot.project_has_instructions' : 'copilot.project_no_instructions'),
    translate('copilot.project_file_count', { count: project.capacity?.usedFiles ?? 0 }),
    translate('copilot.project_member_count', { count: memberCount }),
  ].join(' · ')

  return (
    <View style={styles.screen}>
      <CentredHeader
        middle={
          <Animated.View style={{ opacity: titleOpacity }}>
            <BaseText variant="h4" fontStyle="semi-bold" numberOfLines={1} testID="project-title">
              {name}
            </BaseText>
          </Animated.View>
        }
      >
        {state.isGone ? null : (
          <Button.Icon
            icon="MoreVerticalIcon"
            iconColor={Colors.black_03}
            hitSlop={10}
            accessibilityLabel={translate('general.more')}
            onPress={showActions}
          />
        )}
      </CentredHeader>
      <ProjectContent {...state}>
        <Animated.ScrollView
          scrollsToTop={scrollsToTop}
          scrollEventThrottle={16}
          onScroll={followScroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ ...content, paddingBottom: bottom + UNDER_BUTTON }}
        >
          <View style={styles.about} onLayout={({ nativeEvent }) => setRowHeight(nativeEvent.layout.height)}>
            <ProjectTile name={name} size={52} />
            <View style={styles.texts}>
              <View style={styles.line}>
                <BaseText variant="h4" fontStyle="semi-bold" numberOfLines={1} style={styles.name}>
                  {name}
                </BaseText>
                {isPinned ? (
                  <PinFillIcon width={16} height={16} color={Colors.grey_04} testID="project-pinned" />
                ) : null}
              </View>
              <AccessLine visibility={project.visibility} memberCount={memberCount} />
            </View>
          </View>
          <Touchable
            testID="project-details"
            style={styles.card}
            onPress={() => push('projectInfo', { id, name })}
          >
            <IconMenu width={20} height={20} color={Colors.black_03} />
            <View style={styles.texts}>
              <BaseText
                variant="subtitle2"
                fontStyle="semi-bold"
                multilangKey="copilot.project_details_title"
              />
              <BaseText variant="body2" textColor={Colors.grey_05} numberOfLines={1}>
                {about}
              </BaseText>
            </View>
            <ChevronRight width={14} height={14} color={Colors.grey_05} />
          </Touchable>
          <BaseText
            variant="subtitle1"
            fontStyle="semi-bold"
            multilangKey="copilot.project_chats_and_tasks"
            style={styles.section}
          />
          <ProjectChats onPress={(chat) => openChat(chat.id)} />
        </Animated.ScrollView>
      </ProjectContent>
      {state.isGone || state.isFailed ? null : (
        <View onLayout={cover} style={[styles.floating, { paddingBottom: bottom + 24 }]}>
          <Button
            wrapContent
            multilangLabel="copilot.new_chat"
            Leading={NewChat}
            style={styles.newChat}
            onPress={() => openChat()}
          />
        </View>
      )}
    </View>
  )
})

export default ProjectDetailScreenInner

/** Bottom padding that lets the last chat scroll above the floating button. */
const UNDER_BUTTON = 2 * Spacing.XXXXL

const content = { flexGrow: 1, padding: Spacing.L }

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  about: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1, gap: Spacing.XXXS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  name: { flexShrink: 1 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    marginTop: Spacing.L,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
  },
  section: { marginTop: Spacing.XXL, marginBottom: Spacing.M },
  floating: { position: 'absolute', right: Spacing.L, bottom: 0, pointerEvents: 'box-none' },
  newChat: { borderRadius: Radius.XL, boxShadow: '0 4px 14px rgba(0, 0, 0, 0.16)' },
})
