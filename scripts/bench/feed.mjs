// Measures the news feed on a slow phone: `node scripts/bench/feed.mjs [posts]`. Only prints the results,
// without judging them.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { setTimeout } from 'node:timers/promises'
import { chromium } from '@playwright/test'
import { buildWeb } from '../build-web.mjs'
import { findChromium } from '../find-chromium.mjs'

const POSTS = Number(process.argv[2] ?? 500)
const PAGE_SIZE = 5
const SLOWDOWN = 4
const PORT = process.env.PORT ?? '4379'
const url = `http://localhost:${PORT}`
const FEED = '/features/v2/social/feed/list-user-home'

const webRoot = process.env.WEB_ROOT ?? buildWeb('dist/web')
const server = spawn(process.execPath, ['--import', 'tsx', 'local-backend/main.ts'], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: { ...process.env, PORT, WEB_ROOT: webRoot },
})
await Promise.race([
  once(server.stdout, 'data'),
  once(server, 'exit').then(() => Promise.reject(new Error(`The local back end did not start on ${PORT}`))),
])
const requests = async () => (await fetch(`${url}/control/requests`)).json()

/** Waits until the app has sent no request for a second. */
async function rest() {
  let quiet = 0
  for (let count = -1; quiet < 5; ) {
    const { length } = await requests()
    quiet = length === count ? quiet + 1 : 0
    count = length
    await setTimeout(200)
  }
}

/** Runs in the page before the app starts. Records long tasks, and the rows that React renders. */
function watch() {
  window.bench = { longTasks: [], rows: undefined }
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) window.bench.longTasks.push(duration)
  }).observe({ type: 'longtask', buffered: true })

  const PERFORMED_WORK = 1
  const isRow = (fiber) => fiber.memoizedProps?.['data-testid'] === 'post' && typeof fiber.type === 'string'
  function visit(first, surroundingRow) {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const before = fiber.alternate
      const row = isRow(fiber) ? fiber.stateNode : surroundingRow
      const isDrawn =
        fiber.flags & PERFORMED_WORK || (isRow(fiber) && fiber.memoizedProps !== before?.memoizedProps)
      if (row && isDrawn) window.bench.rows.add(row)
      // With the same children as before, nothing below has rendered.
      if (fiber.child !== before?.child) visit(fiber.child, row)
    }
  }
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    checkDCE() {},
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot: (_, root) => window.bench.rows && visit(root.current),
  }
}

/** Taps the like button. Returns the time until the change is painted and the number of rendered rows. */
async function like(page, button) {
  await button.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  await rest()
  await page.evaluate(() => {
    window.bench.rows = new Set()
  })
  const time = button.evaluate(
    (element) =>
      new Promise((resolve) => {
        let start
        element.addEventListener('pointerup', (event) => {
          start = event.timeStamp
        })
        new MutationObserver((_, observer) => {
          observer.disconnect()
          requestAnimationFrame(() => {
            const { port1, port2 } = new MessageChannel()
            port1.onmessage = () => resolve(performance.now() - start)
            port2.postMessage(0) // delivered after the frame is painted
          })
        }).observe(element, { subtree: true, childList: true, characterData: true })
      }),
  )
  const { x, y, width, height } = await button.boundingBox()
  await page.touchscreen.tap(x + width / 2, y + height / 2)
  const milliseconds = await time
  await rest()
  return { milliseconds, rows: await page.evaluate(() => window.bench.rows.size) }
}

async function run(page) {
  await page.addInitScript(watch)
  await page.goto(url)
  const signIn = page.waitForEvent('popup')
  await page.getByTestId('btn-login').click()
  await (await signIn).locator('[data-account="linh.nguyen"]').click()
  await page.getByRole('tab', { name: 'Home', exact: true }).waitFor()
  await rest()

  const cdp = await page.context().newCDPSession(page)
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const measure = async () => {
    await rest()
    await cdp.send('HeapProfiler.collectGarbage')
    const nodes = await page.evaluate(() => document.querySelectorAll('*').length)
    const { usedSize } = await cdp.send('Runtime.getHeapUsage')
    return { nodes, 'memory MB': Number((usedSize / 1e6).toFixed(1)) }
  }

  const known = (await requests()).length
  await page.getByRole('tab', { name: 'Community', exact: true }).click()
  await page.getByTestId('post').first().waitFor()
  await rest()
  const opening = (await requests()).slice(known).filter(({ path }) => !path.startsWith('/media/'))
  const asked = opening.map(({ method, path, query }) => `${method} ${path}?${new URLSearchParams(query)}`)
  const repeated = asked.filter((request, index) => asked.indexOf(request) < index)
  console.log(`Requests for one opening: ${asked.length}, of them repeated: ${repeated.join(', ') || 'none'}`)

  const buttons = page.getByTestId('post').getByTestId('react-button')
  const likes = []
  for (const _ of Array(5)) likes.push(await like(page, buttons.first()))
  const times = likes.map(({ milliseconds }) => Math.round(milliseconds))
  console.log(`From a tap on react to the new picture: ${times.join(', ')} ms`)
  console.log(`Rows redrawn by one like: ${likes.map(({ rows }) => rows).join(', ')}`)

  const start = await measure()
  const loaded = async () =>
    PAGE_SIZE *
    new Set((await requests()).filter(({ path }) => path === FEED).map(({ query }) => query.offset)).size
  const tasks = {}
  const count = async (posts) => {
    const durations = await page.evaluate(() => window.bench.longTasks.splice(0))
    const hundred = `posts ${Math.floor((posts - 1) / 100) * 100 + 1}+`
    tasks[hundred] ??= { 'long tasks': 0, 'longest ms': 0, 'total ms': 0 }
    tasks[hundred]['long tasks'] += durations.length
    tasks[hundred]['longest ms'] = Math.max(tasks[hundred]['longest ms'], ...durations.map(Math.round))
    tasks[hundred]['total ms'] += Math.round(durations.reduce((sum, each) => sum + each, 0))
  }
  await page.evaluate(() => {
    window.bench.longTasks = []
    window.bench.rows = undefined
  })
  for (let posts = await loaded(); posts < POSTS; posts = await loaded()) {
    await cdp.send('Input.synthesizeScrollGesture', {
      x: 180,
      y: 600,
      yDistance: -2400,
      speed: 2400,
      gestureSourceType: 'mouse',
    })
    await count(posts)
  }
  console.table(tasks)
  const end = await measure()
  const ratio = (name) => Number((end[name] / start[name]).toFixed(2))
  console.table({
    start,
    end,
    ratio: { nodes: ratio('nodes'), 'memory MB': ratio('memory MB') },
  })
}

const browser = await chromium.launch({ executablePath: findChromium() })
try {
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'en-US',
  })
  await run(page)
} finally {
  await browser.close()
  server.kill()
}
