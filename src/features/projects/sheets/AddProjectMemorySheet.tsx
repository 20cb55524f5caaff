import { AiChatbotServices } from '@/features/assistant'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { showSnackBar } from '@/overlays/hosts/calls'
import { projectFields } from './forms/projectFields'
import { TextsSheet } from './forms/TextsSheet'

export type AddProjectMemorySheetProps = { projectId: string }

const fields = [projectFields.memory]

/** Tells the assistant what to remember in a project. */
export function AddProjectMemorySheet(
  props: AddProjectMemorySheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { aiChatbotStore: store } = useStores()
  return (
    <TextsSheet
      maxHeightAnimated={props.maxHeightAnimated}
      title="copilot.project_add_memory_title"
      recordId={props.projectId}
      note="copilot.project_add_memory_note"
      action="general.save"
      fields={fields}
      save={({ memory }) => store.updateProjectMemory(props.projectId, memory).then(() => true)}
      findArrived={async ({ memory }, since) => {
        const edits = await AiChatbotServices.getProjectMemoryVersions(props.projectId)
        if (!edits.some(({ input, createdAt }) => input === memory && isSentSince(createdAt, since)))
          return false
        await store.loadProjectMemory(props.projectId)
        await store.loadProjectMemoryVersions(props.projectId)
        return true
      }}
      onSaved={() => showSnackBar({ txMessage: 'copilot.project_update_memory_success' })}
      failure="copilot.project_error_update_memory"
    />
  )
}
