/** The first row of a table, until the row of dashes below it is complete. */
const TABLE_HEAD = /(?:^|\n)(?<!\|[ \t]*\n)[ \t]*\|[^\n]*(?:\n[-:| \t]*)?$/

/**
 * Text that is still streaming in, without what would look different for a moment: unfinished tables, links
 * and bold words show their marks, and so does the start of a block ("====MED"). The "-" of a list turns the
 * line above into a heading.
 */
export function withoutHalfMarks(text: string) {
  const isInCode = (text.match(/^[ \t]*```/gm) ?? []).length % 2 === 1
  if (isInCode) return text
  let shown = text.replace(TABLE_HEAD, '').replace(/!?\[([^\][\n]*)\]\([^()\n]*$/, '$1')
  const line = shown.slice(shown.lastIndexOf('\n') + 1)
  if (!line.includes('`') && line.split('**').length % 2 === 0) {
    shown = shown.endsWith('**') ? shown.slice(0, -2) : `${shown.trimEnd()}**`
  }
  return shown.replace(/\n[ \t]*(?:--?|={1,4}[A-Z_]*={0,3})[ \t]*$/, '')
}
