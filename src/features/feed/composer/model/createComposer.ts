import { runInAction } from 'mobx'
import { navigate } from '@/foundation/navigation/navigationService'
import { currentSession } from '@/foundation/state/session'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'
import { hideBottomSheet, showBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { keyboard } from '@/platform/keyboard'
import type { CommentText } from '../../mentions/CommentInput'
import { createMentionSearch } from '../../mentions/createMentionSearch'
import type { MentionedUsers } from '../../mentions/mentionText'
import type { FeedSupportContact } from '../../model/FeedItem'
import { publishPost } from '../services/publishPost'
import { createAttachmentPickers } from './attachmentPickers'
import {
  type CreateFeedState,
  type DestinationGroup,
  type DestinationKind,
  initCreateFeedState,
  type PostSchedule,
} from './CreateFeedState'
import { followLinks, linksIn } from './links'
import { keepUnsentPost, takeUnsentPost } from './unsentPosts'

const TYPING_PAUSE_MS = 300

/** The state and the actions of the composer. Each composer screen has its own. */
export function createComposer() {
  const state = initCreateFeedState()
  // Read now, because a sign-out clears them before it closes the composer.
  const { selfUserId: userId, profile } = currentRootStore().userStore
  const wallId = profile?.userWallId ?? ''
  const session = currentSession()
  const set = (fields: Partial<CreateFeedState>) => runInAction(() => void Object.assign(state, fields))
  const searchMentionUsers = createMentionSearch((mentionUserList) => set({ mentionUserList }))

  let pause: ReturnType<typeof setTimeout> | undefined
  const readLinks = () => {
    clearTimeout(pause)
    set(followLinks(state, linksIn(state.inputText.raw)))
  }

  const setDestination = (group: DestinationGroup) => {
    const { userWallId } = currentRootStore().userStore.profile ?? {}
    const isOwnWall = group.id === userWallId
    const { id, name = '', roleId, categoryId } = group
    const isOther = id !== (state.destination.data.id || userWallId)
    // Cancels a pending search: its results would be members of the previous destination.
    void searchMentionUsers(undefined, '')
    set({
      currentContact: undefined,
      destination: isOwnWall
        ? { type: 'Public', data: { id, name: '' } }
        : { type: 'Group', data: { id, name, role: roleId, typeId: categoryId } },
      groupMail: (!isOwnWall && group.groupMail) || undefined,
      // The author agreed to e-mail the members of the previous group, not those of this one.
      ...(isOther && { expiration: { ...state.expiration, notifyViaMembers: false } }),
    })
  }

  const onSelectPostDestination = (type: DestinationKind) => {
    hideBottomSheet()
    const { profile } = currentRootStore().userStore
    if (type === 'Group') {
      const selectedGroupId = state.destination.data.id
      runAfterInteractions(() => navigate('selectGroup', { enableSelectDestination: true, selectedGroupId }))
    } else if (profile) {
      setDestination({
        createdUserId: profile.userId,
        id: profile.userWallId ?? '',
        name: profile.displayName,
      })
    }
  }

  let isPosted = false
  return {
    state,
    ...createAttachmentPickers(state),
    setDestination,

    onContentSizeChange: (_width: number, contentHeight: number) => set({ contentHeight }),
    onInputSizeChange: (inputHeight: number) => set({ inputHeight }),
    setCurrentContact: (currentContact?: FeedSupportContact) => set({ currentContact }),
    setStorageMedia: (storageMedia: GalleryItem[]) => set({ storageMedia }),
    updateExpiration: (expiration: PostSchedule) => set({ expiration }),

    setInputText(inputText: CommentText) {
      set({ inputText, isPostValid: !['', '@', '#'].includes(inputText.formatted) })
      clearTimeout(pause)
      pause = setTimeout(readLinks, TYPING_PAUSE_MS)
    },
    setMentionUsers: (keyword?: string) => searchMentionUsers(keyword, state.destination.data.id),

    showDestinationSelections() {
      keyboard.dismiss()
      showBottomSheet('selectFeedDestination', {
        props: {
          currentDestination: state.destination,
          onSelectFeedDestinationType: onSelectPostDestination,
        },
      })
    },

    changeParseLinkPreview: (url: string) => set({ parseLinkIndex: state.parseLinks.indexOf(url) }),
    /** Closes the preview. If it showed an earlier link, the newest one is previewed instead. */
    onCloseParseLink() {
      const { parseLinks, parseLinkIndex = -1 } = state
      const newest = parseLinks.length - 1
      // Compares the URLs, because the text may contain the newest link twice.
      const showsNewest = parseLinks[parseLinkIndex] === parseLinks[newest]
      set({ parseLinkIndex: showsNewest ? undefined : newest })
    },

    /** Keeps the content for the next composer. */
    keepContent(mentioned: MentionedUsers = {}) {
      const { camera, storageDoc = [] } = currentRootStore().uploadAttachmentStore.attachmentsOf(state) ?? {}
      const files = [camera, ...storageDoc, ...state.storageMedia]
      if (!userId || !(state.inputText.formatted.trim() || files.some(Boolean))) return
      keepUnsentPost({
        userId,
        session,
        groupId: state.destination.data.id || wallId,
        state,
        mentioned,
        cameraImage: camera ?? undefined,
        fileAttachments: [...storageDoc],
      })
    },
    /** Restores a post that was not sent, if there is one. */
    resume(groupId?: string) {
      const unsent = takeUnsentPost(groupId)
      if (unsent) set(unsent.state)
      return unsent
    },
    onCreateFeed(hashtags: string[], mentioned: MentionedUsers = {}) {
      if (isPosted || !currentRootStore().userStore.profile) return
      isPosted = true
      // Includes a link typed just now, which the pending timeout has not read yet.
      readLinks()
      publishPost(state, hashtags, mentioned)
    },
  }
}

export type Composer = ReturnType<typeof createComposer>

/** The composer of the screen that contains the calling component. */
export const useController = () => useLocalStateContext<Composer>()
export const useLocalState = () => useController().state
