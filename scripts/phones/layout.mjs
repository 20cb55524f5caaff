import * as fontkit from 'fontkit'
import Yoga, {
  Align,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout'

const PIXELS_PER_POINT = 3
const config = Yoga.Config.create()
config.setErrata(Errata.All) // as React Native does
config.setPointScaleFactor(PIXELS_PER_POINT)

const KEYWORDS = {
  AlignContent: Align,
  AlignItems: Align,
  AlignSelf: Align,
  FlexDirection,
  FlexWrap: Wrap,
  JustifyContent: Justify,
  Overflow,
}
const SIZES = ['Flex', 'FlexGrow', 'FlexShrink', 'FlexBasis', 'AspectRatio'].concat(
  ['Width', 'Height'].flatMap((name) => [name, `Min${name}`, `Max${name}`]),
)
const SIDES = ['', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical']

const withSmallInitial = (name) => name[0].toLowerCase() + name.slice(1)
/** Finds `Align.FlexStart` for `flex-start`. */
const keywordOf = (type, value) =>
  type[Object.keys(type).find((name) => name.toLowerCase() === value.replaceAll('-', ''))]

function setStyle(box, style, isInRow) {
  for (const [name, type] of Object.entries(KEYWORDS)) {
    const value = style[withSmallInitial(name)]
    if (value) box[`set${name}`](keywordOf(type, value))
  }
  if (style.position) box.setPositionType(keywordOf(PositionType, style.position))

  const setSize = (name, value, ...place) => {
    // Some views have other properties of these names, such as the `start` of a gradient.
    const isSize = typeof value === 'number' || /^[\d.-]+%$/.test(value)
    // Elsewhere, `auto` is the default, even beside `flex: 1`.
    if (isSize || (value === 'auto' && name === 'Margin')) box[`set${name}`](...place, value)
  }
  for (const name of SIZES) setSize(name, style[withSmallInitial(name)])
  for (const side of SIDES) {
    const edge = Edge[side || 'All']
    setSize('Margin', style[`margin${side}`], edge)
    setSize('Padding', style[`padding${side}`], edge)
    setSize('Border', style[`border${side}Width`], edge)
    setSize('Position', style[side.toLowerCase() || 'inset'], edge)
  }
  setSize('Gap', style.gap, Gutter.All)
  setSize('Gap', style.rowGap, Gutter.Row)
  setSize('Gap', style.columnGap, Gutter.Column)
  // React Native has a newer Yoga, in which a column has room for the minimum height of flexible boxes.
  if (style.flex > 0 && !isInRow) setSize('FlexBasis', style.minHeight)
}

const fonts = new Map()
function fontOf({ fontFamily }) {
  const name = fontFamily?.startsWith('SanFrancisco') ? fontFamily : 'SanFranciscoDisplay-Regular'
  if (!fonts.has(name)) fonts.set(name, fontkit.openSync(`src/assets/fonts/${name}.ttf`))
  return fonts.get(name)
}

const letterWidths = new Map()
function widthOf(text, style) {
  const font = fontOf(style)
  let width = 0
  for (const letter of text) {
    const key = `${font.postscriptName} ${letter}`
    if (!letterWidths.has(key)) {
      const code = letter.codePointAt(0)
      const estimate = code > 0x2e7f ? 1 : 0.5 // for scripts that the typeface does not have
      const isKnown = font.hasGlyphForCodePoint(code)
      letterWidths.set(key, isKnown ? font.glyphForCodePoint(code).advanceWidth / font.unitsPerEm : estimate)
    }
    width += letterWidths.get(key)
  }
  return width * (style.fontSize ?? 14)
}

/** The pieces of a paragraph that have a style of their own. */
const piecesOf = ({ view, props, children }, style) =>
  view === 'RCTRawText'
    ? [{ text: props.text, style }]
    : children.flatMap((child) => piecesOf(child, { ...style, ...props }))

/** Breaks a paragraph into lines. */
export function linesOf(paragraph, room) {
  const lines = []
  let line
  const startLine = () => {
    line = { words: [], width: 0, end: 0 }
    lines.push(line)
  }
  function add(text, style) {
    const width = widthOf(text.trimEnd(), style)
    const isLonger = (length) => length > room + 0.01
    if (line.end > 0 && isLonger(line.end + width)) startLine()
    const letters = [...text]
    if (isLonger(width) && letters.length > 1) {
      for (const letter of letters) add(letter, style)
      return
    }
    line.words.push({ text, style })
    line.width = line.end + width
    line.end += widthOf(text, style)
  }

  startLine()
  const pieces = piecesOf(paragraph)
  for (const { text, style } of pieces.length > 0 ? pieces : [{ text: '', style: paragraph.props }]) {
    for (const [index, part] of text.split('\n').entries()) {
      if (index > 0) startLine()
      for (const word of part.match(/[\u2e80-\uffef]|[^\s\u2e80-\uffef]+\s*|\s+/g) ?? ['']) add(word, style)
    }
  }
  const most = paragraph.props.numberOfLines || lines.length
  if (lines.length > most) lines[most - 1].words.at(-1).text = '…'
  return lines.slice(0, most)
}

export const heightOf = ({ words }) =>
  Math.max(...words.map(({ style: { fontSize = 14, lineHeight = fontSize * 1.2 } }) => lineHeight))

const measure = (paragraph) => (width, mode) => {
  const room = mode === MeasureMode.Undefined ? Infinity : width
  // A paragraph that wraps is as wide as its room, even if all its lines are shorter.
  const widest = Math.max(...linesOf(paragraph, Infinity).map((line) => line.width))
  return {
    width: Math.min(Math.ceil(widest * PIXELS_PER_POINT) / PIXELS_PER_POINT, room),
    height: linesOf(paragraph, room).reduce((sum, line) => sum + heightOf(line), 0),
  }
}

/** The text of a text field, as a paragraph. */
export const fieldText = ({ props }) => ({
  props: { ...props, numberOfLines: props.multiline ? 0 : 1, isCentred: !props.multiline },
  children: [
    props.text
      ? { view: 'RCTRawText', props }
      : {
          view: 'RCTVirtualText',
          props: { color: props.placeholderTextColor },
          children: [{ view: 'RCTRawText', props: { text: props.placeholder ?? '' } }],
        },
  ],
})

const isShown = ({ props }) => props.display !== 'none' && props.activityState !== 0

/** Lays out the views as a phone does. Returns the frame of each visible view in its parent, by its tag. */
export function layOut(roots, { width, height }) {
  const boxes = []
  const boxOf = (node, isInRow) => {
    const { tag, view, props, children } = node
    const box = Yoga.Node.create(config)
    boxes.push([tag, box])
    setStyle(box, props, isInRow)
    if (view === 'RCTModalHostView') {
      box.setWidth(width)
      box.setHeight(height)
    }
    if (view === 'RCTText') box.setMeasureFunc(measure(node))
    else if (view.includes('TextInput')) box.setMeasureFunc(measure(fieldText(node)))
    else if (!view.startsWith('RNSVG')) insertAll(box, children, props.flexDirection?.startsWith('row'))
    return box
  }
  const insertAll = (box, nodes, isRow) => {
    for (const [index, node] of nodes.filter(isShown).entries()) box.insertChild(boxOf(node, isRow), index)
  }

  const screen = Yoga.Node.create(config)
  insertAll(screen, roots)
  screen.calculateLayout(width, height)
  const frames = new Map(
    boxes.map(([tag, box]) => {
      const { left: x, top: y, width, height } = box.getComputedLayout()
      return [tag, { x, y, width, height }]
    }),
  )
  screen.freeRecursive()
  return frames
}
