import { fieldText, heightOf, linesOf } from './layout.mjs'

const FACES = ['Light', 'Regular', 'Medium', 'Semibold', 'Bold'].map((face) => `SanFranciscoDisplay-${face}`)
const fontOf = (face) =>
  `@font-face { font-family: ${face}; src: url(file://${process.cwd()}/src/assets/fonts/${face}.ttf) }`
const STYLES = `
  ${FACES.map(fontOf).join('\n')}
  body { margin: 0 }
  div { position: absolute; z-index: 0 }
  .frame { inset: 0; box-sizing: border-box; border: 0 solid }
  .line { white-space: pre }
  img, svg { display: block; width: 100%; height: 100% }`

const TEXT_STYLES = /^(color|fontSize|fontFamily|letterSpacing|textDecorationLine|backgroundColor)$/

const escaped = (text) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;')

/** The styles with these names, which browsers read as phones do. */
const css = (style, names) =>
  Object.entries(style)
    .filter(([key, value]) => names.test(key) && (typeof value === 'string' || typeof value === 'number'))
    .map(([key, value]) => {
      const name = key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
      const hasUnit = typeof value === 'string' || key === 'opacity' || key === 'zIndex'
      return `${name}: ${escaped(`${value}`)}${hasUnit ? '' : 'px'}`
    })
    .join('; ')

const transformOf = (moves) =>
  [moves ?? []]
    .flat()
    .flatMap(Object.entries)
    .map(
      ([name, value]) =>
        `${name}(${value}${/^translate/.test(name) && typeof value === 'number' ? 'px' : ''})`,
    )
    .join(' ')

const paddingOf = (props, side, axis) =>
  props[`padding${side}`] ?? props[`padding${axis}`] ?? props.padding ?? 0

function drawText(paragraph, { width, height }) {
  const { props } = paragraph
  const left = paddingOf(props, 'Left', 'Horizontal')
  const right = paddingOf(props, 'Right', 'Horizontal')
  const lines = linesOf(paragraph, width - left - right)
  // Fields of one line centre their text.
  let top = props.isCentred ? (height - heightOf(lines[0])) / 2 : paddingOf(props, 'Top', 'Vertical')
  const draw = (line) => {
    const words = line.words.map(
      ({ text, style }) => `<span style="${css(style, TEXT_STYLES)}">${escaped(text)}</span>`,
    )
    const place = `left: ${left}px; right: ${right}px; top: ${top}px; line-height: ${heightOf(line)}px; text-align: ${props.textAlign}`
    top += heightOf(line)
    return `<div class="line" style="${place}">${words.join('')}</div>`
  }
  return lines.map(draw).join('')
}

const colorOf = (paint) =>
  paint?.type === 0 ? `#${(paint.payload & 0xffffff).toString(16).padStart(6, '0')}` : 'none'

/** Draws an element of an SVG. Most of its properties have the names of the attributes. */
function drawShape({ view, props, children }) {
  const name = view.slice('RNSVG'.length).toLowerCase().replace('group', 'g')
  const { fill, stroke, strokeWidth, matrix, propList = [], ...others } = props
  const attributes = Object.entries(others).filter(([, value]) => ['string', 'number'].includes(typeof value))
  if (propList.includes('fill')) attributes.push(['fill', colorOf(fill)])
  if (propList.includes('stroke')) attributes.push(['stroke', colorOf(stroke)])
  if (propList.includes('strokeWidth')) attributes.push(['stroke-width', strokeWidth])
  if (matrix) attributes.push(['transform', `matrix(${matrix})`])
  const own = attributes.map(([key, value]) => `${key}="${escaped(`${value}`)}"`).join(' ')
  return `<${name} ${own}>${children.map(drawShape).join('')}</${name}>`
}

/** Draws the views as an HTML page. `sourceOf` returns the address of a picture for the browser. */
export function drawPage({ roots, frames, states }, sourceOf) {
  function drawContent(node, frame) {
    const { tag, view, props, children } = node
    if (view === 'RCTText') return drawText(node, frame)
    if (view.includes('TextInput')) return drawText(fieldText(node), frame)
    if (view.startsWith('RNSVGSvgView')) {
      const box = `${props.minX} ${props.minY} ${props.vbWidth} ${props.vbHeight}`
      return `<svg viewBox="${box}">${children.map(drawShape).join('')}</svg>`
    }
    const [{ uri } = {}] = [props.source].flat()
    if (uri) return `<img src="${escaped(sourceOf(uri))}" style="object-fit: ${props.contentFit ?? 'cover'}">`
    const { page = props.initialPage, x = 0, y = 0 } = states.get(tag) ?? {}
    if (view === 'RNCViewPager') return draw(children[page])
    return `<div style="left: ${-x}px; top: ${-y}px">${children.map(draw).join('')}</div>`
  }

  function draw(node) {
    const { tag, props } = node
    const frame = frames.get(tag)
    if (!frame) return '' // it is hidden
    const place = `left: ${frame.x}px; top: ${frame.y}px; width: ${frame.width}px; height: ${frame.height}px`
    const style = `${css(props, /^(opacity|overflow|zIndex|border\w*Radius)$/)}; transform: ${transformOf(props.transform) || 'none'}`
    const look = css(props, /^(background|border)/)
    return `<div style="${place}; ${style}"><div class="frame" style="${look}"></div>${drawContent(node, frame)}</div>`
  }

  return `<!doctype html><meta charset="utf-8"><style>${STYLES}</style>${roots.map(draw).join('')}`
}
