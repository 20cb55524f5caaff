import { emitDoneActionTask } from '@/foundation/events/emitDoneActionTask'
import { navigate } from '@/foundation/navigation/navigationService'
import { currentRootStore } from '@/foundation/state/useStores'
import { showActionSheet } from '@/overlays/hosts/calls'
import type { TaskRecord } from '../model/TaskRecord'
import { showHandled } from '../queries/cachedTasks'

/** Opens the form that created the draft, filled in with its values. */
export function resubmitDraft(data: TaskRecord) {
  const isHomeOffice = data.type.value === 'hr_wfh' || data.leaveTypeCode?.Value === 'WH'
  navigate(isHomeOffice ? 'workFromHome' : 'leaveRequest', { data })
}

/**
 * The ids of drafts whose cancellation is pending. Until the response arrives, the list still offers Cancel.
 */
const leaving = new Set<number>()

async function takeBack(id: number) {
  if (leaving.has(id)) return
  leaving.add(id)
  try {
    const { data } = await currentRootStore().workStore.cancelDraftRequestMutation.mutate({ request: { id } })
    if (data) {
      showHandled(id)
      void emitDoneActionTask()
    }
  } finally {
    leaving.delete(id)
  }
}

/** Cancels a draft after a confirmation. `WorkStore` then reloads the lists and reports a failure. */
export const cancelDraft = ({ id }: TaskRecord, onConfirm?: () => void) =>
  showActionSheet({
    txMessage: 'work.messageRequest.cancelConfirm',
    txLabelConfirm: 'general.yes',
    // "Cancel" would read as the answer that cancels the draft.
    txLabelCancel: 'general.no',
    onConfirm: () => {
      void takeBack(id)
      onConfirm?.()
    },
  })
