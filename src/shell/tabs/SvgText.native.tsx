import { useMemo } from 'react'
import { parse, SvgAst, type XmlAST } from 'react-native-svg'
import { inlineStyles } from 'react-native-svg/css'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import type { SvgTextProps } from './svgTextProps'

const TEXT = /./
/** Shapes are invisible in a colour that the library cannot read. Without the attribute, they have their parent's. */
const READABLE = /^(?!inherit|var|color\()./
const NUMBER = /^[-+]?[\d.]+(e[-+]?\d+)?(px|pt|mm|em|%)?$/

/**
 * The attributes that icons need, and the form of their values. The library gives all others to native code too, which
 * ends the app when it cannot read one, such as the `font-size="none"` of some drawing programs.
 */
const DRAWING: [names: RegExp, form: RegExp][] = [
  [/^(id|href|xlinkHref|viewBox|preserveAspectRatio|display|transform|(gradient|mask|pattern)\w*)$/, TEXT],
  [/^(fill|stroke|color|stopColor|\w+Rule|strokeLine\w+|vectorEffect|clipPath|fontFamily)$/, READABLE],
  [/^d$/, /^\s*m[\s\d.,+\-achlmqstvze]*[\d.z]\s*$/i],
  [/^points$/, /^\s*([-+]?[\d.]+(e-?\d+)?[\s,]+[-+]?[\d.]+(e-?\d+)?([\s,]+|$))+$/],
  [/^strokeDasharray$/, /^(none|[\s\d.,e+-]+)$/],
  [/^([xy][12]?|[cdrf][xy]|r|width|height|offset|\w*opacity|fontSize)$/i, NUMBER],
  [/^stroke(Width|Miterlimit|Dashoffset)$/, NUMBER],
  [/^(textAnchor|fontWeight)$/, /^(start|middle|end|normal|bold|[1-9]00)$/],
]

/** The transforms of a whole drawing that icons need. The library fails on units and on `matrix`. */
const TURN = /^((rotate|scale)\([-\d.,\s]+\)\s*)+$/

const isDrawn = ([name, value]: [string, unknown]) =>
  DRAWING.some(([names, form]) => names.test(name) && form.test(String(value)))

const gradientsIn = (element: XmlAST | string): XmlAST[] => {
  if (typeof element === 'string') return []
  return element.tag.endsWith('Gradient') ? [element] : element.children.flatMap(gradientsIn)
}

/** Copies the stops and units of gradients to those that refer to them, because the library does not look them up. */
function completeGradients(svg: XmlAST) {
  const gradients = gradientsIn(svg)
  for (const gradient of gradients) {
    const { xlinkHref, href = xlinkHref } = gradient.props
    const source = gradients.find(({ props }) => href === `#${props.id}`)
    if (!source) continue
    gradient.props = { ...source.props, ...gradient.props }
    if (gradient.children.length === 0) gradient.children = source.children
  }
  return svg
}

function keepDrawing(element: XmlAST) {
  const { style, ...attributes } = element.props
  // Attributes come last, because `recolourSvg` changes the colours of tab icons there.
  element.props = Object.fromEntries(Object.entries({ ...(style as object), ...attributes }).filter(isDrawn))
  for (const child of element.children) if (typeof child !== 'string') keepDrawing(child)
  return element
}

function Drawing({ xml, ...size }: SvgTextProps) {
  const drawing = useMemo(() => {
    // The library does not decode the line breaks and quotes that some programs write as `&#xA;` and `&quot;`.
    const text = xml.replace(/&#?\w+;/g, ' ')
    return parse(text, (svg) => {
      // Loading `inlineStyles` is slow, and few icons need it. It applies the rules only to children of its argument.
      if (text.includes('<style')) inlineStyles({ ...svg, children: [svg] })
      return keepDrawing(completeGradients(svg))
    })
  }, [xml])
  const transform = TURN.exec(String(drawing?.props.transform).replace(/deg/g, ''))?.[0]
  return <SvgAst ast={drawing} override={{ ...size, transform }} />
}

const NoIcon = () => null

export const SvgText = (props: SvgTextProps) => (
  <FailureBoundary of={props.xml} Fallback={NoIcon}>
    <Drawing {...props} />
  </FailureBoundary>
)
