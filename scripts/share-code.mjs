import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '/_expo/static/js/web/'
/** Parts below this size are joined with others: a request costs more than a few lines too many. */
const SMALL_PART = 16_000

const MODULE = /^__d\(.*,(\d+),(\[[\d,]*\]|\{.*\})\);?$/

/**
 * Nearly all of the first scripts runs at the start. Told so, the browser compiles them whole beside the download,
 * instead of function by function when each is first called. It saves a sixth of the start.
 */
const RUNS_AT_ONCE = '//# allFunctionsCalledOnLoad'

/** The modules of a script by number: one stands on each line, with the numbers of those it needs at its end. */
function modulesOf(text) {
  const modules = new Map()
  for (const line of text.split('\n')) {
    const [, id, list] = MODULE.exec(line) ?? []
    if (!id) continue
    const { paths = {}, ...needed } = JSON.parse(list)
    // What is fetched later has a path of its own.
    const ids = Object.values(needed).filter((each) => each !== null && !(each in paths))
    modules.set(Number(id), { line, needs: ids.map(Number) })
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
    if (parts[path]) {
      fetchAhead(path)
      await Promise.all(parts[path].map((part) => load(part)))
    }
    return load(path)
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
    part.size += shared.get(id).line.length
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
    const path = write('shared', ids.map((id) => shared.get(id).line).join('\n'))
    for (const name of names) {
      const screen = SCRIPTS + name
      byScreen[screen] = [...(byScreen[screen] ?? []), path]
    }
  }
  const startLines = start.flatMap(({ ids }) => ids.map((id) => shared.get(id).line))
  const first = write('start', [RUNS_AT_ONCE, loader(byScreen), ...startLines].join('\n'))
  const app = /index-\w+\.js/.exec(html)[0]
  const lines = readFileSync(at(app), 'utf8').split('\n')
  const isCall = (line) => line.startsWith('__r(')
  const entry = write('index', [RUNS_AT_ONCE, ...lines.filter((line) => !isCall(line))].join('\n'))
  // For each error that is made while a script runs, even one that is caught, the browser reads that script again to
  // find the line. The app therefore starts from a script of two lines.
  const run = write('run', lines.filter(isCall).join('\n'))
  writeFileSync(
    page,
    html
      .replace(SCRIPTS + common, first)
      .replace(SCRIPTS + app, entry)
      .replace('</body>', `<script src="${run}" defer></script></body>`),
  )
  for (const old of [common, app]) rmSync(at(old))
  return byScreen
}
