// Takes the picture of four screens in README.md from the built app and writes docs/screens.webp, in Chromium.
// Run `node scripts/assets/readmePicture.mjs` after a change of these screens and commit what it writes.
import { mkdirSync, writeFileSync } from 'node:fs'
import { launchBrowser, openPhone, requestsAtRest, serve } from '../bench/lab.mjs'
import { buildWeb } from '../build-web.mjs'

const QUALITY = 82
const target = new URL('../../docs/screens.webp', import.meta.url)

const SCREENS = [
  {
    address: '/',
    // The strip of news moves on every few seconds.
    finish: (page) =>
      page.getByTestId('hot-news').evaluate((strip) => {
        strip.scrollLeft = 0
      }),
  },
  {
    address: '/orvex',
    prepare: async (page) => {
      const post = page.getByTestId('post').filter({ hasText: 'the good coffee machine' })
      await page.mouse.move(180, 400)
      for (let step = 0; step < 50 && !(await post.isVisible()); step++) await page.mouse.wheel(0, 300)
      await post.evaluate((element) => element.scrollIntoView())
    },
  },
  {
    address: '/ai-agents/chat',
    prepare: async (page) => {
      const field = page.getByTestId('question-field')
      await field.fill('Chart of the budget')
      await field.press('Enter')
      await page.getByTestId('answer').getByRole('button', { name: 'Dislike' }).waitFor()
    },
  },
  { address: '/expense' },
]

async function takeScreen(page, url, { address, prepare, finish }) {
  const settle = async () => {
    await requestsAtRest(url)
    await page.waitForFunction(() => [...document.images].every(({ complete }) => complete))
  }
  await page.goto(url + address)
  await settle()
  if (prepare) {
    await prepare(page)
    await settle()
  }
  await finish?.(page)
  return page.screenshot()
}

/** Puts the screens side by side in phone frames, on a transparent background. */
async function compose(browser, screens) {
  const page = await browser.newPage({ viewport: { width: 1600, height: 810 } })
  const frame = 'padding-top: 12px; background: white; border: 5px solid #1c1b20; border-radius: 36px'
  const pictures = screens.map(
    (png) => `<img src="data:image/png;base64,${png.toString('base64')}" style="${frame}">`,
  )
  await page.setContent(
    `<body style="margin: 0; display: flex; justify-content: space-between">${pictures.join('')}</body>`,
  )
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } })
  const { data } = await devtools.send('Page.captureScreenshot', { format: 'webp', quality: QUALITY })
  return Buffer.from(data, 'base64')
}

const app = await serve(process.env.WEB_ROOT ?? buildWeb('dist/web'))
const browser = await launchBrowser()
try {
  const { page } = await openPhone(browser, { slowdown: 1, viewport: { width: 375, height: 788 } })
  await page.goto(app.url)
  const popup = page.waitForEvent('popup')
  await page.getByTestId('btn-login').click()
  await (await popup).locator('[data-account="linh.nguyen"]').click()
  await page.getByTestId('home-screen').waitFor()

  const screens = []
  for (const screen of SCREENS) screens.push(await takeScreen(page, app.url, screen))
  const picture = await compose(browser, screens)
  mkdirSync(new URL('./', target), { recursive: true })
  writeFileSync(target, picture)
  console.log(`docs/screens.webp: ${Math.round(picture.length / 1024)} kB`)
} finally {
  await browser.close()
  await app.close()
}
