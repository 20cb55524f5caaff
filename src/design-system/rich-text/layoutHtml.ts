import type { HtmlElement, HtmlNode } from './parseHtml'

/** The target of a press on a piece of text. */
export type TextPress =
  { kind: 'link'; href: string } | { kind: 'mention'; domain: string } | { kind: 'seeMore' }

export type Mark = 'bold' | 'italic' | 'underline' | 'strike' | 'code' | 'small' | 'mark'
export type Run = { text: string; marks: Mark[]; press?: TextPress; color?: string }

export type Heading = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6'
export type Align = 'left' | 'center' | 'right' | 'justify'

/** `space` is the margin above the block, in points. */
export type Block = { space: number } & (
  | { kind: 'text'; runs: Run[]; heading?: Heading; align?: Align }
  | { kind: 'list'; items: { marker: string; blocks: Block[] }[] }
  | { kind: 'quote'; blocks: Block[] }
  | { kind: 'image'; src: string; alt: string; width?: number; height?: number }
  | { kind: 'table'; element: HtmlElement }
  | { kind: 'frame'; src: string }
  | { kind: 'rule' }
)

type Options = {
  /**
   * Creates separate blocks for tables and embedded players. By default a table becomes lines of text, and
   * players are omitted.
   */
  hasFrames?: boolean
  ignoredTags?: string[]
}

const MARKS: Record<string, Mark> = {
  b: 'bold',
  strong: 'bold',
  i: 'italic',
  em: 'italic',
  u: 'underline',
  ins: 'underline',
  s: 'strike',
  del: 'strike',
  strike: 'strike',
  code: 'code',
  kbd: 'code',
  small: 'small',
  mark: 'mark',
}

const DROPPED = new Set(
  'script style title template noscript head svg math object embed applet audio canvas textarea select button'.split(
    ' ',
  ),
)

/** Margins above and below a block, in points. */
const MARGINS: Record<string, number> = {
  p: 14,
  ul: 14,
  ol: 14,
  dl: 14,
  pre: 14,
  blockquote: 14,
  figure: 14,
  figcaption: 6,
  hr: 14,
  h1: 20,
  h2: 20,
  h3: 18,
  h4: 16,
  h5: 16,
  h6: 16,
}
const PLAIN_BLOCKS = new Set(
  'div section article header footer main aside nav address caption dt dd tr li form fieldset details summary body html'.split(
    ' ',
  ),
)
const HEADING = /^h[1-6]$/
const BULLETS = ['•', '◦', '▪']
/** Line breaks and empty paragraphs in a row. Thousands would push away everything below the text. */
const MOST_BREAKS = 10

