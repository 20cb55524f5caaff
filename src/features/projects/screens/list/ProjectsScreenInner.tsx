import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useMemo, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { CentredHeader } from '@/design-system/layout/CentredHeader'
import { DismissKeyboardView } from '@/design-system/layout/DismissKeyboardView'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ProjectListFilter, ProjectSummary } from '@/features/assistant'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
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

const SEARCH_PAUSE_MS = 300

const open = ({ id, name }: Pick<ProjectSummary, 'id' | 'name'>) => push('projectDetail', { id, name })

type RowProps = { item: ProjectSummary; onPressMore: (item: ProjectSummary) => void }

/** Follows its own pin alone. */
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

const Plus = () => <PlusIcon width={16} height={16} color={Colors.white_01} />

type Props = { navigation: { isFocused(): boolean } }

/** The person's projects: their own and those that others share with them. */
export const ProjectsScreenInner = observer(function ProjectsScreenInner({ navigation }: Props) {
  const { aiChatbotStore: store } = useStores()
  const { bottom } = useCustomInset()
  const cover = useBottomCover()
  const { primary } = useTheme()
  useLanguage()
  const [search, setSearch] = useState('')
  const [tab, setTab] = useState<Tab>('all')
  const filter = useMemo<ProjectListFilter>(
    () => ({ ...(search && { search }), ...(tab !== 'all' && { scope: tab }) }),
    [search, tab],
  )
  const { isLoading, isFailed, reload, loadMore, retry } = useProjectList(filter)
  const { projects, pinnedProjects } = store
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
        onCreated: (project) => {
          reload()
          // Somebody who has gone on meanwhile finds it in the list.
          if (navigation.isFocused()) open(project)
        },
      },
    })
  }

  const footer = isLoading ? (
    <View style={styles.spinner}>
      <LoadingCustom size={32} tintColor={primary} />
    </View>
  ) : isFailed ? (
    <LoadFailure onRetry={retry} style={styles.failure} />
  ) : null
  return (
    <DismissKeyboardView style={styles.screen}>
      <CentredHeader title={translate('copilot.project_title')} />
      <BaseText
        variant="subtitle2"
        textColor={Colors.grey_05}
        multilangKey="copilot.project_subtitle"
        style={styles.subtitle}
      />
      <View style={styles.side}>
        <SearchBox
          txPlaceholder="copilot.project_search_placeholder"
          debounceDuration={SEARCH_PAUSE_MS}
          onChangeText={(text) => setSearch(text.trim())}
        />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {TABS.map((each) => (
          <FilterTag key={each.id} data={each} isChosen={each.id === tab} onPress={() => setTab(each.id)} />
        ))}
      </ScrollView>
      {rows.length || footer ? (
        <FlatList
          testID="projects"
          data={rows}
          renderItem={renderRow}
          ListFooterComponent={footer}
          showEmptyListMessage={false}
          separatorSize="line"
          separatorBackgroundColor={Colors.separator}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          onEndReachedThreshold={0.3}
          onEndReached={loadMore}
        />
      ) : (
        <ProjectEmpty
          Icon={AgentProjectIcon}
          title={tab === 'shared' ? 'copilot.project_empty_shared_title' : 'copilot.project_empty_title'}
          text={
            tab === 'shared'
              ? 'copilot.project_empty_shared_description'
              : 'copilot.project_empty_description'
          }
        />
      )}
      {tab === 'shared' ? null : (
        <View onLayout={cover} style={[styles.footer, { paddingBottom: bottom + Spacing.M }]}>
          <Button multilangLabel="copilot.project_create" Leading={Plus} onPress={create} />
        </View>
      )}
    </DismissKeyboardView>
  )
})

export default ProjectsScreenInner

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  subtitle: { paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  side: { paddingHorizontal: Spacing.L },
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { gap: Spacing.XS, paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  spinner: { alignItems: 'center', padding: Spacing.L },
  failure: { padding: Spacing.L },
  footer: {
    flexDirection: 'row',
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
  },
})
