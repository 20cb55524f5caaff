import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const FEED = '/features/v2/social/feed/list-user-home'
const PIN = '/features/v2/social/hotNews/pinOrUnpinHotNews'
const DELETE = '/features/v1/social/feed/delete'
const VIEW = '/features/v1/social/view/viewFeed'
const THAI = /[\u0e00-\u0e7f]/

const openNews = (page: Page) => page.getByRole('tab', { name: 'Community', exact: true }).click()
const news = (page: Page) => page.getByTestId('orvex-news-feed-screen')

test('the news feed loads page by page, and its posts can be translated and opened', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page)
  await openNews(page)
  const posts = page.getByTestId('post')
  await expect(posts.first()).toBeVisible()
  const texts = await posts.allInnerTexts()
  const post = posts.nth(texts.findIndex((text) => text.includes('Comment') && !THAI.test(text)))
  const text = post.getByTestId('post-text')
  const original = await text.innerText()

  let answer = () => {}
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve
  })
  await page.route('**/common/translate', async (route) => {
    await isAnswered
    await route.continue()
  })
  await post.getByTestId('post-translate').click()
  await page.getByRole('radio', { name: 'Thai' }).click()
  await expect(post.getByTestId('post-translate')).toHaveText('Translating...')
  await expect(text).toHaveText(original, { useInnerText: true })
  answer()
  await expect(text).toContainText(THAI)

  await text.click({ position: { x: 4, y: 4 } })
  await expect(page).toHaveURL(/\/feed-detail\?.*currentLang=th/)
  await page.goBack()
  await expect(text).toContainText(THAI)

  // The app reports each viewed post to the server only once.
  await expect.poll(async () => (await backend.requests(VIEW)).length).toBeGreaterThan(0)
  const viewed = (await backend.requests(VIEW)).map(({ query }) => query.feedId)
  expect(new Set(viewed).size).toBe(viewed.length)

  const offsets = async () => (await backend.requests(FEED)).map(({ query }) => Number(query.offset))
  await news(page).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    expect((await offsets()).length).toBeGreaterThan(5)
  }).toPass()
  const asked = await offsets()
  expect(asked).toEqual(asked.map((_, index) => 5 * index))
})

test('a post in the news feed is unpinned or deleted only after the server has confirmed it', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/', 'mai.tran')
  await openNews(page)
  const pinned = page.getByTestId('post-pinned')
  const post = page
    .getByTestId('post')
    .filter({ has: pinned })
    .filter({ has: page.getByTestId('post-actions') })
    .first()
  const words = (await post.getByTestId('post-text').innerText()).slice(0, 40)
  const same = page.getByTestId('post').filter({ hasText: words })
  const choose = async (action: string) => {
    await same.getByTestId('post-actions').click()
    await page.getByRole('button', { name: action }).click()
  }
  const answered = (path: string) =>
    expect.poll(async () => (await backend.requests(path)).length, { message: path })

  await backend.fault({ path: PIN, kind: 500, times: 1 })
  await choose('Unpin from Hot News')
  await answered(PIN).toBe(1)
  await choose('Unpin from Hot News')
  await expect(page.getByText('You’ve unpinned the post from Hot News')).toBeVisible()
  await expect(same.getByTestId('post-pinned')).toBeHidden()
  await choose('Pin to Hot News')
  await expect(same.getByTestId('post-pinned')).toBeVisible()
  const sent = [false, false, true].map((isPin) => ({ body: { isPin } }))
  expect(await backend.requests(PIN)).toMatchObject(sent)

  await backend.fault({ path: DELETE, kind: 500, times: 1 })
  await choose('Delete post')
  await page.getByRole('button', { name: 'Yes' }).click()
  await answered(DELETE).toBe(1)
  await choose('Delete post')
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect(same).toHaveCount(0)
})

test('the posts of the news feed are hidden while offline, and return with the connection', async ({
  page,
  context,
  openApp,
}) => {
  await openApp(page)
  await openNews(page)
  const first = page.getByTestId('post').first()
  await expect(first).toBeVisible()
  await context.setOffline(true)
  await expect(first).toBeHidden()
  await context.setOffline(false)
  await expect(first).toBeVisible()
})

test('a news feed that fails to load shows an error and can be retried', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.fault({ path: FEED, kind: 500 })
  await openApp(page)
  await openNews(page)
  await expect(page.getByTestId('post-status-box')).toBeVisible()
  const again = news(page).getByRole('button', { name: 'Try again' })
  await expect(again).toBeVisible({ timeout: 5000 })
  await expect(news(page).getByText("You're all caught up")).toBeHidden()
  // The app repeats the failed request three times by itself.
  await expect.poll(async () => (await backend.requests(FEED)).length, { timeout: 15_000 }).toBe(4)
  await backend.control('reset')
  await again.click()
  await expect(page.getByTestId('post').first()).toBeVisible()
})
