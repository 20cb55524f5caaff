import { useMemo } from 'react'
import { parse, SvgAst, type XmlAST } from 'react-native-svg'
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

function keepDrawing(element: XmlAST) {
  const { style, ...attributes } = element.props
  element.props = Object.fromEntries(Object.entries({ ...(style as object), ...attributes }).filter(isDrawn))
  for (const child of element.children) if (typeof child !== 'string') keepDrawing(child)
  return element
}

/** Puts the rules of the `<style>` element, which the library does not read, on the elements with their classes. */
function withClassStyles(xml: string) {
  const css = /<style.*?<\/style>/s.exec(xml)?.[0] ?? ''
  const rules = [...css.matchAll(/([^{}]*)\{([^{}]*)\}/g)]
  return xml.replace(/\sclass="([^"]*)"/g, (_, names: string) => {
    const classes = names.split(/\s+/)
    const own = rules.filter(([, of]) => of.split(/[\s,>]+/).some((name) => classes.includes(name.slice(1))))
    // As attributes, because the element may have a `style` of its own.
    const styles = own.flatMap(([, , style]) => [...style.matchAll(/([\w-]+):([^;"]+)/g)])
    return styles.map(([, name, value]) => ` ${name}="${value.trim()}"`).join('')
  })
}

function Drawing({ xml, ...size }: SvgTextProps) {
  // The library does not decode the line breaks and quotes that some programs write as `&#xA;` and `&quot;`.
  const drawing = useMemo(() => parse(withClassStyles(xml.replace(/&#?\w+;/g, ' ')), keepDrawing), [xml])
  const transform = TURN.exec(String(drawing?.props.transform).replace(/deg/g, ''))?.[0]
  return <SvgAst ast={drawing} override={{ ...size, transform }} />
}

const NoIcon = () => null

export const SvgText = (props: SvgTextProps) => (
  <FailureBoundary of={props.xml} Fallback={NoIcon}>
    <Drawing {...props} />
  </FailureBoundary>
)
