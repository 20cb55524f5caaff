import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '/_expo/static/js/web/'
/** Parts below this size are joined with others: a request costs more than a few lines too many. */
const SMALL_PART = 16_000

/** How many scripts the start is cut into. More of them compile no faster. */
const START_SCRIPTS = 2

const MODULE = /^__d\([\s\S]*,(\d+),(\[[\d,]*\]|\{.*\})\);?$/

/**
 * Nearly all of the first scripts runs at the start. Told so, the browser compiles them whole beside the download,
 * instead of function by function when each is first called. It saves a sixth of the start.
 */
const RUNS_AT_ONCE = '//# allFunctionsCalledOnLoad'

/** The modules of a script by number, with the numbers of those they need: these stand at a module's end. */
function modulesOf(script) {
  const modules = new Map()
  for (const piece of script.split(/^(?=__d\(|__r\()/m)) {
    const text = piece.trimEnd()
    const [, id, list] = MODULE.exec(text) ?? []
    if (!id) continue
    const { paths = {}, ...needed } = JSON.parse(list)
    // What is fetched later has a path of its own.
    const ids = Object.values(needed).filter((each) => each !== null && !(each in paths))
    modules.set(Number(id), { text, needs: ids.map(Number) })
  }
  return modules
}

/** Which of the shared modules a script cannot run without. */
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

/** The modules in the order in which they run: each after those it needs. */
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
 * The app's first scripts. The browser compiles them side by side, and runs what is in the first ones while it still
 * compiles the others.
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
    // Not called by the script itself: for each error that is made while a script runs, even one that is caught, the
    // browser reads that whole script again to find the line.
    return [
      RUNS_AT_ONCE,
      ...ids.map((id) => modules.get(id).text),
      `queueMicrotask(() => { ${run.join('; ')} })`,
    ].join('\n')
  })
}

/** Joins small parts with the part that costs the fewest bytes more than is needed. */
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

/** Runs before the app: a script that is fetched later waits for the shared parts that it needs. */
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
    // What failed to be fetched ahead is handed to the next who asks, without a look at the network.
    return load(path).catch(() => load(path))
  }
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => load && loadWithParts,
    set: (given) => { load = given },
  })
})()
`

/**
 * The bundler puts every module that two lazily loaded screens share into one script, which the page loads at its
 * start: with each new screen the start would grow. This cuts that script into parts, each loaded with the first
 * screen that needs it. Gives the parts by screen.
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
