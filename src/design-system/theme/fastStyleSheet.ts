import { UnistylesRuntime } from 'react-native-unistyles'

// In a browser, Unistyles rewrites its whole style element for each new style, which gets slower as the page
// grows. This module inserts each rule separately into a constructed style sheet instead, the only form that
// the Content-Security-Policy allows. It uses private fields of Unistyles, so the version is pinned.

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
  /** Returns the class name for a list of styles. */
  addStyles(styles: unknown[], forChild?: boolean): object
  getScopedTheme(): unknown
}

type Services = { registry?: Registry; shadowRegistry?: ShadowRegistry }

const { registry, shadowRegistry } = (UnistylesRuntime as unknown as { services?: Services }).services ?? {}
const css = registry?.css

type Looks = { of?: WeakMap<object, Looks>; look?: object }
const NO_STYLE = {}

/**
 * Unistyles merges and hashes an element's styles on every render, which takes a third of the time of a list
 * row. This caches the result for each list of the same style objects. The cache stays valid when the theme
 * changes, because Unistyles then rewrites the rule of the class.
 */
function cacheClassNames(shadow: ShadowRegistry) {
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

if (shadowRegistry && typeof document !== 'undefined') cacheClassNames(shadowRegistry)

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

  // Rules are never removed: lists keep unmounting and mounting the same few styles, and each removal makes
  // the browser restyle the whole page. Unistyles therefore need not track which elements use a style. Its
  // tracking also kept unmounted scroll views and their children in memory.
  registry.connect = () => {}
  registry.remove = () => Promise.resolve(false)
}