const COLOR = /(?:^|;)\s*color\s*:\s*(#[\da-f]{3,8}|[a-z]+|(?:rgb|hsl)a?\([\d\s.,%]+\))\s*(?:;|$)/i
const ALIGN = /(?:^|;)\s*text-align\s*:\s*(left|center|right|justify)\s*(?:;|$)/i

/** Texts copied from social networks have small pictures for emoji, each of which would take a line. */
const EMOJI = /^(?:[\ud83c-\ud83e][\udc00-\udfff]|[\u2300-\u2bff]|\u200d|\ufe0f)+$/

/** White or nearly so: made for a coloured background, which is not drawn. */
const WHITE =
  /^(?:white|#f{3,4}|#(?:f[\da-f]){3}(?:[\da-f]{2})?|rgba?\((?:\s*2[45]\d\b,?){3}.*|hsla?\([^,]+,[^,]+,\s*(?:9[5-9]|100)(?:\.\d+)?%.*)$/i

type Look = Omit<Run, 'text'>
const CAPTION: Look = { marks: ['small'], color: '#888888' }
type Surroundings = {
  heading?: Heading
  align?: Align
  isPre?: boolean
  /** The parent itself is a list item. */
  isItem?: boolean
  listDepth: number
}

const pressOf = ({ tag, attributes }: HtmlElement): TextPress | undefined => {
  if (tag === 'a') return attributes.href ? { kind: 'link', href: attributes.href } : undefined
  if (tag === 'mention') return { kind: 'mention', domain: attributes.domain ?? '' }
  return tag === 'seemore' ? { kind: 'seeMore' } : undefined
}

const lookOf = (element: HtmlElement, look: Look): Look => {
  const mark = MARKS[element.tag]
  const press = pressOf(element)
  const written = COLOR.exec(element.attributes.style ?? '')?.[1]
  const color = written && WHITE.test(written) ? undefined : written
  if (!mark && !press && !color) return look
  return {
    marks: mark && !look.marks.includes(mark) ? [...look.marks, mark] : look.marks,
    press: press ?? look.press,
    color: color ?? look.color,
  }
}

const lengthOf = (value?: string) =>
  Number(/^\s*(\d+(?:\.\d+)?)(?:px)?\s*$/.exec(value ?? '')?.[1]) || undefined

const ROMAN = ['', 'i', 'ii', 'iii', 'iv', 'v', 'vi', 'vii', 'viii', 'ix']
const toRoman = (number: number) => 'x'.repeat(number / 10) + ROMAN[number % 10]
const toLetter = (number: number) => String.fromCharCode(96 + number)

/** How a list numbers its items: other texts may refer to "a" or "ii". Long lists have plain numbers. */
function numberingOf({ attributes }: HtmlElement) {
  const style = /list-style(?:-type)?\s*:\s*([a-z-]+)/i.exec(attributes.style ?? '')?.[1].toLowerCase()
  const type = style ?? attributes.type ?? ''
  const write = /^(?:a|(?:lower|upper)-(?:alpha|latin))$/i.test(type)
    ? toLetter
    : /^(?:i|(?:lower|upper)-roman)$/i.test(type)
      ? toRoman
      : undefined
  const isUpper = /^(?:[AI]$|upper)/.test(type)
  return (number: number) => {
    if (!write || number < 1 || number > 26) return String(number)
    return isUpper ? write(number).toUpperCase() : write(number)
  }
}

/** Converts the HTML tree to blocks. Unknown elements become plain text. */
export function layoutHtml(
  nodes: HtmlNode[],
  { hasFrames = false, ignoredTags = [] }: Options = {},
): Block[] {
  /** Line breaks and empty paragraphs since the last visible content. */
  let breaks = 0

  function flow(parent: HtmlNode[], around: Surroundings, startLook: Look = { marks: [] }): Block[] {
    const blocks: Block[] = []
    let runs: Run[] = []
    let space = 0

    const put = (block: Block) => {
      block.space = blocks.length ? Math.max(space, block.space) : 0
      blocks.push(block)
      space = 0
    }
    const endLine = () => {
      const last = runs.at(-1)
      // As in HTML, spaces and one line break at the end of a block are not shown.
      if (last && !around.isPre) last.text = last.text.replace(/ +$/, '').replace(/\n$/, '')
      const shown = runs.filter(({ text }) => text)
      const isBlank = shown.every(({ text }) => !text.trim())
      if (shown.length && (!isBlank || ++breaks <= MOST_BREAKS)) {
        put({ kind: 'text', runs: shown, space: 0, ...pickLine(around) })
      }
      runs = []
    }
    const write = (text: string, look: Look) => {
      if (text.trim()) breaks = 0
      else if (text === '\n' && ++breaks > MOST_BREAKS) return
      const last = runs.at(-1)
      let written = text
      if (!around.isPre && text !== '\n') {
        written = text.replace(/[ \t\r\n\f]+/g, ' ')
        if (!last || /[ \n]$/.test(last.text)) written = written.replace(/^ /, '')
      } else if (!around.isPre && last) last.text = last.text.replace(/ $/, '')
      if (!written) return
      const isSame =
        last && last.marks === look.marks && last.press === look.press && last.color === look.color
      if (isSame) last.text += written
      else runs.push({ ...look, text: written })
    }
    const block = (made: Block) => {
      endLine()
      put(made)
      breaks = 0
    }
    const margin = (points: number) => {
      endLine()
      space = Math.max(space, points)
    }

    function walk(node: HtmlNode, look: Look) {
      if (typeof node === 'string') return write(node, look)
      const { tag, attributes, children } = node
      if (DROPPED.has(tag) || ignoredTags.includes(tag)) return
      if (tag === 'br') return write('\n', look)
      if (tag === 'input' && attributes.type === 'checkbox') {
        return write('checked' in attributes ? '☑ ' : '☐ ', look)
      }
      if (tag === 'img') {
        const { src = '', alt = '' } = attributes
        if (EMOJI.test(alt)) return write(alt, look)
        const size = { width: lengthOf(attributes.width), height: lengthOf(attributes.height) }
        if (/^(?:https?:|data:image\/)/i.test(src)) block({ kind: 'image', src, alt, ...size, space: 8 })
        return
      }
      if (tag === 'iframe') {
        const { src = '' } = attributes
        if (hasFrames && /^https?:\/\//i.test(src)) block({ kind: 'frame', src, space: 14 })
        return
      }
      if (tag === 'oembed') {
        // A video for which the app has no player is shown as a link.
        const { url: href = '' } = attributes
        if (hasFrames && /^https?:\/\//i.test(href)) write(href, { ...look, press: { kind: 'link', href } })
        return
      }
      if (tag === 'table' && hasFrames) return block({ kind: 'table', element: node, space: 14 })

      const isNestedList = around.listDepth > 0 && (tag === 'ul' || tag === 'ol')
      const points = isNestedList ? 4 : MARGINS[tag]
      const inner = lookOf(node, tag === 'figcaption' ? CAPTION : look)
      if (tag === 'td' || tag === 'th') {
        for (const child of children) walk(child, inner)
        return write(' ', look)
      }
      if (points === undefined && !PLAIN_BLOCKS.has(tag)) {
        for (const child of children) walk(child, inner)
        return
      }

      margin(tag === 'p' && around.isItem ? 0 : (points ?? 0))
      if (tag === 'hr') put({ kind: 'rule', space: 0 })
      else if (tag === 'ul' || tag === 'ol') {
        const items = listItems(node, around.listDepth, inner)
        if (items.length) put({ kind: 'list', items, space: 0 })
      } else {
        const inside: Surroundings = {
          ...around,
          isItem: false,
          heading: HEADING.test(tag) ? (tag as Heading) : around.heading,
          align:
            tag === 'figcaption'
              ? 'center'
              : ((ALIGN.exec(attributes.style ?? '')?.[1].toLowerCase() as Align) ?? around.align),
          isPre: around.isPre || tag === 'pre',
        }
        const made = flow(children, inside, inner)
        if (tag === 'blockquote') {
          if (made.length) put({ kind: 'quote', blocks: made, space: 0 })
        } else for (const each of made) put(each)
      }
      space = Math.max(space, points ?? 0)
    }

    for (const node of parent) walk(node, startLook)
    endLine()
    return blocks
  }

  function listItems(list: HtmlElement, depth: number, look: Look) {
    let number = Number.parseInt(list.attributes.start ?? '1', 10) || 1
    const numbering = numberingOf(list)
    return list.children.flatMap((item) => {
      if (typeof item === 'string' && !item.trim()) return []
      const isItem = typeof item !== 'string' && item.tag === 'li'
      const blocks = flow(isItem ? item.children : [item], { isItem, listDepth: depth + 1 }, look)
      if (isItem) number = Number.parseInt(item.attributes.value ?? '', 10) || number
      const marker = !isItem
        ? ''
        : list.tag === 'ol'
          ? `${numbering(number++)}.`
          : BULLETS[Math.min(depth, 2)]
      return blocks.length || isItem ? [{ marker, blocks }] : []
    })
  }

  return flow(nodes, { listDepth: 0 })
}

const pickLine = ({ heading, align }: Surroundings) => ({
  ...(heading && { heading }),
  ...(align && { align }),
})
