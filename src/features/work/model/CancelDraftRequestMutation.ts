import { types } from 'mobx-state-tree'
import { createMutation } from 'mst-query'
import { isMissing } from '@/foundation/http/isMissing'
import { currentSession } from '@/foundation/state/session'
import { WorkServices } from '../services/WorkServices'

/**
 * After a failed request, checks whether the draft is cancelled all the same: the response may have been
 * lost, or the user has cancelled the draft elsewhere.
 */
const isTakenBack = ({ id }: { id: number }) =>
  WorkServices.getRequestDetail({ id: String(id) }).then(({ status }) => status.value === 'cancel', isMissing)

/** Cancels a request that is still a draft. Returns whether it is cancelled. */
export const CancelDraftRequestMutation = createMutation('CancelDraftRequestMutation', {
  data: types.boolean,
  request: types.frozen<{ id: number }>(),
  // Run one call at a time: a second call would discard the response to the first.
  scope: { id: 'draft' },
  endpoint: async ({ request }) => {
    const session = currentSession()
    const isDone = (await WorkServices.deleteRequestDraft(request)) || (await isTakenBack(request))
    // After a sign-out, do not report a failure to the next user.
    return isDone || session !== currentSession()
  },
})
