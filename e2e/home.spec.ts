import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const NOTIFICATIONS = '/features/v2/social/notification'
const TOTALS = '/integration/api/zuridor/task/getTotal'
const NEWS = '/features/v2/social/feed/list-group-home'

const home = (page: Page) => page.getByTestId('home-screen')
const tasks = (page: Page) => page.getByTestId('home-widget-TASK')
const bell = (page: Page) => page.getByTestId('noti-icon').filter({ visible: true })
const rows = (page: Page) => page.getByTestId('notification')
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

test('the home screen requests its data once, advances its news and refreshes in the background', async ({
  page,
  backend,
  openApp,
}) => {
  await page.clock.install()
  await openApp(page)
  const cards = home(page).getByTestId('hot-news')
  await expect(home(page).getByTestId('event-agenda-row').first()).toBeVisible()
  await expect(home(page).getByTestId('quick-action')).toHaveCount(7)
  await expect(tasks(page)).toHaveText(/Open Tasks[1-9]\d* Open/)
  const paths = [
    TOTALS,
    NEWS,
    '/features/v1/work/quick-action',
    '/features/v1/quibo/enrollExist',
    '/features/v1/event/calendar',
    `${NOTIFICATIONS}/list`,
  ]
  for (const path of paths) await expect.poll(() => backend.requests(path), path).toHaveLength(1)

  const place = () => cards.evaluate((element) => element.scrollLeft)
  // From now on time passes only with `runFor`, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 1000)
  const showsNextCard = async () => {
    const before = await place()
    await page.clock.runFor(4000)
    await expect.poll(async () => (await place()) !== before && (await place()) % 320 === 0).toBe(true)
  }
  await showsNextCard()
  await page.clock.runFor(100) // until the app has noticed that the row has stopped
  await page.clock.setSystemTime(Date.now() - 10_000) // the news also advance after the clock is set back
  await showsNextCard()
  const shown = await place()

  // While another screen is open, the row of news does not advance. Going back refreshes the data in the
  // background.
  await tasks(page).click()
  await page.clock.runFor(9000)
  await expect(page).toHaveURL(/my-tasks/)
  await tab(page, 'Home').click()
  await page.clock.runFor(300) // until taps count again
  expect(await place()).toBe(shown)
  await page.clock.runFor(800)
  await expect.poll(() => backend.requests(TOTALS)).toHaveLength(2)
  await expect(cards).toBeVisible()

  // Pressing the active tab scrolls to the top, or refreshes the screen if it is at the top already.
  await home(page).evaluate((element) => {
    element.scrollTop = 300
  })
  await tab(page, 'Home').click()
  await page.clock.runFor(1500)
  await expect.poll(() => home(page).evaluate((element) => element.scrollTop)).toBe(0)
  expect(await backend.requests(TOTALS)).toHaveLength(2)
  // The app learns 100 ms later that the page has stopped at its top.
  await page.clock.runFor(100)
  await tab(page, 'Home').click()
  await page.clock.runFor(1100)
  await expect.poll(() => backend.requests(TOTALS)).toHaveLength(3)

  await page.clock.resume()
  await cards.getByTestId('hot-news-card').first().click()
  await expect(page).toHaveURL(/feed-detail/)
  await expect.poll(() => backend.requests('/features/v1/social/hotNews/readHotNews')).toHaveLength(1)
})

test('the home screen refreshes after a pull and after two minutes in the background', async ({
  page,
  backend,
  openApp,
}) => {
  // Scroll without animation, because an animated scroll that is requested right before the page is hidden
  // would start after that.
  await page.addInitScript(() => {
    const { scroll } = Element.prototype
    Element.prototype.scroll = function (to?: unknown) {
      Reflect.apply(scroll, this, [{ ...(to as ScrollToOptions), behavior: 'instant' }])
    }
  })
  await page.clock.install()
  await openApp(page)
  const cards = home(page).getByTestId('hot-news')
  await expect(home(page).getByTestId('event-agenda-row').first()).toBeVisible()
  await expect(cards).toBeVisible()
  const asked = async (path: string) => (await backend.requests(path)).length
  await expect.poll(() => asked(TOTALS)).toBe(1)

  const cdp = await page.context().newCDPSession(page)
  const touch = (type: string, y?: number) =>
    cdp.send('Input.dispatchTouchEvent', { type: type as 'touchMove', touchPoints: y ? [{ x: 180, y }] : [] })
  await touch('touchStart', 350)
  for (let y = 360; y <= 600; y += 20) await touch('touchMove', y)
  await touch('touchEnd')
  await page.clock.runFor(1100)
  await expect.poll(() => asked(TOTALS)).toBe(2)
  await expect.poll(() => asked('/features/v1/event/calendar')).toBe(2)

  const show = (visibility: string) =>
    page.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, visibility)
  const place = () => cards.evaluate((row) => Math.round(row.scrollLeft))
  for (const [away, expected] of [
    // Ten seconds less than two minutes, because the clock also advances in real time.
    [110_000, 2],
    [121_000, 3],
  ] as const) {
    await show('hidden')
    const before = await place()
    await page.clock.runFor(away)
    expect(await place()).toBe(before)
    await show('visible')
    await page.clock.runFor(1100)
    await expect.poll(() => asked(TOTALS)).toBe(expected)
  }

  // The date changes at midnight while the screen is open.
  const day = page.getByTestId('open-calendar')
  const yesterday = await day.innerText()
  await page.clock.fastForward(86_400_000)
  await expect(day).not.toHaveText(yesterday)
})

