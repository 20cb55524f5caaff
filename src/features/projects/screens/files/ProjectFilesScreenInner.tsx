import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useMemo, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { AddIcon } from '@/design-system/icons/AddIcon'
import { MyFoldersIcon } from '@/design-system/icons/MyFoldersIcon'
import { ScreenFooter } from '@/design-system/layout/ScreenFooter'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectFolder } from '@/features/assistant'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { askToDelete } from '../../askToDelete'
import { ProjectFrame } from '../../components/ProjectFrame'
import { useOpenProject } from '../../hooks/useOpenProject'
import { DocumentRow, UploadingDocumentRow } from './DocumentRow'
import { type FileRow, fileRows } from './fileRows'
import { QuotaBar } from './QuotaBar'
import { canDelete } from './rights'
import { SectionRow } from './SectionRow'
import { useAddFiles } from './useAddFiles'

const typeOf = ({ kind }: FileRow) => kind
const keyOf = ({ key }: FileRow) => key

/** The files of a project, grouped by folder. */
const ProjectFiles = observer(function ProjectFiles({ id }: { id: string }) {
  // Wait for the folders: without them all files would show as unfiled.
  const { store, detail, state } = useOpenProject(id, { needs: 'projectFolders' })
  useFocusEffect(
    useCallback(() => {
      void store.loadProjectFolders(id)
      // A file was uploaded, but the list could not be refreshed afterwards.
      const isBehind = store.uploadingProjectDocuments.some(({ isSaved }) => isSaved)
      if (isBehind) void store.loadProjectDetail(id)
    }, [store, id]),
  )
  const addFiles = useAddFiles(id)
  const { userStore } = useStores()
  const domain = userStore.profile?.domain
  const [closed, setClosed] = useState<ReadonlySet<string>>(new Set())
  const { projectDocuments, projectFolders, uploadingProjectDocuments, projectUnfiledCount } = store
  const quota = detail && store.projectDocumentsCapacity
  const isFull = Boolean(quota && quota.usedFiles >= quota.maxFiles)
  const role = detail?.role
  const isViewer = role === ProjectRole.Viewer
  const isEmpty = !projectDocuments.length && !projectFolders.length && !uploadingProjectDocuments.length

  const rows = useMemo(
    () =>
      fileRows({
        folders: projectFolders,
        documents: projectDocuments,
        uploads: uploadingProjectDocuments,
        unfiledCount: projectUnfiledCount,
        closed,
      }),
    [projectFolders, projectDocuments, uploadingProjectDocuments, projectUnfiledCount, closed],
  )

  const renderRow = useCallback(
    ({ item }: RowInfo<FileRow>) => {
      const toggle = (section: string) =>
        setClosed(
          (held) =>
            new Set(held.has(section) ? [...held].filter((each) => each !== section) : [...held, section]),
        )
      const openActions = (folder: ProjectFolder) =>
        showBottomSheet('projectFolderActions', {
          props: {
            projectId: id,
            folderId: folder.id,
            folderName: folder.name,
            onPressAddFiles: () => void addFiles(folder.id),
            isAddFilesDisabled: isFull,
          },
        })
      const askToRemove = (documentId: string) =>
        askToDelete({
          title: 'copilot.project_delete_file_title',
          description: 'copilot.project_delete_file_description',
          onConfirm: () => void store.deleteProjectDocument(id, documentId),
        })
      return (
        <View style={[styles.row, item.kind === 'section' && styles.first, item.isLast && styles.last]}>
          {item.kind === 'section' ? (
            <SectionRow
              folder={item.folder}
              count={item.count}
              isOpen={item.isOpen}
              onToggle={() => toggle(item.section)}
              onPressMore={
                isViewer || !item.folder ? undefined : () => openActions(item.folder as ProjectFolder)
              }
            />
          ) : item.kind === 'document' ? (
            <DocumentRow
              document={item.document}
              showDivider={!item.isLast}
              canDelete={canDelete(item.document, role, domain)}
              onPressDelete={askToRemove}
            />
          ) : item.kind === 'upload' ? (
            <UploadingDocumentRow upload={item.upload} showDivider={!item.isLast} />
          ) : (
            <BaseText
              textColor={Colors.grey_05}
              multilangKey="copilot.project_folder_empty"
              style={styles.empty}
            />
          )}
        </View>
      )
    },
    [store, id, addFiles, isFull, isViewer, role, domain],
  )

  const footer = isViewer ? null : (
    <ScreenFooter>
      <Button
        outline
        outlineColor={Colors.text}
        multilangLabel="copilot.project_folders_button"
        Leading={MyFoldersIcon}
        onPress={() =>
          showBottomSheet('createProjectFolder', {
            props: { projectId: id, onCreated: () => void store.loadProjectFolders(id) },
          })
        }
      />
      <Button
        multilangLabel="copilot.project_add_files_button"
        Leading={AddIcon}
        disabled={isFull}
        onPress={() => void addFiles()}
      />
    </ScreenFooter>
  )
  return (
    <ProjectFrame txTitle="copilot.project_files_title" state={state} footer={footer}>
      <FlatList
        testID="project-files"
        data={isEmpty ? [] : rows}
        renderItem={renderRow}
        keyExtractor={keyOf}
        getItemType={typeOf}
        estimatedItemSize={61}
        separatorSize="none"
        ListHeaderComponent={<QuotaBar quota={quota} />}
        ListEmptyComponent={
          <View style={[styles.row, styles.first, styles.last]}>
            <BaseText
              variant="body1"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_no_files_uploaded"
              style={styles.nothing}
            />
          </View>
        }
        contentContainerStyle={styles.list}
      />
    </ProjectFrame>
  )
})

type Props = { route: { params: RouteParams['projectFiles'] } }

export default function ProjectFilesScreenInner({ route }: Props) {
  return <ProjectFiles key={route.params.id} id={route.params.id} />
}

const styles = StyleSheet.create({
  list: { padding: Spacing.L },
  // The rows of a section make up one card.
  row: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: AppTheme.neutral_5 },
  first: { borderTopWidth: 1, borderTopLeftRadius: Radius.SM, borderTopRightRadius: Radius.SM },
  last: {
    marginBottom: Spacing.M,
    borderBottomWidth: 1,
    borderBottomLeftRadius: Radius.SM,
    borderBottomRightRadius: Radius.SM,
  },
  empty: { paddingVertical: Spacing.M, paddingHorizontal: Spacing.M },
  nothing: { paddingVertical: Spacing.XXXL, textAlign: 'center' },
})
