import { HtmlHelper } from '@/foundation/helpers/HtmlHelper'
import type { HtmlElement, HtmlNode } from './parseHtml'

const TAGS = new Set(
  (
    'table thead tbody tfoot tr td th caption colgroup col p div span br hr ul ol li a b strong i em u s del ins ' +
    'sub sup small mark code pre blockquote h1 h2 h3 h4 h5 h6 figure figcaption img'
  ).split(' '),
)
const DROPPED = /^(?:script|style|title|template|noscript|textarea|object|embed|svg|math)$/
const VOID = /^(?:br|hr|col|img)$/

const ADDRESS = /^(?:https?:|mailto:)/i
const PICTURE = /^(?:https?:|data:image\/)/i
const NUMBER = /^\d{1,4}%?$/
/**
 * Allows colours, sizes and alignments, but nothing that loads a resource, runs code or moves content out of
 * the table.
 */
const STYLE = /^(?!.*(?:url|expression|import|position|behavior))[\w\s:;#%.,()-]*$/is

const ATTRIBUTES: Record<string, RegExp> = {
  colspan: NUMBER,
  rowspan: NUMBER,
  width: NUMBER,
  height: NUMBER,
  class: /^[\w\s-]*$/,
  bgcolor: /^#?\w+$/,
  style: /./,
  href: ADDRESS,
  src: PICTURE,
  alt: /^/,
}

/** A font whose name has quotes must not take the colours and alignments beside it away. */
const safeRules = (style: string) =>
  style
    .split(';')
    .filter((rule) => STYLE.test(rule))
    .join(';')

const escapeHtml = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;' })[sign] ?? '&quot;')

/** Serialises a table with only the allowed tags and attributes, for the frame that shows it. */
export function tableHtml(node: HtmlNode): string {
  if (typeof node === 'string') return escapeHtml(node)
  const { tag, attributes, children } = node
  if (DROPPED.test(tag)) return ''
  if (tag === 'iframe' || tag === 'oembed') {
    // The frame of a table shows no players. The long address must not widen its column or join the next one.
    const address = escapeHtml(attributes.url ?? HtmlHelper.videoPageOf(attributes.src ?? ''))
    return ADDRESS.test(address)
      ? `<a href="${address}" data-style="display:block;overflow-wrap:anywhere">${address}</a>`
      : ''
  }
  const inner = children.map(tableHtml).join('')
  if (!TAGS.has(tag)) return inner
  const written = Object.entries(attributes)
    .map(([name, value]) => [name, name === 'style' ? safeRules(value) : value])
    .filter(([name, value]) => Object.hasOwn(ATTRIBUTES, name) && ATTRIBUTES[name].test(value.trim()))
    .map(([name, value]) => ` ${name === 'style' ? 'data-style' : name}="${escapeHtml(value.trim())}"`)
    .join('')
  return `<${tag}${written}>${VOID.test(tag) ? '' : `${inner}</${tag}>`}`
}

export const countRows = ({ tag, children }: HtmlElement): number =>
  children.reduce(
    (sum, child) => sum + (typeof child === 'string' ? 0 : countRows(child)),
    tag === 'tr' ? 1 : 0,
  )
