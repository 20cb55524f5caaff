import type { RefObject } from 'react'
import { goBack, navigate, push } from '@/foundation/navigation/navigationService'
import { showBottomSheet, showMedia } from '@/overlays/hosts/calls'
import { focusedInput } from '@/overlays/hosts/focusedInput'
import type { EventOverviewItem } from '../model/attachments'
import type { FeedItem } from '../model/FeedItem'
import { openPostActions, type PinPost } from './postActions'
import { openAuthor, openGroup } from './postHeader'

type Language = FeedItem['defaultLang']

/** The original language of a post, and the language it is shown in. */
export type ShownLanguage = { default: Language; current: Language }

export type CardState = {
  data: FeedItem
  shown: ShownLanguage
  setShown: (shown: ShownLanguage) => void
  isOwner: boolean
  pinPost: PinPost
}

/**
 * Creates the press handlers of a post. They read the current state when called, so they stay the same
 * between renders.
 */
export function createFeedHandlers(card: RefObject<CardState>) {
  const openPost = (seeComment: boolean) => {
    const { data, shown } = card.current
    navigate('postDetail', {
      id: data.id,
      defaultLang: shown.default,
      currentLang: shown.current,
      seeComment,
    })
  }
  const readPost = () => {
    if (card.current.data.isPublic) openPost(false)
  }

  return {
    onGoback: goBack,
    onSeePostDetail: readPost,
    onPressTotalComment: readPost,
    onPressComment: () => openPost(true),
    onPressReactedUsers: () => void push('userReactionList', { feedId: card.current.data.id }),
    onPressUserMentioned: (domain: string) => void push('userDetail', { domain }),
    onPressAuthor: () => openAuthor(card.current.data),
    onPressGroup: () => openGroup(card.current.data),
    onPressImage: showMedia,

    onPressHashTag(word: string) {
      const { id, name } = card.current.data.group
      push('globalSearch', { ca: id, searchWord: word, textSearchIn: name, type: 'GROUPS' })
    },

    onPressEventDetail(event?: EventOverviewItem) {
      if (event) navigate('eventDetail', { groupId: event.groupId, id: event.id })
    },

    onChangeLanguage() {
      const { data, shown, setShown } = card.current
      const input = focusedInput()
      input?.blur()
      showBottomSheet('languages', {
        props: {
          currentDefaultLanguage: shown.default,
          currentLanguage: shown.current,
          defaultLanguageList: data.defaultLanguages,
          ortherLanguageList: data.otherLanguages,
          // If the post was written in the chosen language, its attachments come from that version. All other
          // languages are translations.
          onChangeLang: (lang: Language) =>
            setShown({ default: data.defaultLanguages.includes(lang) ? lang : shown.default, current: lang }),
        },
        options: { onClose: () => input?.focus() },
      })
    },

    onPressOtherAction() {
      const { data, isOwner, pinPost } = card.current
      openPostActions(data, isOwner, pinPost)
    },
  }
}
