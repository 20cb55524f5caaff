// Measures how long the app takes to start: `node scripts/bench/start.mjs [runs]`. Prints
// - the time until the first tab shows its content, next to that of an empty page with the same libraries,
// - the same time with a full browser cache, and the response time of the first tap after it,
// - the size of the downloaded files and the list of API requests.
import { execFileSync } from 'node:child_process'
import { cpSync, mkdirSync, writeFileSync } from 'node:fs'
import { buildWeb } from '../build-web.mjs'
import { launchBrowser, median, openPhone, requestsAtRest, serve } from './lab.mjs'

const RUNS = Number(process.argv[2] ?? 9)
const ACCOUNT = 'linh.nguyen'
const CONTENT = '[data-testid="home-screen"]'
const TAB = '[data-testid="social-tabbar"]'
const EMPTY_PAGE = '[data-testid="empty-page"]'

function buildEmptyPage(folder) {
  mkdirSync(folder, { recursive: true })
  const entry = 'scripts/bench/emptyPage.tsx'
  const output = `${folder}/index.js`
  execFileSync(
    'npx',
    [
      'expo',
      'export:embed',
      ...['--platform', 'web', '--dev', 'false', '--entry-file', entry, '--bundle-output', output],
    ],
    { stdio: ['ignore', 'ignore', 'inherit'] },
  )
  cpSync('public/reset.css', `${folder}/reset.css`)
  const page =
    '<!DOCTYPE html><link rel="stylesheet" href="/reset.css"><div id="root"></div><script src="/index.js" defer></script>'
  writeFileSync(`${folder}/index.html`, page)
  return folder
}

/** Runs before the page's own scripts. Records when each element is painted and the splash screen fades. */
function watchFor(selectors) {
  const drawn = (selector) =>
    new Promise((resolve) => {
      const look = (_, observer) => {
        // Look for the element first: `getAnimations` makes the browser calculate all styles. That would slow
        // down only the app, because the empty page has no splash screen.
        if (!document.querySelector(selector)) return
        const splash = document.getElementById('splash')
        if (splash && !splash.getAnimations().length) return
        observer.disconnect()
        // Runs right after the frame, before other work that was scheduled for then.
        const note = () => resolve(performance.now())
        requestAnimationFrame(() => scheduler.postTask(note, { priority: 'user-blocking' }))
      }
      new MutationObserver(look).observe(document, { subtree: true, childList: true, attributes: true })
    })
  window.drawnAt = selectors.map(drawn)
  addEventListener(
    'pointerdown',
    ({ timeStamp }) => {
      window.tappedAt = timeStamp
    },
    { capture: true, once: true },
  )
}

const timeOf = (page, index) => page.evaluate((each) => window.drawnAt[each], index)

async function timeToShow(browser, url, selector, storageState) {
  const { context, page } = await openPhone(browser, { storageState })
  await page.addInitScript(watchFor, [selector])
  await page.goto(url)
  const time = await timeOf(page, 0)
  const loaded = await page.evaluate((until) => {
    const early = performance.getEntriesByType('resource').filter(({ responseEnd }) => responseEnd <= until)
    return early.map(({ name, encodedBodySize }) => ({ path: new URL(name).pathname, size: encodedBodySize }))
  }, time)
  await context.close()
  return { time, loaded }
}

/** Measures a start with a full browser cache, and the response time of a tap right after it. */
async function timeOfReturn(browser, url, storageState) {
  const { context, page } = await openPhone(browser, { storageState })
  await page.goto(url)
  await requestsAtRest(url)
  await page.addInitScript(watchFor, [CONTENT, `${TAB}[aria-selected="true"]`])
  await page.reload()
  const time = await timeOf(page, 0)
  const { x, y, width, height } = await page.locator(TAB).boundingBox()
  await page.touchscreen.tap(x + width / 2, y + height / 2)
  const answeredAt = await timeOf(page, 1)
  const tap = answeredAt - (await page.evaluate(() => window.tappedAt))
  await context.close()
  return { time, tap }
}

/** Signs in, and returns the browser storage with the session. */
async function signedIn(browser, url) {
  const { context, page } = await openPhone(browser, { slowdown: 1 })
  await page.goto(url)
  const popup = page.waitForEvent('popup')
  await page.getByTestId('btn-login').click()
  await (await popup).locator(`[data-account="${ACCOUNT}"]`).click()
  await page.locator(CONTENT).first().waitFor()
  await requestsAtRest(url)
  const storageState = await context.storageState()
  await context.close()
  return storageState
}

const KINDS = [
  ['scripts', /\.js$/],
  ['fonts', /\.woff2$/],
  ['pictures', /\.(png|jpe?g|webp|svg|gif)$|\/media\//],
]
const kb = (files) => Math.round(files.reduce((sum, { size }) => sum + size, 0) / 1024)

async function listRequests(browser, url, storageState) {
  await fetch(`${url}/control/requests`, { method: 'DELETE' })
  const { context, page } = await openPhone(browser, { storageState, slowdown: 1 })
  await page.goto(url)
  await page.locator(CONTENT).first().waitFor()
  const requests = await requestsAtRest(url)
  await context.close()
  const counts = new Map()
  for (const { method, path, query } of requests) {
    const request = `${method} ${path} ${new URLSearchParams(query)}`.trim()
    counts.set(request, (counts.get(request) ?? 0) + 1)
  }
  return [...counts]
}

const app = await serve(process.env.WEB_ROOT ?? buildWeb('dist/web'))
const empty = await serve(buildEmptyPage('.cache/bench/empty-page'))
const browser = await launchBrowser()
try {
  const storageState = await signedIn(browser, app.url)
  const runs = { app: [], empty: [], returns: [] }
  for (let run = 0; run < RUNS; run++) {
    // Alternate between both pages, so that other load on the machine affects both.
    runs.empty.push(await timeToShow(browser, empty.url, EMPTY_PAGE))
    runs.app.push(await timeToShow(browser, app.url, CONTENT, storageState))
    runs.returns.push(await timeOfReturn(browser, app.url, storageState))
  }
  const [appTime, emptyTime] = [runs.app, runs.empty].map((list) => median(list.map(({ time }) => time)))
  const ratio = median(runs.app.map(({ time }, run) => time / runs.empty[run].time))
  console.log(
    `First tab's content after ${Math.round(appTime)} ms, an empty page after ${Math.round(emptyTime)} ms`,
  )
  console.log(`Ratio: ${ratio.toFixed(2)}`)
  const [cached, tap] = ['time', 'tap'].map((name) => median(runs.returns.map((each) => each[name])))
  console.log(
    `With everything cached: after ${Math.round(cached)} ms; the first tap is answered in ${Math.round(tap)} ms`,
  )

  const { loaded } = runs.app.at(-1)
  const sizes = KINDS.map(
    ([kind, pattern]) => `${kind} ${kb(loaded.filter(({ path }) => pattern.test(path)))} kB`,
  )
  console.log(`Loaded until then, compressed: ${kb(loaded)} kB (${sizes.join(', ')})`)

  const requests = await listRequests(browser, app.url, storageState)
  console.log(`Requests of a start, until it rests: ${requests.length}`)
  for (const [request, count] of requests) console.log(`  ${request}${count > 1 ? `  × ${count}` : ''}`)
} finally {
  await browser.close()
  await Promise.all([app.close(), empty.close()])
}
