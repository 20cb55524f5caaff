import { type BlockPiece, type BlockType, blockTypes, kindOf } from './blocks/blockKinds'

// An answer's text is Markdown with blocks in it, each one JSON between two marker lines:
// ====MEDIA====
// {"type": "media", …}
// ====END_MEDIA====

/** A part of an answer's text: plain Markdown, a complete block, or a block that is still arriving. */
export type AnswerPiece =
  { kind: 'text'; content: string } | BlockPiece | { kind: 'pending_block'; blockType: BlockType }

/** The name in the block's marker lines, such as `MEDIA`. */
export const typeOf = ({ kind }: BlockPiece) => kind.toUpperCase() as BlockType

function parseBlock(payload: string): AnswerPiece | undefined {
  try {
    const block = JSON.parse(payload)
    const type = blockTypes.find((each) => each.toLowerCase() === block?.type)
    return type && ({ kind: block.type, ...kindOf(type).read(block) } as BlockPiece)
  } catch {
    return undefined
  }
}

const completeBlocks = (types: BlockType[]) =>
  new RegExp(`====(${types.join('|')})====\\n([\\s\\S]*?)\\n====END_\\1====`, 'g')

const OPENING = new RegExp(`====(${blockTypes.join('|')})====`)

/** Splits a text into its pieces, in their original order. */
export function parseMessageSegments(text: string): AnswerPiece[] {
  // A shortcut: most texts contain no block, and a streamed text is parsed again with every update.
  if (!text.includes('====')) return text.trim() ? [{ kind: 'text', content: text }] : []

  const pieces: AnswerPiece[] = []
  const addText = (content: string) => {
    if (content.trim()) pieces.push({ kind: 'text', content })
  }
  let end = 0
  for (const match of text.matchAll(completeBlocks(blockTypes))) {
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

const staysInText = (piece: AnswerPiece) =>
  piece.kind === 'text' ||
  Boolean(kindOf(piece.kind === 'pending_block' ? piece.blockType : typeOf(piece)).staysInText)

const rank = (piece: AnswerPiece) =>
  piece.kind === 'text' || piece.kind === 'pending_block'
    ? blockTypes.length
    : blockTypes.indexOf(typeOf(piece))

/**
 * Texts and media come first, also media that are still arriving. Then the other blocks in the order of
 * `blockKinds`, an incomplete one last.
 */
export const reorderSegments = (pieces: AnswerPiece[]): AnswerPiece[] => [
  ...pieces.filter(staysInText),
  ...pieces.filter((piece) => !staysInText(piece)).sort((one, other) => rank(one) - rank(other)),
]

/** The text for the clipboard: the answer without the blocks that only make sense in the chat. */
export const getCopyableMessage = (text: string) =>
  text
    .replace(completeBlocks(blockTypes.filter((type) => !kindOf(type).isCopied)), '')
    .replace(/\n{3,}/g, '\n\n')
    .trim()
