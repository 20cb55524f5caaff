import type { Lang } from '../../../seed/languages'

export const REACTIONS = [
  'like',
  'love',
  'insightful',
  'celebrate',
  'haha',
  'wow',
  'curious',
  'cheer',
] as const
export type Reaction = (typeof REACTIONS)[number]

export interface Block {
  message: string
  htmlMessage?: string
  listHashtag: string[]
  attachment: Record<string, unknown>[]
}

export interface Comment {
  commentId: string
  fromUserId: string
  message: string
  createdTime: number
  edited: boolean
  attachment?: Record<string, unknown>
  mentions: string[]
  reactions: Map<string, Reaction>
  /** Oldest first. */
  replies: Comment[]
}

export interface Post {
  feedId: string
  fromUserId: string
  privacyGroupId: string
  createdTime: number
  multiLanguageData: Partial<Record<Lang, Block>>
  priorityLanguage: Lang
  mentions: string[]
  supportContacts: { type: 'user' | 'service'; supportContactId: string }[]
  isPin: boolean
  startDate?: string
  expirationDate?: string
  views: number
  reactions: Map<string, Reaction>
  comments: Comment[]
}
