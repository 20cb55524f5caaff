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
    /** Empty if the author has not chosen a destination. The post then goes to the author's own wall. */
    id: string
    name: string
    role?: GroupRoleId
    typeId?: number
  }
}

/** A group or wall, as passed by the group picker or by the screen that opens the composer. */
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
  /** The heights of the text field and of the scrolled content, for the position of the mention list. */
  inputHeight: number
  contentHeight: number
  mentionUserList: MentionCandidate[]
  currentContact?: FeedSupportContact
  destination: PostDestination
  groupMail?: string
  inputText: CommentText
  expiration: PostSchedule
  /** The links in the text, in order of appearance. */
  parseLinks: string[]
  /** The index of the previewed link, or undefined after the preview was closed. */
  parseLinkIndex?: number
  storageMedia: GalleryItem[]
}

const LINE = 20

/** The content of the composer. It outlives the screen, so that an unsent post can be restored. */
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
