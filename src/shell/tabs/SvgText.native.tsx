import { useMemo } from 'react'
import { camelCase, parse, SvgAst, type XmlAST } from 'react-native-svg'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import type { SvgTextProps } from './svgTextProps'

const TEXT = /./
const NUMBER = /^[-+]?[\d.]+(e[-+]?\d+)?(px|pt|mm|em|%)?$/

/**
 * The attributes that icons need, and the form of their values. The library gives all others to native code too, which
 * ends the app when it cannot read one, such as the `font-size="none"` of some drawing programs.
 */
const DRAWING: [names: RegExp, form: RegExp][] = [
  [/^(id|href|xlinkHref|viewBox|preserveAspectRatio|display|transform|(gradient|mask|pattern)\w*)$/, TEXT],
  [/^(fill|stroke|color|stopColor|\w+Rule|strokeLine\w+|vectorEffect|clipPath|fontFamily)$/, TEXT],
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

/** The rules of `<style>` elements, which the library does not read, without those for dark mode or printing. */
function rulesOf(xml: string) {
  const css = [...xml.matchAll(/<style.*?<\/style>/gs)].join('').replace(/@media.*?}\s*}/gs, '')
  return css.split('}').map((rule) => {
    const [selectors, style = ''] = rule.split('{')
    const declarations = style.split(';').map((declaration) => declaration.split(':'))
    return {
      selectors: selectors.split(/[\s,>[]+/),
      style: Object.fromEntries(declarations.map(([name, value]) => [camelCase(name.trim()), value?.trim()])),
    }
  })
}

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

function keepDrawing(element: XmlAST, rules: ReturnType<typeof rulesOf>) {
  const { class: names, style, ...attributes } = element.props
  const classes = String(names).split(/\s+/)
  const own = rules.filter(({ selectors }) => classes.some((name) => selectors.includes(`.${name}`)))
  // Attributes come last, because `recolourSvg` changes the colours of tab icons there.
  const all: XmlAST['props'] = Object.assign({}, ...own.map((rule) => rule.style), style, attributes)
  element.props = Object.fromEntries(Object.entries(all).filter(isDrawn))
  for (const child of element.children) if (typeof child !== 'string') keepDrawing(child, rules)
  return element
}

function Drawing({ xml, ...size }: SvgTextProps) {
  // The library does not decode the line breaks and quotes that some programs write as `&#xA;` and `&quot;`.
  const text = xml.replace(/&#?\w+;/g, ' ')
  const drawing = useMemo(
    () => parse(text, (svg) => keepDrawing(completeGradients(svg), rulesOf(text))),
    [text],
  )
  const transform = TURN.exec(String(drawing?.props.transform).replace(/deg/g, ''))?.[0]
  return <SvgAst ast={drawing} override={{ ...size, transform }} />
}

const NoIcon = () => null

export const SvgText = (props: SvgTextProps) => (
  <FailureBoundary of={props.xml} Fallback={NoIcon}>
    <Drawing {...props} />
  </FailureBoundary>
)
