import { observable } from 'mobx'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'
import type { CommentText } from '../../mentions/CommentInput'
import type { MentionCandidate } from '../../mentions/mentionText'
import type { FeedSupportContact, GroupRoleId } from '../../model/FeedItem'

/** "Public" is the author's own wall. */
export type DestinationKind = 'Public' | 'Group'

export type PostDestination = {
  type: DestinationKind
  data: {
    /** Empty until the author has chosen: the post then goes to the own wall. */
    id: string
    name: string
    role?: GroupRoleId
    typeId?: number
  }
}

/** A group or wall as its openers and the group picker name it. */
export type DestinationGroup = {
  id: string
  name?: string
  createdUserId?: string
  categoryId?: number
  roleId?: GroupRoleId
  groupMail?: string | null
}

/** When a post appears and expires, in local time without a zone. A date that is switched off is absent. */
export type PostSchedule = {
  notifyViaMembers: boolean
  startEnabled?: boolean
  endEnabled?: boolean
  startDate?: string
  endDate?: string
}

export type CreateFeedState = {
  isPostValid: boolean
  /** Of the text, and of all that scrolls: where the people to mention find room. */
  inputHeight: number
  contentHeight: number
  mentionUserList: MentionCandidate[]
  currentContact?: FeedSupportContact
  destination: PostDestination
  groupMail?: string
  inputText: CommentText
  expiration: PostSchedule
  /** The addresses in the text, in its order. */
  parseLinks: string[]
  /** Which of them is previewed; nothing once the preview was closed. */
  parseLinkIndex?: number
  storageMedia: GalleryItem[]
}

const LINE = 20

/** What somebody has entered. It outlives the screen while the post is on its way. */
export const initCreateFeedState = (): CreateFeedState =>
  observable<CreateFeedState>(
    {
      isPostValid: false,
      inputHeight: LINE,
      contentHeight: 0.6 * deviceHeight,
      mentionUserList: [],
      currentContact: undefined,
      destination: { type: 'Public', data: { id: '', name: '' } },
      groupMail: undefined,
      inputText: { formatted: '', raw: '' },
      expiration: { notifyViaMembers: false },
      parseLinks: [],
      parseLinkIndex: 0,
      storageMedia: [],
    },
    undefined,
    { deep: false },
  )
