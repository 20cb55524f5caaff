// Measures a list of 5,000 rows with pictures on a slow phone: `node scripts/bench/list.mjs`. Prints the
// number of DOM nodes while scrolling, and how many rows re-render after one press.
import { buildWeb } from '../build-web.mjs'
import { launchBrowser, openPhone, serve } from './lab.mjs'

const STOPS = 10
const SWIPES = 5

const countNodes = () => document.querySelectorAll('*').length

/** Returns the visible rows, and how often each row of the list has rendered. */
function readRows() {
  const shown = [...document.querySelectorAll('[data-testid^="row-"]')].filter((row) => {
    const { top, bottom } = row.getBoundingClientRect()
    return top < innerHeight && bottom > 0
  })
  return { shown: shown.map((row) => Number(row.dataset.testid.slice(4))), draws: { ...window.__rowDraws } }
}

const webRoot = process.env.WEB_ROOT ?? buildWeb('dist/web-test', { EXPO_PUBLIC_CATALOGUE: '1' })
const app = await serve(webRoot)
const browser = await launchBrowser()
try {
  const { page, devtools } = await openPhone(browser)
  await page.goto(`${app.url}/catalogue/LongList`)
  const list = page.getByTestId('long-list')
  await page.getByTestId('row-0').waitFor()
  await list.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  const { x, y, width, height } = await list.boundingBox()

  const stops = []
  for (let stop = 0; stop <= STOPS; stop++) {
    await list.evaluate((element, part) => {
      const scroller = [element, ...element.querySelectorAll('*')].find(
        ({ scrollHeight, clientHeight }) => scrollHeight > 10 * clientHeight,
      )
      scroller.scrollTop = part * scroller.scrollHeight
    }, stop / STOPS)
    let most = await page.evaluate(countNodes)
    for (let swipe = 0; swipe < SWIPES; swipe++) {
      await devtools.send('Input.synthesizeScrollGesture', {
        x: x + width / 2,
        y: y + height / 2,
        yDistance: stop < STOPS ? -2000 : 2000,
        speed: 3000,
        gestureSourceType: 'mouse',
      })
      most = Math.max(most, await page.evaluate(countNodes))
    }
    const { shown } = await page.evaluate(readRows)
    stops.push({ row: shown[0] + 1, 'most nodes': most })
  }
  console.table(stops)

  const before = await page.evaluate(readRows)
  const like = page.getByTestId(`like-${before.shown.at(-1)}`)
  await like.click()
  await like.getByText('Liked').waitFor()
  const after = await page.evaluate(readRows)
  const redrawn = Object.keys(after.draws).filter((id) => after.draws[id] !== before.draws[id])
  console.log(`Rows redrawn by one press: ${redrawn.length}`)
} finally {
  await browser.close()
  await app.close()
}
