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

/** What one open document page knows besides its document. */
export type DocumentDetailState = {
  /** In which the document is shown. */
  lang: string
  documentId: string
  /** A rating was accepted on this page. */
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
    actions: [{ txLabel: 'general.ok' }],
    hideCancelBtn: true,
  })

/** One at a time: what is sent while another is on its way is dropped. */
export async function rateDocument(state: DocumentDetailState, { note, reactType }: DocumentRating) {
  if (state.isRating) return
  const set = (fields: Partial<DocumentDetailState>) => runInAction(() => void Object.assign(state, fields))
  // Whoever has gone on to another page is not disturbed there.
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

/** For all parts of an open document page. */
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
