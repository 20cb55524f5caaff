import type { ComponentType } from 'react'
import { type AttachmentItem, AttachmentsBlock, AttachmentsOutline } from './AttachmentsBlock'
import { ColleagueOutline, MediaOutline, SuggestionsOutline } from './blockOutlines'
import { ClosingBlock } from './ClosingBlock'
import { ColleagueCard, type ColleagueData } from './ColleagueCard'
import { MediaGallery, type MediaItem } from './MediaGallery'
import { type ReferenceItem, ReferencesBlock, ReferencesOutline } from './ReferencesBlock'
import { SuggestionsBlock } from './SuggestionsBlock'
import { SupportContactBlock, type SupportContactItem, SupportContactOutline } from './SupportContactBlock'

/** What a block may need besides its own content. */
export type BlockActions = {
  /** Only the last answer of a chat offers further questions. */
  showSuggestions: boolean
  onPressSuggestion: (text: string) => void
  onPressImage: (source: string) => void
}

type BlockKind<Content extends object> = {
  /** The content out of its JSON, in which any field may be missing or wrong. */
  read: (block: any) => Content
  Block: ComponentType<Content & BlockActions>
  /** Stands there until the rest of the block has arrived. */
  Outline?: ComponentType
  /** It keeps its place between the texts; the others follow all of them. */
  staysInText?: boolean
  /** It goes to the clipboard with the answer, as it was written. */
  isCopied?: boolean
}
const kind = <Content extends object>(row: BlockKind<Content>) => row

const listOf =
  <Item>(isReadable: (item: unknown) => boolean) =>
  (block: any): { intro: string; items: Item[] } => ({
    intro: block.intro ?? '',
    items: Array.isArray(block.items) ? block.items.filter(isReadable) : [],
  })
const isRecord = (item: unknown) => typeof item === 'object' && item !== null

/**
 * Every kind of block that an answer may hold, under the name of its markers; its JSON has the same name in small
 * letters as `type`. Those behind the texts stand in this order.
 */
export const blockKinds = {
  MEDIA: kind({
    read: listOf<MediaItem>(isRecord),
    Block: MediaGallery,
    Outline: MediaOutline,
    staysInText: true,
    isCopied: true,
  }),
  SUPPORT_CONTACT: kind({
    read: listOf<SupportContactItem>(isRecord),
    Block: SupportContactBlock,
    Outline: SupportContactOutline,
  }),
  REFERENCES: kind({
    read: listOf<ReferenceItem>(isRecord),
    Block: ReferencesBlock,
    Outline: ReferencesOutline,
  }),
  ATTACHMENTS: kind({
    read: listOf<AttachmentItem>(isRecord),
    Block: AttachmentsBlock,
    Outline: AttachmentsOutline,
    isCopied: true,
  }),
  CLOSING: kind({
    read: (block): { text: string } => ({ text: block.text ?? '' }),
    Block: ClosingBlock,
  }),
  ASK_COLLEAGUES_TOOL: kind({
    read: (block): { intro: string; data: ColleagueData } => ({
      intro: block.intro ?? '',
      data: block.data ?? {},
    }),
    Block: ColleagueCard,
    Outline: ColleagueOutline,
    isCopied: true,
  }),
  SUGGESTIONS: kind({
    read: listOf<string>((item) => typeof item === 'string'),
    Block: SuggestionsBlock,
    Outline: SuggestionsOutline,
  }),
}

type BlockKinds = typeof blockKinds
export type BlockType = keyof BlockKinds

/** A complete block: its kind with its content. */
export type BlockPiece = {
  [Type in BlockType]: { kind: Lowercase<Type> } & ReturnType<BlockKinds[Type]['read']>
}[BlockType]

export const blockTypes = Object.keys(blockKinds) as BlockType[]

export const kindOf = (type: BlockType): BlockKind<object> => blockKinds[type] as BlockKind<object>
