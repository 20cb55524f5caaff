import { types } from 'mobx-state-tree'
import { createMutation } from 'mst-query'
import { WorkServices } from '../services/WorkServices'

/** Takes back a request that was saved and not yet filed. Its result tells whether the back end did so. */
export const CancelDraftRequestMutation = createMutation('CancelDraftRequestMutation', {
  data: types.boolean,
  request: types.frozen<{ id: number }>(),
  // One after another: a second call would cut off the answer to the first.
  scope: { id: 'draft' },
  endpoint: ({ request }) => WorkServices.deleteRequestDraft(request),
})
