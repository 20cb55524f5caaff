// An answer's text is Markdown with blocks in it, each one JSON between two marker lines:
// ====MEDIA====
// {"type": "media", …}
// ====END_MEDIA====

const BLOCK_NAMES = 'MEDIA|SUGGESTIONS|REFERENCES|ATTACHMENTS|SUPPORT_CONTACT|ASK_COLLEAGUES_TOOL|CLOSING'

export type BlockType =
  | 'MEDIA'
  | 'SUGGESTIONS'
  | 'REFERENCES'
  | 'ATTACHMENTS'
  | 'SUPPORT_CONTACT'
  | 'ASK_COLLEAGUES_TOOL'
  | 'CLOSING'

export type MediaItem = { url: string }
export type ReferenceItem = { title: string; url: string }
export type AttachmentItem = { name: string; url: string; size?: string }
export type SupportContactItem = { name?: string; phone?: string; email?: string }
export type ColleagueData = {
  name?: string
  avatar?: string
  title?: string
  office?: string
  department?: string
  phone?: string
  email?: string
  lineManager?: string
  note?: string
}

type ListPiece<Kind extends string, Item> = { kind: Kind; intro: string; items: Item[] }

/** One piece of an answer's text after its blocks were cut out. */
export type AnswerPiece =
  | { kind: 'text'; content: string }
  | ListPiece<'media', MediaItem>
  | ListPiece<'suggestions', string>
  | ListPiece<'references', ReferenceItem>
  | ListPiece<'attachments', AttachmentItem>
  | ListPiece<'support_contact', SupportContactItem>
  | { kind: 'ask_colleagues_tool'; intro: string; data: ColleagueData }
  | { kind: 'closing'; text: string }
  | { kind: 'pending_block'; blockType: BlockType }

type PieceKind = AnswerPiece['kind']

const LIST_KINDS: string[] = ['media', 'suggestions', 'references', 'attachments', 'support_contact']

function parseBlock(payload: string): AnswerPiece | undefined {
  let block: any
  try {
    block = JSON.parse(payload)
  } catch {
    return undefined
  }
  const kind = block?.type
  if (LIST_KINDS.includes(kind)) {
    const isReadable = (item: unknown) =>
      kind === 'suggestions' ? typeof item === 'string' : typeof item === 'object' && item !== null
    const items = Array.isArray(block.items) ? block.items.filter(isReadable) : []
    return { kind, intro: block.intro ?? '', items }
  }
  if (kind === 'ask_colleagues_tool') return { kind, intro: block.intro ?? '', data: block.data ?? {} }
  if (kind === 'closing') return { kind, text: block.text ?? '' }
  return undefined
}

const completeBlocks = (names: string) =>
  new RegExp(`====(${names})====\\n([\\s\\S]*?)\\n====END_\\1====`, 'g')

const OPENING = new RegExp(`====(${BLOCK_NAMES})====`)

/** The pieces of a text in the order in which they stand. */
export function parseMessageSegments(text: string): AnswerPiece[] {
  // Most texts hold no block at all, and a growing one is read again with every few words.
  if (!text.includes('====')) return text.trim() ? [{ kind: 'text', content: text }] : []

  const pieces: AnswerPiece[] = []
  const addText = (content: string) => {
    if (content.trim()) pieces.push({ kind: 'text', content })
  }
  let end = 0
  for (const match of text.matchAll(completeBlocks(BLOCK_NAMES))) {
    addText(text.slice(end, match.index))
    const piece = parseBlock(match[2])
    if (piece) pieces.push(piece)
    end = match.index + match[0].length
  }
  const tail = text.slice(end)
  const opening = OPENING.exec(tail)
  if (!opening) {
    addText(tail)
  } else {
    addText(tail.slice(0, opening.index))
    pieces.push({ kind: 'pending_block', blockType: opening[1] as BlockType })
  }
  return pieces
}

const BACK_RANKS: Partial<Record<PieceKind, number>> = {
  support_contact: 0,
  references: 1,
  attachments: 2,
  closing: 3,
  ask_colleagues_tool: 4,
  suggestions: 5,
}

const isFront = (piece: AnswerPiece) =>
  piece.kind === 'text' ||
  piece.kind === 'media' ||
  (piece.kind === 'pending_block' && piece.blockType === 'MEDIA')

/** Text and pictures first, then the other blocks in an order of their own, and one still arriving at the end. */
export function reorderSegments(pieces: AnswerPiece[]): AnswerPiece[] {
  const rank = ({ kind }: AnswerPiece) => BACK_RANKS[kind] ?? 99
  return [
    ...pieces.filter(isFront),
    ...pieces.filter((piece) => !isFront(piece)).sort((one, other) => rank(one) - rank(other)),
  ]
}

/** What goes to the clipboard: the answer as written, less the blocks that only make sense in the chat. */
export const getCopyableMessage = (text: string) =>
  text
    .replace(completeBlocks('SUGGESTIONS|REFERENCES|SUPPORT_CONTACT|CLOSING'), '')
    .replace(/\n{3,}/g, '\n\n')
    .trim()
