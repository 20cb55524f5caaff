import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useMemo, useState } from 'react'
import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { CollectionPage } from '@/design-system/lists/CollectionPage'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ProjectListFilter, ProjectSummary } from '@/features/assistant'
import { push } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { useBottomCover } from '@/overlays/hosts/bottomCovers'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import { ProjectEmpty } from '../../components/ProjectEmpty'
import { useProjectList } from '../../hooks/useProjectList'
import { leaveProject } from '../../leaveProject'
import { ProjectCard } from './ProjectCard'
import { allProjectRows } from './projectRows'

const TABS = [
  { id: 'all', displayName: 'copilot.project_tab_all' },
  { id: 'mine', displayName: 'copilot.project_tab_mine' },
  { id: 'shared', displayName: 'copilot.project_tab_shared' },
] as const
type Tab = (typeof TABS)[number]['id']

const NONE_YET = { title: 'copilot.project_empty_title', text: 'copilot.project_empty_description' } as const
const NO_PROJECTS = {
  all: NONE_YET,
  mine: NONE_YET,
  shared: {
    title: 'copilot.project_empty_shared_title',
    text: 'copilot.project_empty_shared_description',
  },
} as const
const NOTHING_FOUND = { title: 'copilot.project_search_empty', text: 'general.tryAnotherKey' } as const

const SEARCH_PAUSE_MS = 300

const open = ({ id, name }: Pick<ProjectSummary, 'id' | 'name'>) => push('projectDetail', { id, name })

type RowProps = { item: ProjectSummary; onPressMore: (item: ProjectSummary) => void }

/** Re-renders only when its own project is pinned or unpinned, not for changes to other pins. */
const ProjectRow = observer(function ProjectRow({ item, onPressMore }: RowProps) {
  const { aiChatbotStore: store } = useStores()
  useLanguage()
  return (
    <ProjectCard
      item={item}
      isPinned={computed(() => store.pinnedProjectIds.includes(item.id)).get()}
      noDescriptionLabel={translate('copilot.project_no_description')}
      onPress={open}
      onPressMore={onPressMore}
    />
  )
})

const separatorBackgroundColor = Colors.separator

type Props = { navigation: { isFocused(): boolean } }

/** The user's own projects and those that others share with them. */
export const ProjectsScreenInner = observer(function ProjectsScreenInner({ navigation }: Props) {
  const { aiChatbotStore: store } = useStores()
  const cover = useBottomCover()
  const { primary } = useTheme()
  useLanguage()
  const [search, setSearch] = useState('')
  const [tab, setTab] = useState<Tab>('all')
  const filter = useMemo<ProjectListFilter>(
    () => ({ ...(search && { search }), ...(tab !== 'all' && { scope: tab }) }),
    [search, tab],
  )
  const { reload, ...pages } = useProjectList(filter)
  const { pinnedProjects } = store
  const { rows: projects, isWaiting: isLoading } = pages
  const rows = useMemo(
    () => (tab === 'all' ? allProjectRows({ projects, pinnedProjects, search, isLoading }) : projects),
    [tab, projects, pinnedProjects, search, isLoading],
  )

  const showActions = useCallback(
    ({ id, name, description, role }: ProjectSummary) => {
      const onDeleted = () => {
        leaveProject(id)
        reload()
      }
      showBottomSheet('projectDetailActions', {
        props: {
          projectId: id,
          projectName: name,
          projectDescription: description,
          isPinned: store.pinnedProjectIds.includes(id),
          role,
          onDeleted,
        },
      })
    },
    [store, reload],
  )
  const renderRow = useCallback(
    ({ item }: RowInfo<ProjectSummary>) => <ProjectRow item={item} onPressMore={showActions} />,
    [showActions],
  )
  const create = () => {
    keyboard.dismiss()
    showBottomSheet('createProject', {
      props: {
        onCreated: (project, isLeft) => {
          reload()
          // Do not open the new project if the user has left the sheet or screen meanwhile.
          if (!isLeft && navigation.isFocused()) open(project)
        },
      },
    })
  }

  const list = useMemo(
    () =>
      ({
        testID: 'projects',
        renderItem: renderRow,
        separatorSize: 'line',
        separatorBackgroundColor,
      }) as const,
    [renderRow],
  )
  return (
    <CollectionPage
      title={translate('copilot.project_title')}
      txSubtitle="copilot.project_subtitle"
      search={{
        txPlaceholder: 'copilot.project_search_placeholder',
        debounceDuration: SEARCH_PAUSE_MS,
        onChangeText: (text) => setSearch(text.trim()),
      }}
      tabs={TABS}
      tab={tab}
      onChangeTab={setTab}
      pages={{ ...pages, rows }}
      list={list}
      loadingView={
        <View style={styles.spinner}>
          <LoadingCustom size={32} tintColor={primary} />
        </View>
      }
      emptyView={<ProjectEmpty Icon={AgentProjectIcon} {...(search ? NOTHING_FOUND : NO_PROJECTS[tab])} />}
      create={
        tab === 'shared' ? undefined : { label: 'copilot.project_create', onPress: create, onLayout: cover }
      }
    />
  )
})

export default ProjectsScreenInner

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', padding: Spacing.L },
})
