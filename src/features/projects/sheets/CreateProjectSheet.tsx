import { AiChatbotServices } from '@/features/assistant'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { projectFields } from './forms/projectFields'
import { TextsSheet } from './forms/TextsSheet'

export type CreatedProject = { id: string; name: string }
export type CreateProjectSheetProps = {
  /** `isLeft`: the user closed the sheet before the response, so nothing should open by itself. */
  onCreated?: (project: CreatedProject, isLeft: boolean) => void
}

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
      findArrived={async ({ name }, since) => {
        const { items } = await AiChatbotServices.getProjects(1, undefined, { search: name, scope: 'mine' })
        return items.find((each) => each.name === name && isSentSince(each.updatedAt ?? 0, since))
      }}
      onSaved={({ id, name }, isLeft) => props.onCreated?.({ id, name }, isLeft)}
      failure="copilot.project_error_create_project"
    />
  )
}