test('the tiles open their lists every time, and Back returns to the home screen', async ({
  page,
  openApp,
}) => {
  await openApp(page)
  for (const [tile, address] of [
    ['TASK', /my-tasks/],
    ['FORM', /my-requests/],
    ['TASK', /my-tasks/],
    ['FORM', /my-requests/],
  ] as const) {
    await page.getByTestId(`home-widget-${tile}`).click()
    await expect(page).toHaveURL(address)
    await page.goBack()
    await expect(page).toHaveURL('/')
    await expect(home(page)).toBeVisible()
  }
})

test('notifications can be read, opened and answered, and new ones arrive', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page)
  await expect(bell(page)).toHaveText('5')
  await bell(page).click()
  const comment = rows(page).filter({ hasText: 'commented on your post' }).first()
  await expect(comment).toBeVisible()
  await expect.poll(() => backend.requests(`${NOTIFICATIONS}/update-status`)).toHaveLength(1)

  const background = () => comment.evaluate((row) => getComputedStyle(row).backgroundColor)
  expect(await background()).not.toBe('rgb(255, 255, 255)')
  await comment.click()
  await expect(page).toHaveURL(/feed-detail\?id=/)
  const [, post] = /id=(\w+)/.exec(page.url()) ?? []
  await page.goBack()
  await expect.poll(background).toBe('rgb(255, 255, 255)')
  await page.getByRole('button', { name: 'Say congrats' }).first().click()
  await expect(page).toHaveURL(/seeComment=true/)
  await page.goBack()
  const connection = rows(page).filter({ hasText: 'connected with you' }).first()
  const [name = ''] = (await connection.innerText()).split(' connected with you')
  await connection.getByRole('button', { name: 'Connect back' }).click()
  await expect.poll(() => backend.requests('/users/v1/connect/people')).toHaveLength(1)
  await page.goBack()
  await expect(rows(page).filter({ hasText: `${name} has connected back` })).toContainText('Write something')

  const list = page.getByTestId('notification-screen')
  await expect(async () => {
    await list.hover()
    await page.mouse.wheel(0, 3000)
    await expect(list.getByText("You're all caught up!")).toBeVisible({ timeout: 500 })
  }).toPass()
  await page.goBack()
  await expect(bell(page)).toHaveText('')

  const { tokenId } = await backend.control('sign-in', { domain: 'james.okoro' })
  await page.request.post(`/features/v2/social/like/react?feedId=${post}&reactIcon=love`, {
    headers: { authorization: `Bearer ${tokenId}` },
  })
  await bell(page).click()
  await expect(rows(page).first()).toContainText('James Okoro')
})

test('the home screen and notifications show errors, a lost connection and empty lists differently', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  await openApp(page)
  await expect(tasks(page)).toHaveText(/Open Tasks[1-9]\d* Open/)
  await expect
    .poll(() => page.evaluate(() => localStorage['default/ROOT_STORE_HOMESTORE']))
    .toContain('feedId')

  // The totals of the last visit are still shown. Everything else shows an error.
  await backend.fault({ path: '/features/', kind: 500 })
  await backend.fault({ path: '/integration/', kind: 500 })
  await page.reload()
  await expect(tasks(page)).toHaveText(/Open Tasks[1-9]\d* Open/)
  const retry = page.getByRole('button', { name: 'Try again' }).filter({ visible: true })
  await expect(retry).toBeVisible()
  await bell(page).click()
  await expect(page.getByTestId('notification-screen').getByText('An error occurred!')).toBeVisible()
  await backend.reset('empty')
  await retry.click()
  await expect(page.getByTestId('notification-screen').getByText("You're all caught up!")).toBeVisible()
  await context.setOffline(true)
  await expect(page.getByText('No internet connection.').filter({ visible: true })).toBeVisible()
  await context.setOffline(false)
  // Going back to the home screen loads its data again.
  await page.goBack()
  await expect(home(page).getByText('No event found')).toBeVisible()
})
