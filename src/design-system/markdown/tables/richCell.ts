import { HTML_TAG } from '@/foundation/helpers/htmlTags'

/** A piece of a cell's text in one style. Style properties that were not set are absent. */
export type TextRun = {
  text: string
  bold?: boolean
  italic?: boolean
  color?: string
  backgroundColor?: string
}
export type RichCell = { runs: TextRun[]; plainText: string; rowSpan: number; colSpan: number }
export type TableRow = { isHeader: boolean; cells: RichCell[] }

type RunStyle = Omit<TextRun, 'text'>

/** The outer parentheses make `split` return the marks too. "<3 days: team lead; >3 days: director" has none. */
const MARKS = new RegExp(`(${HTML_TAG.source}|\\*\\*)`, 'i')
const TAG = /^<(\/?)([a-z\d]*)([^>]*)/i
const STYLE = /style\s*=\s*["'“”‘’]([^"'“”‘’]*)["'“”‘’]/i
const COLOR = /^(?:#[0-9a-f]{3,8}|rgba?\([\d\s.,%]*\)|[a-z]+)$/i

const TAG_STYLES: Record<string, RunStyle> = {
  strong: { bold: true },
  b: { bold: true },
  em: { italic: true },
  i: { italic: true },
  span: {},
}

const ENTITIES: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&nbsp;': ' ',
}
const decode = (text: string) => text.replace(/&(?:amp|lt|gt|quot|#39|nbsp);/g, (entity) => ENTITIES[entity])

function declaredStyle(attributes: string): RunStyle {
  const style: RunStyle = {}
  for (const declaration of (STYLE.exec(attributes)?.[1] ?? '').split(';')) {
    const [property, ...rest] = declaration.split(':')
    const value = rest.join(':').trim()
    switch (property.trim().toLowerCase()) {
      case 'background':
      case 'background-color':
        if (COLOR.test(value)) style.backgroundColor = value
        break
      case 'color':
        if (COLOR.test(value)) style.color = value
        break
      case 'font-weight':
        style.bold = value === 'bold' || Number(value) >= 600
    }
  }
  return style
}

const MARKED = /[<&]|\*\*/
const joinSpaces = (text: string) => text.replace(/[ \t\r\n]+/g, (gap) => (gap.includes('\n') ? '\n' : ' '))

const isSameStyle = (one: RunStyle, other: RunStyle) =>
  one.bold === other.bold &&
  one.italic === other.italic &&
  one.color === other.color &&
  one.backgroundColor === other.backgroundColor

/** Parses the inline markup of a table cell: HTML tags and Markdown's `**`. */
export function makeRichCell(html: string, rowSpan = 1, colSpan = 1): RichCell {
  // Fast path: most cells have no markup, and a table may have thousands of cells.
  if (!MARKED.test(html)) {
    const text = joinSpaces(html).trim()
    return { runs: text ? [{ text }] : [], plainText: text, rowSpan, colSpan }
  }
  const runs: TextRun[] = []
  const open: { name: string; style: RunStyle }[] = []
  const close = (name: string) => {
    const index = open.findLastIndex((entry) => entry.name === name)
    if (index >= 0) open.splice(index, 1)
    return index >= 0
  }
  const add = (text: string) => {
    if (!text) return
    const style: RunStyle = Object.assign({}, ...open.map((entry) => entry.style))
    const last = runs.at(-1)
    if (last && isSameStyle(last, style)) last.text += text
    else runs.push({ text, ...style })
  }

  for (const [index, token] of html.split(MARKS).entries()) {
    if (token === '**') {
      if (!close('**')) open.push({ name: '**', style: { bold: true } })
      continue
    }
    const tag = index % 2 ? TAG.exec(token) : undefined
    if (!tag) {
      add(decode(token))
      continue
    }
    const name = tag[2].toLowerCase()
    if (name === 'br') add('\n')
    else if (tag[1]) close(name)
    else if (TAG_STYLES[name]) {
      open.push({ name, style: { ...TAG_STYLES[name], ...declaredStyle(tag[3]) } })
    }
  }

  for (const run of runs) run.text = joinSpaces(run.text)
  if (runs.length) {
    runs[0].text = runs[0].text.trimStart()
    const last = runs[runs.length - 1]
    last.text = last.text.trimEnd()
  }
  const filled = runs.filter(({ text }) => text)
  return { runs: filled, plainText: filled.map(({ text }) => text).join(''), rowSpan, colSpan }
}
