import type { ComponentType } from 'react'
import { type AttachmentItem, AttachmentsBlock, AttachmentsOutline } from './AttachmentsBlock'
import { ColleagueOutline, MediaOutline, SuggestionsOutline } from './blockOutlines'
import { ClosingBlock } from './ClosingBlock'
import { ColleagueCard, type ColleagueData } from './ColleagueCard'
import { MediaGallery, type MediaItem } from './MediaGallery'
import { type ReferenceItem, ReferencesBlock, ReferencesOutline } from './ReferencesBlock'
import { SuggestionsBlock } from './SuggestionsBlock'
import { SupportContactBlock, type SupportContactItem, SupportContactOutline } from './SupportContactBlock'

/** The props that every block receives besides its own content. */
export type BlockActions = {
  /** Only the last answer of a chat shows suggested questions. */
  showSuggestions: boolean
  onPressSuggestion: (text: string) => void
  onPressImage: (source: string) => void
}

type BlockKind<Content extends object> = {
  /** Reads the content from the block's JSON, in which any field may be missing or have the wrong type. */
  read: (block: any) => Content
  Block: ComponentType<Content & BlockActions>
  /** The placeholder until the block has arrived completely. */
  Outline?: ComponentType
  /** The block keeps its place between the texts. All other blocks come after the texts. */
  staysInText?: boolean
  /** Copying an answer includes the source text of this block. */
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
 * All kinds of blocks, by the name in their marker lines. The `type` in a block's JSON is the same name in
 * lower case. The blocks that come after the texts are shown in this order.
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
