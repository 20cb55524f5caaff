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

/** The state of an open document screen, apart from the document itself. */
export type DocumentDetailState = {
  /** The language in which the document is shown. */
  lang: string
  documentId: string
  /** Whether the server has accepted a rating during this visit. */
  reacted: boolean
  isRating: boolean
  reaction: WikiReaction | ''
}

export const createDocumentDetailState = (documentId: string): DocumentDetailState =>
  observable({ lang: i18n.language, documentId, reacted: false, isRating: false, reaction: '' })

export function useInitDocumentDetailState() {
  const { id = '' } = (useRoute().params ?? {}) as { id?: string }
  return useMemo(() => createDocumentDetailState(id), [id])
}

export type DocumentRating = { note: string; reactType: WikiReaction }

const PAUSE_MS = 300

const thank = () =>
  showActionSheet({
    txMessage: 'wiki.document.thanksForYourFeedback',
    txLabelConfirm: 'general.ok',
    hideCancelBtn: true,
  })

/** Sends a rating. Does nothing while another rating is being sent. */
export async function rateDocument(state: DocumentDetailState, { note, reactType }: DocumentRating) {
  if (state.isRating) return
  const set = (fields: Partial<DocumentDetailState>) => runInAction(() => void Object.assign(state, fields))
  // Do not show the result if the user has opened another screen in the meantime.
  const isStillHere = screenStaysInFront()
  set({ isRating: true })
  try {
    const hasArrived = await WikiServices.rateWikiDocument({ actionType: reactType, note }, state.documentId)
    if (hasArrived) {
      set({ reaction: reactType, reacted: true })
      updateDocumentRating(state.documentId, reactType)
    }
    if (isStillHere()) {
      hideBottomSheet()
      requestAnimationFrame(() => (hasArrived ? thank() : showActionStatus({ status: 'fail' })))
    }
  } finally {
    await sleep(PAUSE_MS)
    set({ isRating: false })
  }
}

/** State and actions for the components of the document screen. */
export function useDocumentDetailController() {
  const state = useLocalStateContext<DocumentDetailState>()
  return useMemo(
    () => ({
      state,
      changeLang: (lang: string) =>
        runInAction(() => {
          state.lang = lang
        }),
      onRateDocument: (rating: DocumentRating) => rateDocument(state, rating),
    }),
    [state],
  )
}
