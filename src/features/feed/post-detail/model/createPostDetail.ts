import { observable, runInAction } from 'mobx'
import { createRef, type RefObject } from 'react'
import isEqual from 'react-fast-compare'
import type { ListRef } from '@/design-system/lists/FlatList'
import { UserServices } from '@/features/profiles'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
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

export type PostDetailState = {
  /** The reply or edit under way. */
  initialComment?: CommentDraft
  /** What is written, with a {{user id}} token for each person. */
  message: string
  mentionUsers: MentionCandidate[]
  isFooterShown: boolean
  /** The picked picture, or what the edited comment brought along. */
  storageMedias: PickedMedia[]
  /** In place of a picture. Each opened post has its own: the app's tray would show it under all of them. */
  gif?: PickedMedia
  isLoadingComment: boolean
  hasMoreComment: boolean
}

const SCROLL_AFTER_MS = 200

const NOTHING_WRITTEN = { initialComment: undefined, message: '', storageMedias: [], gif: undefined }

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

/** A new row has its height only after it was measured, and the field below the list shrinks once it is empty. */
function stayAtEnd(list: RefObject<ListRef | null>, length?: number, still = 0) {
  requestAnimationFrame(() => {
    const now = list.current?.getState().contentLength
    if (now === undefined) return
    void list.current?.scrollToEnd({ animated: false })
    const frames = now === length ? still + 1 : 0
    if (frames < STILL_FRAMES) stayAtEnd(list, now, frames)
  })
}

/** What an opened post remembers, and what its parts ask of one another. One for each opening. */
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
  const searchMentionUsers = createMentionSearch((people) =>
    set({ mentionUsers: people.some(isNamed) ? people.filter((person) => !isNamed(person)) : people }),
  )

  // By comment: the list draws its rows anew with other comments, and these come back.
  const reactions = observable.map<string, { on: ReactionSummary; next: ReactionSummary }>(
    {},
    { deep: false },
  )
  const unfolded = observable.set<string>()
  /** The counts with the reader's own choice, until the comment brings others than those it was made on. */
  const reactionsOf = ({ id, totalReaction = INITIAL_COMMENT_REACTION }: FeedComment) => {
    const chosen = reactions.get(id)
    return chosen && isEqual(chosen.on, totalReaction) ? chosen.next : totalReaction
  }

  const list = createRef<ListRef>()

  return {
    state,
    input: createRef<CommentInputHandle>(),
    list,

    /** Once the list has drawn what has just come in. */
    scrollToEnd: () =>
      void setTimeout(
        () => requestAnimationFrame(() => list.current?.scrollToEnd({ animated: true })),
        SCROLL_AFTER_MS,
      ),
    /** For what somebody has just sent: they look for it at once. */
    jumpToEnd: () => stayAtEnd(list),

    setFooterShown: (isFooterShown: boolean) => set({ isFooterShown }),
    setLoading: (isLoadingComment: boolean, hasMoreComment: boolean) =>
      set({ isLoadingComment, hasMoreComment }),
    setText: ({ raw }: CommentText) => set({ message: raw }),
    getMentionUsers: searchMentionUsers,

    setInitialComment(initialComment: CommentDraft) {
      const { attachment } = initialComment
      // Its text takes the place of the one in which somebody was looked for.
      searchMentionUsers(undefined, '')
      // The preview of a link is worked out anew from the text.
      const isPicked = attachment && attachment.type !== 'link'
      set({
        initialComment,
        // Whoever asks to write need not look for the field first.
        isFooterShown: true,
        storageMedias: isPicked
          ? [{ ...attachment, isInitial: true }]
          : // What an earlier edit brought along belongs to that comment.
            state.storageMedias.filter(({ isInitial }) => !isInitial),
        ...(isPicked && { gif: undefined }),
      })
    },
    resetInitialComment: () => set(NOTHING_WRITTEN),

    updateMedias: (storageMedias: PickedMedia[]) => set({ storageMedias }),
    removeStorageAttachment: () => set({ storageMedias: [], gif: undefined }),
    onSelectCommentAction(action: Exclude<CommentAttachAction, 'tag'>) {
      if (action === 'add-gif') {
        const onSelected = (picked: PickedGif) => set({ gif: toGif(picked), storageMedias: [] })
        return void showBottomSheet('giphy', { props: { onSelected } })
      }
      keyboard.dismiss()
      set({ gif: undefined })
      navigate('galleryMedia', { type: 'Photos', limit: 1 })
    },

    /** Hands over what is written and forgets it, so that a second tap has nothing to send. */
    takeContent(mentioned: MentionedUsers): CommentContent | undefined {
      if (!canSend(state)) return undefined
      const { initialComment, message, storageMedias, gif } = state
      const content: CommentContent = {
        id: initialComment?.id ?? String(Date.now()),
        message,
        mention: Object.fromEntries(Object.entries(mentioned).filter(([, person]) => isNamed(person))),
        parentCommentId: initialComment?.parentCommentId ?? '',
        type: initialComment?.type ?? 'Normal',
        storage: storageMedias,
        gif,
      }
      set(NOTHING_WRITTEN)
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

/** The opened post that holds the caller. */
export const useController = () => useLocalStateContext<PostDetail>()
