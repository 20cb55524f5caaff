import { AgentDelete } from '@/design-system/icons/AgentDelete'
import { AgentRename } from '@/design-system/icons/AgentRename'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { ActionRows } from '@/overlays/sheets/ActionRows'
import { askToDelete } from '../askToDelete'

export type ProjectFolderActionsSheetProps = {
  projectId: string
  folderId: string
  folderName: string
  /** Called once the sheet has closed. */
  onPressAddFiles: () => void
  isAddFilesDisabled?: boolean
}

/** The actions for a folder of project files. */
export function ProjectFolderActionsSheet(props: ProjectFolderActionsSheetProps) {
  const { projectId, folderId, folderName, onPressAddFiles, isAddFilesDisabled } = props
  const { aiChatbotStore: store } = useStores()
  const rename = () =>
    showBottomSheet('createProjectFolder', { props: { projectId, folderId, initialName: folderName } })
  const remove = () =>
    askToDelete({
      title: 'copilot.project_delete_folder_title',
      description: 'copilot.project_delete_folder_description',
      onConfirm: () => void store.deleteProjectFolder(projectId, folderId),
    })
  return (
    <ActionRows
      isLined
      rows={[
        {
          Icon: PlusIcon,
          label: 'copilot.project_add_files_button',
          isDisabled: isAddFilesDisabled,
          onPress: onPressAddFiles,
        },
        { Icon: AgentRename, label: 'copilot.project_rename_folder_title', onPress: rename },
        { Icon: AgentDelete, label: 'copilot.project_delete_folder_action', isDanger: true, onPress: remove },
      ]}
    />
  )
}
