import { types } from 'mobx-state-tree'
import { createMutation } from 'mst-query'
import { isMissing } from '@/foundation/http/isMissing'
import { currentSession } from '@/foundation/state/session'
import { WorkServices } from '../services/WorkServices'

/** The answer alone may have been lost, or it was taken back elsewhere. */
const isTakenBack = ({ id }: { id: number }) =>
  WorkServices.getRequestDetail({ id: String(id) }).then(({ status }) => status.value === 'cancel', isMissing)

/** Takes back a request that was saved and not yet filed. Its result tells whether the back end did so. */
export const CancelDraftRequestMutation = createMutation('CancelDraftRequestMutation', {
  data: types.boolean,
  request: types.frozen<{ id: number }>(),
  // One after another: a second call would cut off the answer to the first.
  scope: { id: 'draft' },
  endpoint: async ({ request }) => {
    const session = currentSession()
    const isDone = (await WorkServices.deleteRequestDraft(request)) || (await isTakenBack(request))
    // The next person hears of no failure.
    return isDone || session !== currentSession()
  },
})
