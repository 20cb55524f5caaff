import { UnistylesRuntime } from 'react-native-unistyles'

// In a browser the style engine rewrites its whole style element for every new style, which grows with all that
// is mounted. Here its rules go into a constructed style sheet instead, one rule at a time; the strict content
// policy allows no other form either. It reaches into private fields: the engine's version is pinned.

type ClassMap = Map<string, Map<string, Map<string, unknown>>>
type Css = {
  mainMap: ClassMap
  mqMap: ClassMap
  getStyles(): string
  recreate(): void
  add(hash: string, values: object): void
  remove(hash: string): void
  addTheme(...args: unknown[]): void
}

type Registry = {
  css: Css
  connect(element: unknown, hash: string): void
  remove(element: unknown, hash: string): Promise<boolean>
}

type ShadowRegistry = {
  /** Gives the class of a list of styles. */
  addStyles(styles: unknown[], forChild?: boolean): object
  getScopedTheme(): unknown
}

type Services = { registry?: Registry; shadowRegistry?: ShadowRegistry }

const { registry, shadowRegistry } = (UnistylesRuntime as unknown as { services?: Services }).services ?? {}
const css = registry?.css

type Look = { hash: string; injectedClassName?: string }
type Looks = { of?: WeakMap<object, Looks>; look?: object }
const NO_STYLE = {}

/**
 * The engine merges and hashes the styles of an element each time it is drawn, which takes a third of a row's time. Here
 * it does so once for each list of the same style objects; when the theme changes it rewrites the class itself.
 */
function rememberLooks(shadow: ShadowRegistry) {
  const looks: Looks = {}
  const addStyles = shadow.addStyles.bind(shadow)
  shadow.addStyles = (styles, forChild) => {
    if (forChild || shadow.getScopedTheme()) return addStyles(styles, forChild)
    let known = looks
    for (const style of styles) {
      const key = style && typeof style === 'object' ? style : NO_STYLE
      known.of ??= new WeakMap()
      const next: Looks = known.of.get(key) ?? {}
      known.of.set(key, next)
      known = next
    }
    known.look ??= addStyles(styles)
    return known.look
  }
}

if (shadowRegistry && typeof document !== 'undefined') rememberLooks(shadowRegistry)

/** The classes that give an element its styles. */
export function classOf(style: unknown): string {
  if (!style || !shadowRegistry) return ''
  const styles = Array.isArray(style) ? style.flat(Number.POSITIVE_INFINITY) : [style]
  const { hash, injectedClassName } = shadowRegistry.addStyles(styles) as Look
  return injectedClassName ? `${hash} ${injectedClassName}` : hash
}

if (css && typeof document !== 'undefined' && document.adoptedStyleSheets) {
  const sheet = new CSSStyleSheet()
  document.adoptedStyleSheets = [...document.adoptedStyleSheets, sheet]
  const kebab = (key: string) => key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
  const known = new Set<string>()
  let quiet = false
  let due = false

  const rebuild = () => {
    due = false
    sheet.replaceSync(css.getStyles())
  }
  css.recreate = () => {
    if (quiet || due) return
    due = true
    queueMicrotask(rebuild)
  }

  const add = css.add.bind(css)
  const remove = css.remove.bind(css)
  const addTheme = css.addTheme.bind(css)

  css.addTheme = (...args) => {
    addTheme(...args)
    css.recreate()
  }
  css.add = (hash, values) => {
    const fresh = !known.has(hash) && !Object.keys(values).some((key) => key.startsWith('_'))
    quiet = fresh
    add(hash, values)
    quiet = false
    known.add(hash)
    if (!fresh) return
    for (const map of [css.mainMap, css.mqMap]) {
      for (const [query, classes] of map) {
        const props = classes.get(hash)
        if (!props) continue
        let body = ''
        for (const [key, value] of props) if (value !== undefined) body += `${kebab(key)}:${value};`
        const rule = `.${hash}{${body}}`
        sheet.insertRule(query ? `${query}{${rule}}` : rule, sheet.cssRules.length)
      }
    }
  }
  css.remove = (hash) => {
    known.delete(hash)
    remove(hash)
  }

  // A style stays when its last element goes. Lists drop and draw the same few looks all the time, and each removal
  // would have the browser read all rules and style the whole page again. So nobody needs to know which elements have
  // a style; the engine's own list of them also kept scroll views, with all that was in them, after they had gone.
  registry.connect = () => {}
  registry.remove = () => Promise.resolve(false)
}
