import { AgentDelete } from '@/design-system/icons/AgentDelete'
import { AgentPin } from '@/design-system/icons/AgentPin'
import { AgentUnpin } from '@/design-system/icons/AgentUnpin'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { ActionRows } from '@/overlays/sheets/ActionRows'
import { askToDelete } from '../askToDelete'
import { editLatest } from '../editLatest'

export type ProjectDetailActionsSheetProps = {
  projectId: string
  projectName: string
  projectDescription?: string | null
  isPinned: boolean
  role?: ProjectRole
  /** Called once the server has deleted the project, even if the user has left the screen by then. */
  onDeleted: () => void
}

/** The actions for a project. Everyone can pin it, only its owner can edit or delete it. */
export function ProjectDetailActionsSheet(props: ProjectDetailActionsSheetProps) {
  const { projectId, projectName, projectDescription, isPinned, role, onDeleted } = props
  const { aiChatbotStore: store } = useStores()
  const isOwner = role === ProjectRole.Owner

  const edit = () =>
    editLatest({ id: projectId, name: projectName, description: projectDescription }, (project) =>
      showBottomSheet('editProjectDetails', {
        props: { projectId, initialName: project.name, initialDescription: project.description ?? '' },
      }),
    )
  const remove = async () => {
    try {
      await store.deleteProject(projectId)
    } catch {
      return showSnackBar({ txMessage: 'copilot.project_error_delete_project' })
    }
    onDeleted()
    showSnackBar({ txMessage: 'copilot.project_delete_project_success' })
  }
  const askToRemove = () =>
    askToDelete({
      title: 'copilot.project_delete_project_title',
      description: 'copilot.project_delete_project_description',
      onConfirm: () => void remove(),
    })
  return (
    <ActionRows
      isLined
      rows={[
        isPinned
          ? {
              Icon: AgentUnpin,
              label: 'copilot.unpin',
              wait: 0,
              onPress: () => void store.unpinProject(projectId),
            }
          : {
              Icon: AgentPin,
              label: 'copilot.pin',
              wait: 0,
              onPress: () => void store.pinProject(projectId),
            },
        isOwner && { Icon: EditPencilOutline, label: 'copilot.project_edit_details_action', onPress: edit },
        isOwner && {
          Icon: AgentDelete,
          label: 'copilot.project_delete_project_action',
          isDanger: true,
          onPress: askToRemove,
        },
      ]}
    />
  )
}
