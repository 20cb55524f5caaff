import { computed, observable, runInAction, when } from 'mobx'
import { createRef, type RefObject } from 'react'
import isEqual from 'react-fast-compare'
import type { ListRef } from '@/design-system/lists/FlatList'
import { UserServices } from '@/features/profiles'
import { push } from '@/foundation/navigation/navigationService'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { device } from '@/platform/device'
import type { PickedGif } from '@/platform/gif-picker/types'
import { keyboard } from '@/platform/keyboard'
import type { CommentInputHandle, CommentText } from '../../mentions/CommentInput'
import { createMentionSearch } from '../../mentions/createMentionSearch'
import type { MentionCandidate, MentionedUsers } from '../../mentions/mentionText'
import type { CommentContent, FeedComment, PickedMedia } from '../../model/FeedComment'
import { INITIAL_COMMENT_REACTION, type ReactionSummary, updateFeedReaction } from '../../model/reactions'
import { FeedServices } from '../../services/FeedServices'
import { canSend } from './canSend'
import type { CommentDraft } from './commentText'

export const COMMENT_ATTACH_ACTIONS = ['add-image', 'add-gif', 'tag'] as const
export type CommentAttachAction = (typeof COMMENT_ATTACH_ACTIONS)[number]

/** Its text has a {{user id}} token for each mention. */
type UnsentComment = Pick<CommentContent, 'message' | 'mention' | 'storage' | 'gif'>

export type PostDetailState = {
  /** The current reply or edit. */
  initialComment?: CommentDraft
  /** The unsent comment that the reply or edit has replaced. Afterwards it is the field's initial text. */
  replaced?: UnsentComment
  /** The current text, with a {{user id}} token for each mention. */
  message: string
  mentionUsers: MentionCandidate[]
  isFooterShown: boolean
  /** The chosen picture, or the attachment of the edited comment. */
  storageMedias: PickedMedia[]
  /**
   * A GIF instead of a picture. It is kept per screen: the app-wide list of attachments would show it under
   * every open post.
   */
  gif?: PickedMedia
  isLoadingComment: boolean
  hasMoreComment: boolean
}

const SCROLL_AFTER_MS = 200
/** Until then, the field must be empty for the second tap on Send and for a late correction by an iPhone. */
export const RESTORE_AFTER_MS = 800

const NOTHING_WRITTEN = {
  initialComment: undefined,
  replaced: undefined,
  message: '',
  storageMedias: [],
  gif: undefined,
}

const toGif = ({ media: { id, url, aspectRatio } }: PickedGif) => ({
  id,
  filename: id,
  size: 100,
  aspectRatio,
  path: url,
  origin: 'gif',
  type: 'gif',
})

const STILL_FRAMES = 6

/**
 * Scrolls to the end in each frame until the height of the list no longer changes: new rows must be measured
 * first, and the field below the list shrinks when it is cleared.
 */
function stayAtEnd(list: RefObject<ListRef | null>, length?: number, still = 0) {
  requestAnimationFrame(() => {
    const now = list.current?.getState().contentLength
    if (now === undefined) return
    void list.current?.scrollToEnd({ animated: false })
    const frames = now === length ? still + 1 : 0
    if (frames < STILL_FRAMES) stayAtEnd(list, now, frames)
  })
}

