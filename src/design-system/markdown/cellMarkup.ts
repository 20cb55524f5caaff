import type { MarkdownNode } from './parseMarkdown'

function markupOf({ type, text, children }: MarkdownNode): string {
  if (type === 'code_inline') {
    const escaped = text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;')
    // Two asterisks would make what follows bold; a tag that cells do not know keeps them apart.
    return escaped.replace(/\*(?=\*)/g, '*<wbr>')
  }
  const inner = text + cellMarkup(children)
  if (type === 'strong') return `<strong>${inner}</strong>`
  return type === 'em' ? `<em>${inner}</em>` : inner
}

/** The markup that a table cell reads. Its text may hold tags of its own, all but code, which shows as written. */
export const cellMarkup = (nodes: MarkdownNode[]): string => nodes.map(markupOf).join('')
