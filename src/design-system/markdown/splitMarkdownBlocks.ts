import { hideCode } from './tables/splitHtmlTables'

const LIST_ITEM = /^(?:[-*+]|(\d{1,9})[.)])\s/
const HEADING = /^#{1,6}\s/
const FENCE = /^\s*(`{3,}|~{3,})([^`]*)$/
const RULE = /^---\s*$/
const TABLE_TAG = /<(\/?)table(?=[\s>]|$)/gi

const isUnindented = (line: string) => /^\S/.test(line)

function startsBlockWithoutBlankLine(line: string, previous: string, previousUnindented: string) {
  if (previous.trimStart().startsWith('|')) return false
  // As part of the item, a table would be shown as text.
  if (line.startsWith('|')) return LIST_ITEM.test(previousUnindented)
  // Markdown would turn the paragraph above "---" into a heading.
  if (HEADING.test(line) || HEADING.test(previous) || RULE.test(line)) return true
  const item = LIST_ITEM.exec(line)
  if (!item) return false
  // A line of a paragraph may begin with "1999. A year …". Only the number 1 starts a list there.
  return LIST_ITEM.test(previousUnindented) || item[1] === undefined || item[1] === '1'
}

/** In some lists every item has the number 1. Markdown counts them if they stay together. */
function repeatsNumber(line: string, previousUnindented: string) {
  const number = LIST_ITEM.exec(line)?.[1]
  return number !== undefined && number === LIST_ITEM.exec(previousUnindented)?.[1]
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
  /** The marks that opened the code around the current line. */
  let fence = ''
  let isInTable = false
  let isAfterBlank = false
  let previous = ''
  let previousUnindented = ''

  for (const line of text.split('\n')) {
    const isWhole = fence !== '' || isInTable
    if (!isWhole && !line.trim()) {
      lines.push(line)
      isAfterBlank = true
      continue
    }
    if (
      !isWhole &&
      hasContent &&
      isUnindented(line) &&
      !repeatsNumber(line, previousUnindented) &&
      (isAfterBlank || startsBlockWithoutBlankLine(line, previous, previousUnindented))
    ) {
      blocks.push(lines.join('\n'))
      lines = []
    }
    const [, marks, language] = (!isInTable && FENCE.exec(line)) || []
    if (!fence && marks) fence = marks
    else if (!fence) isInTable = isTableOpenAfter(line, isInTable)
    else if (marks?.startsWith(fence) && !language.trim()) fence = ''
    isAfterBlank = false
    previous = line
    if (isUnindented(line)) previousUnindented = line
    lines.push(line)
    hasContent = true
  }
  if (lines.length) blocks.push(lines.join('\n'))
  return blocks
}
