import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '/_expo/static/js/web/'
/** Parts with fewer characters are merged with others: a request costs more than some unneeded code. */
const SMALL_PART = 16_000

/** Number of scripts that the startup code is split into. More scripts compile no faster. */
const START_SCRIPTS = 2

const MODULE = /^__d\([\s\S]*,(\d+),(\[[\d,]*\]|\{.*\})\);?$/

/**
 * Compile hint for the browser: nearly all functions of the script are called at startup. The browser then
 * compiles them during the download, instead of each at its first call. Startup takes a sixth less time.
 */
const RUNS_AT_ONCE = '//# allFunctionsCalledOnLoad'

/** Returns a script's modules by ID. The bundler lists a module's dependencies at the end of its code. */
function modulesOf(script) {
  const modules = new Map()
  for (const piece of script.split(/^(?=__d\(|__r\()/m)) {
    const text = piece.trimEnd()
    const [, id, list] = MODULE.exec(text) ?? []
    if (!id) continue
    const { paths = {}, ...needed } = JSON.parse(list)
    // `paths` lists the dependencies that are loaded lazily, from scripts of their own.
    const ids = Object.values(needed).filter((each) => each !== null && !(each in paths))
    modules.set(Number(id), { text, needs: ids.map(Number) })
  }
  return modules
}

/** Returns the IDs of the shared modules that a script's modules depend on, directly or indirectly. */
function sharedBy(modules, shared) {
  const found = new Set()
  const queue = [...modules.values()].flatMap(({ needs }) => needs)
  while (queue.length > 0) {
    const id = queue.pop()
    if (found.has(id) || !shared.has(id)) continue
    found.add(id)
    queue.push(...shared.get(id).needs)
  }
  return found
}

/** Returns the module IDs in the order in which the modules run: each after its dependencies. */
function inOrder(modules, first) {
  const order = new Set()
  const seen = new Set()
  const visit = (id) => {
    if (seen.has(id) || !modules.has(id)) return
    seen.add(id)
    modules.get(id).needs.forEach(visit)
    order.add(id)
  }
  first.forEach(visit)
  return [...order]
}

/**
 * Splits the startup modules into scripts. The browser compiles the scripts in parallel, and runs the first
 * one while it still compiles the others.
 */
function startParts(modules, calls) {
  const [entry] = modules.get(calls.at(-1)).needs
  const steps = [...calls.slice(0, -1), ...modules.get(entry).needs, calls.at(-1)]
  const order = inOrder(modules, [...steps, ...modules.keys()])
  const total = order.reduce((sum, id) => sum + modules.get(id).text.length, 0)
  const parts = [[]]
  let size = 0
  for (const id of order) {
    if (size > (total / START_SCRIPTS) * parts.length) parts.push([])
    parts.at(-1).push(id)
    size += modules.get(id).text.length
  }
  return parts.map((ids) => {
    const here = new Set(ids)
    const run = steps.filter((id) => here.has(id)).map((id) => `__r(${id})`)
    // Runs the modules in a microtask. While a script's top-level code runs, the browser parses the whole
    // script again for each created error, even a caught one, to find the error's line.
    return [
      RUNS_AT_ONCE,
      ...ids.map((id) => modules.get(id).text),
      `queueMicrotask(() => { ${run.join('; ')} })`,
    ].join('\n')
  })
}

/** Merges each small part with another, so that screens load as little unneeded code as possible. */
function joinSmall(parts) {
  const rest = [...parts]
  const cost = (a, b) => {
    const missing = (from, to) => [...to.users].filter((user) => !from.users.has(user)).length
    return a.size * missing(a, b) + b.size * missing(b, a)
  }
  for (;;) {
    rest.sort((a, b) => a.size - b.size)
    const [small, ...others] = rest
    if (!small || small.size >= SMALL_PART || others.length === 0) return rest
    const host = others.reduce((best, each) => (cost(small, each) < cost(small, best) ? each : best))
    host.ids.push(...small.ids)
    host.size += small.size
    for (const user of small.users) host.users.add(user)
    rest.shift()
  }
}

/** Runs before the app. Makes each lazily loaded script wait for the shared parts that it needs. */
const loader = (parts) => `(() => {
  const parts = ${JSON.stringify(parts)}
  let load
  const fetchAhead = (path) => {
    const link = document.createElement('link')
    Object.assign(link, { rel: 'preload', as: 'script', href: path })
    document.head.append(link)
  }
  const loadWithParts = async (path) => {
    if (!parts[path]) return load(path)
    fetchAhead(path)
    await Promise.all(parts[path].map((part) => load(part)))
    // After a failed preload, the browser fails the first load without a new request, so try twice.
    return load(path).catch(() => load(path))
  }
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => load && loadWithParts,
    set: (given) => { load = given },
  })
})()
`

/**
 * The bundler puts every module that two lazily loaded screens share into one script, which the page loads at
 * startup, so each new screen would slow down the startup. This splits that script into parts, each loaded
 * with the first screen that needs it. Returns the paths of the parts by the path of the screen's script.
 */
export function shareCode(folder) {
  const at = (name) => join(folder, SCRIPTS, name)
  const page = join(folder, 'index.html')
  const html = readFileSync(page, 'utf8')
  const common = /__common-\w+\.js/.exec(html)?.[0]
  if (!common) return {}

  const shared = modulesOf(readFileSync(at(common), 'utf8'))
  const scripts = readdirSync(at('')).filter((name) => name.endsWith('.js') && name !== common)
  const users = new Map([...shared.keys()].map((id) => [id, new Set()]))
  for (const name of scripts) {
    for (const id of sharedBy(modulesOf(readFileSync(at(name), 'utf8')), shared)) users.get(id).add(name)
  }

  const byUsers = new Map()
  for (const [id, names] of users) {
    const key = [...names].sort().join()
    const part = byUsers.get(key) ?? { users: names, ids: [], size: 0 }
    part.ids.push(id)
    part.size += shared.get(id).text.length
    byUsers.set(key, part)
  }

  const write = (name, text) => {
    const path = `${SCRIPTS}${name}-${createHash('md5').update(text).digest('hex')}.js`
    writeFileSync(join(folder, path), text)
    return path
  }
  const isAtStart = ({ users: names }) => [...names].some((name) => html.includes(name))
  const all = [...byUsers.values()]
  const start = all.filter(isAtStart)
  const byScreen = {}
  for (const { ids, users: names } of joinSmall(all.filter((part) => !isAtStart(part)))) {
    const path = write('shared', [RUNS_AT_ONCE, ...ids.map((id) => shared.get(id).text)].join('\n'))
    for (const name of names) {
      const screen = SCRIPTS + name
      byScreen[screen] = [...(byScreen[screen] ?? []), path]
    }
  }
  const app = /index-\w+\.js/.exec(html)[0]
  const text = readFileSync(at(app), 'utf8')
  const modules = modulesOf(text)
  for (const { ids } of start) for (const id of ids) modules.set(id, shared.get(id))
  const calls = [...text.matchAll(/^__r\((\d+)\)/gm)].map((call) => Number(call[1]))
  const parts = startParts(modules, calls)
  const paths = [write('start', loader(byScreen)), ...parts.map((part) => write('start', part))]
  const tags = paths.map((path) => `<script src="${path}" defer></script>`).join('')
  const tagOf = (name) => new RegExp(`<script src="[^"]*${name}" defer></script>`)
  writeFileSync(page, html.replace(tagOf(common), '').replace(tagOf(app), tags))
  for (const old of [common, app]) rmSync(at(old))
  return byScreen
}
