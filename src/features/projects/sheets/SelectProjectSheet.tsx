import { observer } from 'mobx-react-lite'
import { Fragment, useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { StarFillIcon } from '@/design-system/icons/StarFillIcon'
import { StarOutlineIcon } from '@/design-system/icons/StarOutlineIcon'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectListFilter, ProjectSummary } from '@/features/assistant'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet, leaveSheetFor, showBottomSheet } from '@/overlays/hosts/calls'
import { HeaderButton, HeaderRow, HeaderTitle } from '@/overlays/sheets/headerParts'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import { ProjectTile } from '../components/ProjectTile'
import { useProjectList } from '../hooks/useProjectList'

const ALL: ProjectListFilter = {}

export type SelectProjectSheetProps = {
  /**
   * The id of the conversation to add to the project, or a promise of it during the first answer or upload of
   * a new chat. If missing, the next chat starts in the project.
   */
  conversationId?: string | Promise<string | undefined>
}

type SectionProps = {
  title: TextKey
  projects: ProjectSummary[]
  isPinned: boolean
  onPress: (project: ProjectSummary) => void
  onPressStar: (projectId: string) => void
}

function Section({ title, projects, isPinned, onPress, onPressStar }: SectionProps) {
  const { primary } = useTheme()
  const Star = isPinned ? StarFillIcon : StarOutlineIcon
  if (!projects.length) return null
  return (
    <View>
      <BaseText
        variant="body2"
        fontStyle="semi-bold"
        textColor={Colors.grey_05}
        multilangKey={title}
        style={styles.label}
      />
      <View style={styles.card}>
        {projects.map((project, index) => (
          <Fragment key={project.id}>
            {index ? <View style={styles.line} /> : null}
            <View style={styles.row}>
              <Touchable testID="project-choice" style={styles.choice} onPress={() => onPress(project)}>
                <ProjectTile size={36}>
                  <AgentProjectIcon width={20} height={20} color={primary} />
                </ProjectTile>
                <BaseText variant="subtitle2" numberOfLines={1} style={styles.name}>
                  {project.name}
                </BaseText>
              </Touchable>
              <Touchable
                hitSlop={8}
                accessibilityLabel={`${translate(isPinned ? 'copilot.unpin' : 'copilot.pin')}: ${project.name}`}
                onPress={() => onPressStar(project.id)}
              >
                <Star width={20} height={20} color={isPinned ? primary : Colors.grey_05} />
              </Touchable>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

/** Adds the current chat to a project. */
export const SelectProjectSheet = observer(function SelectProjectSheet(
  props: SelectProjectSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { conversationId, maxHeightAnimated } = props
  const { aiChatbotStore: store } = useStores()
  const { safeAreaInsets } = useCustomInset()
  const { primary } = useTheme()
  const [search, setSearch] = useState('')
  const { rows: projects, isWaiting, hasNextPage, loadMore, refresh: retry } = useProjectList(ALL)
  // Loads all pages, because the search looks only at loaded projects.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once per loaded page, not after a failure
  useEffect(() => loadMore(), [projects, loadMore])

  const { pinnedProjects, pinnedProjectIds } = store
  const pinnedIds = useMemo(() => new Set(pinnedProjectIds), [pinnedProjectIds])
  const query = search.trim().toLowerCase()
  const isFound = ({ name }: ProjectSummary) => name.toLowerCase().includes(query)
  const pinned = pinnedProjects.filter(isFound)
  const others = projects.filter((project) => !pinnedIds.has(project.id) && isFound(project))
  const isBlank = !pinned.length && !others.length && !retry

  const take = async (
    { id, name }: Pick<ProjectSummary, 'id' | 'name'>,
    isStillHere = screenStaysInFront(),
  ) => {
    const conversation = await conversationId
    if (conversation) await store.addConversationToProject(id, conversation)
    // Sets the project for the chat on screen, which may be another one by now.
    else if (isStillHere()) store.setActiveProject(id, name)
  }
  const choose = (project: ProjectSummary) => {
    hideBottomSheet()
    void take(project)
  }
  const create = () =>
    leaveSheetFor(() => {
      const isStillHere = screenStaysInFront()
      showBottomSheet('createProject', {
        props: { onCreated: (project, isLeft) => !isLeft && void take(project, isStillHere) },
      })
    })

  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      style={{ height: deviceHeight * 0.7, paddingBottom: safeAreaInsets.bottom }}
      bodyStyle={styles.body}
      header={
        <>
          <HeaderRow>
            <HeaderButton icon="back" isShown onPress={hideBottomSheet} />
            <HeaderTitle txTitle="copilot.add_to_project" />
            <Touchable hitSlop={8} style={[styles.new, { borderColor: primary }]} onPress={create}>
              <PlusIcon width={12} height={12} color={primary} />
              <BaseText
                variant="subtitle2"
                fontStyle="medium"
                textColor={primary}
                multilangKey="copilot.project_new_short"
              />
            </Touchable>
          </HeaderRow>
          <View style={styles.search}>
            <SearchBox txPlaceholder="copilot.project_search_placeholder" onChangeText={setSearch} />
          </View>
        </>
      }
    >
      {(isWaiting && !projects.length) || (isBlank && (isWaiting || hasNextPage)) ? (
        <View style={styles.spinner}>
          <LoadingCustom size={32} tintColor={primary} />
        </View>
      ) : !isBlank ? (
        <>
          {retry ? <LoadFailure onRetry={retry} /> : null}
          <Section
            title="copilot.project_pinned_section"
            projects={pinned}
            isPinned
            onPress={choose}
            onPressStar={store.unpinProject}
          />
          <Section
            title="copilot.project_all_section"
            projects={others}
            isPinned={false}
            onPress={choose}
            onPressStar={store.pinProject}
          />
        </>
      ) : (
        <BaseText
          variant="subtitle2"
          textColor={Colors.grey_05}
          multilangKey="copilot.project_search_empty"
          style={styles.nothing}
        />
      )}
    </KeyboardAwareSheetLayout>
  )
})

const styles = StyleSheet.create({
  new: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  search: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L },
  body: { gap: Spacing.L, paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L },
  spinner: { alignItems: 'center', padding: Spacing.XXXL },
  nothing: { padding: Spacing.XXXL, textAlign: 'center' },
  label: { paddingBottom: Spacing.XS, textTransform: 'uppercase' },
  card: { borderWidth: 1, borderColor: AppTheme.neutral_4, borderRadius: Radius.M, overflow: 'hidden' },
  line: { height: 1, marginLeft: Spacing.M, backgroundColor: AppTheme.neutral_4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingRight: Spacing.M },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.M,
    paddingRight: 0,
  },
  name: { flex: 1 },
})
