import { hideCode } from './tables/splitHtmlTables'

const LIST_ITEM = /^(?:[-*+]|(\d{1,9})[.)])\s/
const HEADING = /^#{1,6}\s/
const FENCE = /^\s*(?:```|~~~)/
const TABLE_TAG = /<(\/?)table(?=[\s>]|$)/gi

const isUnindented = (line: string) => /^\S/.test(line)

function startsBlockWithoutBlankLine(line: string, previous: string, previousUnindented: string) {
  if (line.startsWith('|') || previous.trimStart().startsWith('|')) return false
  if (HEADING.test(line) || HEADING.test(previous)) return true
  const item = LIST_ITEM.exec(line)
  if (!item) return false
  // A line of a paragraph may begin with "1999. A year …". Only the number 1 starts a list there.
  return LIST_ITEM.test(previousUnindented) || item[1] === undefined || item[1] === '1'
}

/** Whether an HTML table is still open after this line. */
function isTableOpenAfter(line: string, wasOpen: boolean) {
  if (!line.includes('<')) return wasOpen
  let isOpen = wasOpen
  for (const [, slash] of hideCode(line).matchAll(TABLE_TAG)) isOpen = !slash
  return isOpen
}

/**
 * Splits Markdown into blocks that are rendered and memoised separately: while text streams in, only the last
 * block changes. Fenced code and HTML tables are never split.
 */
export function splitMarkdownBlocks(text: string): string[] {
  const blocks: string[] = []
  let lines: string[] = []
  let hasContent = false
  let isInFence = false
  let isInTable = false
  let isAfterBlank = false
  let previous = ''
  let previousUnindented = ''

  for (const line of text.split('\n')) {
    const isWhole = isInFence || isInTable
    if (!isWhole && !line.trim()) {
      lines.push(line)
      isAfterBlank = true
      continue
    }
    if (
      !isWhole &&
      hasContent &&
      isUnindented(line) &&
      (isAfterBlank || startsBlockWithoutBlankLine(line, previous, previousUnindented))
    ) {
      blocks.push(lines.join('\n'))
      lines = []
    }
    if (!isInTable && FENCE.test(line)) isInFence = !isInFence
    else if (!isInFence) isInTable = isTableOpenAfter(line, isInTable)
    isAfterBlank = false
    previous = line
    if (isUnindented(line)) previousUnindented = line
    lines.push(line)
    hasContent = true
  }
  if (lines.length) blocks.push(lines.join('\n'))
  return blocks
}
