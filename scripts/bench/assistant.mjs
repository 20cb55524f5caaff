// Measures how a chat of 200 messages shows an answer of 3,000 words while it streams in, on a slow phone:
// `node scripts/bench/assistant.mjs`. Only prints the results, without judging them.
import { setTimeout } from 'node:timers/promises'
import { buildWeb } from '../build-web.mjs'
import { launchBrowser, median, openPhone, requestsAtRest, serve } from './lab.mjs'

const MESSAGES = 200
const API = '/ai-chatbot/v2/api/conversations'
const QUESTION = 'Tell me everything you know'
/** The result is the median of several taps, because other processes can delay a single one. */
const TAPS = 9

/** Runs in the page before the app starts. Records long tasks, and what React re-renders in each update. */
function watch() {
  const bench = { longTasks: [], updates: [] }
  window.bench = bench
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) bench.longTasks.push(Math.round(duration))
  }).observe({ type: 'longtask' })

  const PERFORMED_WORK = 1
  const isRow = ({ type, memoizedProps }) =>
    typeof type === 'string' && /^(question|answer)$/.test(memoizedProps?.['data-testid'])
  const isBlock = ({ memoizedProps }) => memoizedProps && 'markdownStyle' in memoizedProps
  const visit = (first, place, update) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const before = fiber.alternate
      const row = isRow(fiber) ? fiber : place.row
      const isOuterBlock = !place.isInBlock && isBlock(fiber)
      const isDrawn = before && fiber.flags & PERFORMED_WORK
      if (row && isDrawn) update.rows.add(row)
      if (isOuterBlock && isDrawn) update.blocks += 1
      // With the same children as before, nothing below has rendered.
      if (fiber.child !== before?.child) {
        visit(fiber.child, { row, isInBlock: place.isInBlock || isOuterBlock }, update)
      }
    }
  }
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    checkDCE() {},
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_, root) {
      const update = { rows: new Set(), blocks: 0 }
      visit(root.current, { isInBlock: false }, update)
      if (update.rows.size) bench.updates.push({ rows: update.rows.size, blocks: update.blocks })
    },
  }
}

/** Milliseconds from the release of the button until the question is painted. */
const timeToQuestion = (button) =>
  button.evaluate(
    (element) =>
      new Promise((resolve) => {
        const questions = () => document.querySelectorAll('[data-testid="question"]')
        const known = new Set(questions())
        let start
        element.addEventListener('pointerup', ({ timeStamp }) => {
          start = timeStamp
        })
        new PerformanceObserver((list, observer) => {
          observer.disconnect()
          resolve(Math.round(list.getEntries()[0].renderTime - start))
        }).observe({ type: 'element' })
        // The browser reports the paint time of a text with this attribute, even while the page is busy.
        const look = () => {
          const question = [...questions()].find((each) => !known.has(each))
          if (!question) return requestAnimationFrame(look)
          for (const part of question.querySelectorAll('*')) part.setAttribute('elementtiming', 'question')
        }
        look()
      }),
  )

const webRoot = process.env.WEB_ROOT ?? buildWeb('dist/web')
const app = await serve(webRoot)
const browser = await launchBrowser()
try {
  const { page, devtools } = await openPhone(browser, { baseURL: app.url })
  const signIn = await fetch(`${app.url}/control/sign-in`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ domain: 'linh.nguyen' }),
  })
  const { tokenId, userId, expireTime } = await signIn.json()
  const read = async (path) => {
    const answer = await fetch(`${app.url}${path}`, { headers: { authorization: `Bearer ${tokenId}` } })
    return (await answer.json()).data
  }
  let conversation
  for (let number = 1, isLast = false; !conversation && !isLast; number++) {
    const { items, pagination } = await read(`${API}?page=${number}&size=12`)
    isLast = !pagination.hasNextPage
    for (const { id } of items) {
      const { total } = (await read(`${API}/${id}?page=1&size=1`)).pagination
      if (total >= MESSAGES) conversation = id
    }
  }

  page.setDefaultTimeout(120_000)
  await page.addInitScript(watch)
  await page.addInitScript(
    (session) => {
      for (const [name, value] of Object.entries(session)) {
        localStorage.setItem(`default/${name}`, JSON.stringify(value))
      }
    },
    { '@TOKEN': tokenId, '@USERID': userId, '@TOKEN_EXPIRE_TIME': expireTime },
  )
  await page.goto(`/ai-agents/chat?conversationId=${conversation}`)
  const list = page.getByTestId('messages')
  await page.getByTestId('answer').first().waitFor()
  const pages = async () =>
    (await requestsAtRest(app.url)).filter(({ path }) => path === `${API}/${conversation}`).length
  await list.hover()
  while ((await pages()) <= MESSAGES / 12) await page.mouse.wheel(0, -20_000)
  await page.getByTestId('scroll-to-end').click()
  await requestsAtRest(app.url)

  const measure = async () => {
    await devtools.send('HeapProfiler.collectGarbage')
    return page.evaluate(() => document.querySelectorAll('*').length)
  }
  const start = await measure()
  const updates = () => page.evaluate(() => window.bench.updates.splice(0))
  await updates()
  await page.getByTestId('question-field').pressSequentially(QUESTION)
  const typing = await updates()

  const button = page.getByTestId('send-question')
  const first = timeToQuestion(button)
  await page.evaluate(() => window.bench.longTasks.splice(0))
  await button.tap()
  const taps = [await first]
  console.log(`Message rows drawn anew by typing: ${typing.length}`)

  await button.and(page.getByLabel('Send', { exact: true })).waitFor({ timeout: 600_000 })
  const flushes = (await updates()).filter(({ blocks }) => blocks)
  const longTasks = await page.evaluate(() => window.bench.longTasks)
  const summary = (name) => {
    const values = flushes.map((update) => update[name])
    return { median: median(values), most: Math.max(...values) }
  }
  console.log(`Drawn anew by each of ${flushes.length} flushes:`)
  console.table({ 'Markdown blocks': summary('blocks'), 'message rows': summary('rows') })
  const total = longTasks.reduce((sum, each) => sum + each, 0)
  console.log(
    `Long tasks: ${longTasks.length}, longest ${Math.max(0, ...longTasks)} ms, together ${total} ms`,
  )
  console.log(`Page nodes: ${start} at the start, ${await measure()} at the end`)

  while (taps.length < TAPS) {
    await page.getByTestId('question-field').pressSequentially(QUESTION)
    const question = timeToQuestion(button)
    await button.tap()
    taps.push(await question)
    await setTimeout(1000) // a tap right after the first would count as a double tap
    await button.tap()
    await button.and(page.getByLabel('Send', { exact: true })).waitFor()
  }
  console.log(`From a tap on send to the question on screen: ${median(taps)} ms (${taps.join(', ')})`)
} finally {
  await browser.close()
  await app.close()
}
