import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { showSnackBar } from '@/overlays/hosts/calls'
import { projectFields } from './forms/projectFields'
import { TextsSheet } from './forms/TextsSheet'

export type EditProjectDetailsSheetProps = {
  projectId: string
  initialName: string
  initialDescription: string
}

const fields = [projectFields.name, projectFields.description]

/** Edits the name and description of a project. */
export function EditProjectDetailsSheet(
  props: EditProjectDetailsSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { projectId, initialName, initialDescription, maxHeightAnimated } = props
  const { aiChatbotStore: store } = useStores()
  return (
    <TextsSheet
      maxHeightAnimated={maxHeightAnimated}
      title="copilot.project_details_title"
      recordId={projectId}
      action="general.save"
      fields={fields}
      initial={{ name: initialName, description: initialDescription }}
      // An empty description is left out. The local back end then removes the saved one. Whether the
      // company's server does so is not known.
      save={({ name, description }) =>
        store.updateProjectDetails(projectId, { name, description: description || undefined })
      }
      onSaved={() => showSnackBar({ txMessage: 'copilot.project_update_details_success' })}
      failure="copilot.project_error_update_details"
    />
  )
}
