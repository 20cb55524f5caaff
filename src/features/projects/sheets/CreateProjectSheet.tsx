import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { projectFields } from './forms/projectFields'
import { TextsSheet } from './forms/TextsSheet'

export type CreatedProject = { id: string; name: string }
export type CreateProjectSheetProps = { onCreated?: (project: CreatedProject) => void }

const fields = [projectFields.name, projectFields.description, projectFields.instructions]

export function CreateProjectSheet(
  props: CreateProjectSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { aiChatbotStore: store } = useStores()
  return (
    <TextsSheet
      maxHeightAnimated={props.maxHeightAnimated}
      title="copilot.project_new_project_title"
      action="general.create"
      fields={fields}
      highlighted="name"
      save={({ name, description, instructions }) =>
        store.createProject({
          name,
          description: description || undefined,
          instructions: instructions || undefined,
        })
      }
      onSaved={({ id, name }) => props.onCreated?.({ id, name })}
      failure="copilot.project_error_create_project"
    />
  )
}
