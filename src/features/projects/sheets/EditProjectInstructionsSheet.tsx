import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { showSnackBar } from '@/overlays/hosts/calls'
import { projectFields } from './forms/projectFields'
import { TextsSheet } from './forms/TextsSheet'

export type EditProjectInstructionsSheetProps = { projectId: string; initialValue: string }

const fields = [projectFields.allInstructions]

/** Edits or removes the instructions that apply to all conversations of a project. */
export function EditProjectInstructionsSheet(
  props: EditProjectInstructionsSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { aiChatbotStore: store } = useStores()
  return (
    <TextsSheet
      maxHeightAnimated={props.maxHeightAnimated}
      title="copilot.project_instructions_label"
      recordId={props.projectId}
      note="copilot.project_instructions_note"
      action="general.save"
      fields={fields}
      initial={{ instructions: props.initialValue }}
      save={({ instructions }) => store.updateProjectInstructions(props.projectId, instructions)}
      onSaved={() => showSnackBar({ txMessage: 'copilot.project_update_instructions_success' })}
      failure="copilot.project_error_update_instructions"
    />
  )
}
