import { navigate } from '@/foundation/navigation/navigationService'
import { currentRootStore } from '@/foundation/state/useStores'
import { showActionSheet } from '@/overlays/hosts/calls'
import type { TaskRecord } from '../model/TaskRecord'
import { showHandled } from '../queries/cachedTasks'

/** Opens the form that the draft comes from, filled in. */
export function resubmitDraft(data: TaskRecord) {
  const isHomeOffice = data.type.value === 'hr_wfh' || data.leaveTypeCode?.Value === 'WH'
  navigate(isHomeOffice ? 'workFromHome' : 'leaveRequest', { data })
}

/** Drafts that are being taken back. Until the answer is there, the list still offers it. */
const leaving = new Set<number>()

async function takeBack(id: number) {
  if (leaving.has(id)) return
  leaving.add(id)
  try {
    const { data } = await currentRootStore().workStore.cancelDraftRequestMutation.mutate({ request: { id } })
    if (data) showHandled(id)
  } finally {
    leaving.delete(id)
  }
}

/** Asks first. Lists and messages follow by themselves once the back end has answered. */
export const cancelDraft = ({ id }: TaskRecord, onConfirm?: () => void) =>
  showActionSheet({
    txMessage: 'work.messageRequest.cancelConfirm',
    txLabelConfirm: 'general.yes',
    onConfirm: () => {
      void takeBack(id)
      onConfirm?.()
    },
  })
