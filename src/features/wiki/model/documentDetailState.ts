import { useRoute } from '@react-navigation/native'
import { observable, runInAction } from 'mobx'
import { useMemo } from 'react'
import { sleep } from '@/foundation/helpers/sleep'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { i18n } from '@/i18n/i18n'
import { hideBottomSheet, showActionSheet, showActionStatus } from '@/overlays/hosts/calls'
import { updateDocumentRating } from '../queries/wikiQueryKeys'
import { WikiServices } from '../services/WikiServices'
import type { WikiReaction } from './DocumentDetail'

type DocumentRating = { note: string; reactType: WikiReaction }

const PAUSE_MS = 300

const thank = () =>
  showActionSheet({
    txMessage: 'wiki.document.thanksForYourFeedback',
    txLabelConfirm: 'general.ok',
    hideCancelBtn: true,
  })

/** The state of an open document screen, apart from the document itself, with its actions. */
function createDocumentDetailState(documentId: string) {
  const state = observable({
    /** The language in which the document is shown. */
    lang: i18n.language,
    documentId,
    /** Whether the server has accepted a rating during this visit. */
    reacted: false,
    isRating: false,
    reaction: '' as WikiReaction | '',
  })
  const set = (fields: Partial<typeof state>) => runInAction(() => void Object.assign(state, fields))

  return {
    state,
    changeLang: (lang: string) => set({ lang }),
    /** Sends a rating. Does nothing while another rating is being sent. */
    async onRateDocument({ note, reactType }: DocumentRating) {
      if (state.isRating) return
      // Do not show the result if the user has opened another screen in the meantime.
      const isStillHere = screenStaysInFront()
      set({ isRating: true })
      try {
        const hasArrived = await WikiServices.rateWikiDocument({ actionType: reactType, note }, documentId)
        if (hasArrived) {
          set({ reaction: reactType, reacted: true })
          updateDocumentRating(documentId, reactType)
        }
        if (isStillHere()) {
          hideBottomSheet()
          requestAnimationFrame(() => (hasArrived ? thank() : showActionStatus({ status: 'fail' })))
        }
      } finally {
        await sleep(PAUSE_MS)
        set({ isRating: false })
      }
    },
  }
}

export function useInitDocumentDetailState() {
  const { id = '' } = (useRoute().params ?? {}) as { id?: string }
  return useMemo(() => createDocumentDetailState(id), [id])
}

export const useDocumentDetailController = () =>
  useLocalStateContext<ReturnType<typeof createDocumentDetailState>>()