/** Creates the state of one post detail screen, with the actions that its components share. */
export function createPostDetail() {
  const state = observable<PostDetailState>(
    {
      ...NOTHING_WRITTEN,
      mentionUsers: [],
      isFooterShown: false,
      isLoadingComment: false,
      hasMoreComment: false,
    },
    {},
    { deep: false },
  )
  const set = (fields: Partial<PostDetailState>) => runInAction(() => void Object.assign(state, fields))

  const isNamed = ({ userId }: MentionCandidate) => state.message.includes(`{{${userId}}}`)
  const onlyNamed = (mentioned: MentionedUsers): MentionedUsers =>
    Object.fromEntries(Object.entries(mentioned).filter(([, person]) => isNamed(person)))
  const searchMentionUsers = createMentionSearch((people) =>
    set({ mentionUsers: people.some(isNamed) ? people.filter((person) => !isNamed(person)) : people }),
  )

  // By comment id and not in the rows, which the list recycles for other comments.
  const reactions = observable.map<string, { on: ReactionSummary; next: ReactionSummary }>(
    {},
    { deep: false },
  )
  const unfolded = observable.set<string>()
  /** Returns the counts including the user's own reaction, which applies until the comment has new counts. */
  const reactionsOf = ({ id, totalReaction = INITIAL_COMMENT_REACTION }: FeedComment) => {
    const chosen = reactions.get(id)
    return chosen && isEqual(chosen.on, totalReaction) ? chosen.next : totalReaction
  }

  const list = createRef<ListRef>()
  const input = createRef<CommentInputHandle>()

  const isWritten = () => state.message !== '' || state.storageMedias.length > 0 || !!state.gif
  // `computed`, because otherwise the delay of a reaction to it would start at an earlier letter.
  const freeField = computed(() => !state.initialComment && !isWritten())
  /** Whether nothing in the field would be lost if a comment was put into it. */
  const isFree = () => freeField.get()
  /** Puts an unsent comment into the field, or waits until the user has sent or deleted what is there. */
  function restore(comment: UnsentComment) {
    if (!isFree()) return void when(isFree, () => void setTimeout(restore, RESTORE_AFTER_MS, comment))
    set({ replaced: comment, storageMedias: comment.storage ?? [], gif: comment.gif ?? undefined })
  }

  return {
    state,
    input,
    list,
    isFree,

    /** Waits until the list has rendered its new rows. */
    scrollToEnd: () =>
      void setTimeout(
        () => requestAnimationFrame(() => list.current?.scrollToEnd({ animated: true })),
        SCROLL_AFTER_MS,
      ),
    /** Shows a comment that the user has just sent, without an animation. */
    jumpToEnd: () => stayAtEnd(list),

    setFooterShown: (isFooterShown: boolean) => set({ isFooterShown }),
    setLoading: (isLoadingComment: boolean, hasMoreComment: boolean) =>
      set({ isLoadingComment, hasMoreComment }),
    setText: ({ raw }: CommentText) => set({ message: raw }),
    getMentionUsers: searchMentionUsers,

    setInitialComment(initialComment: CommentDraft) {
      const { attachment } = initialComment
      const mention = onlyNamed(input.current?.getAllMentionedUser() ?? {})
      const written = isWritten()
        ? { message: state.message, mention, storage: state.storageMedias, gif: state.gif }
        : undefined
      // Clears the suggested mentions, because the text that they belong to is replaced.
      searchMentionUsers(undefined, '')
      // The preview of a link is created again from the text.
      const isPicked = attachment && attachment.type !== 'link'
      set({
        initialComment,
        replaced: state.initialComment ? state.replaced : written,
        // Shows the field even if the user has not reached the end of the comments.
        isFooterShown: true,
        storageMedias: isPicked
          ? [{ ...attachment, isInitial: true }]
          : // Removes the attachment of a comment edited before.
            state.storageMedias.filter(({ isInitial }) => !isInitial),
        ...(isPicked && { gif: undefined }),
      })
    },
    /** Ends the reply or edit, and restores the comment that it replaced. */
    cancelInitialComment() {
      const { replaced } = state
      set(NOTHING_WRITTEN)
      const delay = device.platform === 'ios' ? RESTORE_AFTER_MS : 0
      if (replaced) setTimeout(() => restore(replaced), delay)
    },
    resetInitialComment: () => set(NOTHING_WRITTEN),
    restore,

    updateMedias: (storageMedias: PickedMedia[], gif?: PickedMedia) => set({ storageMedias, gif }),
    removeStorageAttachment: () => set({ storageMedias: [], gif: undefined }),
    onSelectCommentAction(action: Exclude<CommentAttachAction, 'tag'>) {
      if (action === 'add-gif') {
        const onSelected = (picked: PickedGif) => set({ gif: toGif(picked), storageMedias: [] })
        return void showBottomSheet('giphy', { props: { onSelected } })
      }
      keyboard.dismiss()
      set({ gif: undefined })
      push('galleryMedia', { type: 'Photos', limit: 1 })
    },

    /** Returns the written comment and clears it, so that a second tap has nothing to send. */
    takeContent(mentioned: MentionedUsers): CommentContent | undefined {
      if (!canSend(state)) return undefined
      const { initialComment, replaced, message, storageMedias, gif } = state
      const content: CommentContent = {
        id: initialComment?.id ?? String(Date.now()),
        message,
        mention: onlyNamed(mentioned),
        parentCommentId: initialComment?.parentCommentId ?? '',
        type: initialComment?.type ?? 'Normal',
        storage: storageMedias,
        gif,
      }
      set(NOTHING_WRITTEN)
      if (initialComment && replaced) {
        // An attachment may have been sent with the reply.
        const storage = replaced.storage?.filter((media) => !storageMedias.includes(media))
        const left = { ...replaced, storage, gif: replaced.gif === gif ? undefined : replaced.gif }
        setTimeout(() => restore(left), RESTORE_AFTER_MS)
      }
      return content
    },

    async onConnect(targetUserId: string, displayName: string) {
      if (await UserServices.connectUserSocial({ status: true, targetUserId })) {
        showSnackBar({ txMessage: 'profile.userWall.messageConnected', tOptions: { displayName } })
      }
    },

    reactionsOf,
    react(comment: FeedComment, action: string) {
      const next = updateFeedReaction(reactionsOf(comment), action)
      runInAction(() => reactions.set(comment.id, { on: comment.totalReaction, next }))
      FeedServices.reactComment(comment.feedId, comment.id, action)
    },

    isUnfolded: (commentId: string) => unfolded.has(commentId),
    unfold: (commentId: string) => runInAction(() => void unfolded.add(commentId)),
    toggleText: (commentId: string) =>
      runInAction(() => void (unfolded.delete(commentId) || unfolded.add(commentId))),
  }
}

export type PostDetail = ReturnType<typeof createPostDetail>

/** Returns the state of the post detail screen around the component. */
export const useController = () => useLocalStateContext<PostDetail>()
