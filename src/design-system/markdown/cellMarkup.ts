import type { MarkdownNode } from './parseMarkdown'

function markupOf({ type, text, children }: MarkdownNode): string {
  if (type === 'code_inline') {
    const escaped = text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;')
    // `makeRichCell` reads `**` as bold. `<wbr>`, which it ignores, separates two asterisks of the code.
    return escaped.replace(/\*(?=\*)/g, '*<wbr>')
  }
  const inner = text + cellMarkup(children)
  if (type === 'strong') return `<strong>${inner}</strong>`
  return type === 'em' ? `<em>${inner}</em>` : inner
}

/**
 * Converts Markdown nodes to the markup that `makeRichCell` reads. HTML tags in plain text stay tags; in code
 * they are escaped.
 */
export const cellMarkup = (nodes: MarkdownNode[]): string => nodes.map(markupOf).join('')
