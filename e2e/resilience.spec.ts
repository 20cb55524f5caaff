import { expect, test } from './fixtures'

const FEED = '/features/v2/social/feed/list-user-home'

test('a post with invalid data only shows an error in its own place, and is reported once', async ({
  page,
  backend,
  openApp,
}) => {
  await page.route(`**${FEED}?offset=0&*`, async (route) => {
    const response = await route.fetch()
    const json = await response.json()
    const [deep, broken] = Object.values<{ multiLanguageData: Record<string, object> }>(json.data.feeds)
    const write = (post: typeof deep, message: unknown) => {
      for (const text of Object.values(post.multiLanguageData)) Object.assign(text, { message })
    }
    write(deep, `${'<div>'.repeat(2000)}The deepest post${'</div>'.repeat(2000)}`)
    write(broken, { not: 'a text' })
    await route.fulfill({ response, json })
  })
  await openApp(page, '/orvex')
  const news = page.getByTestId('orvex-news-feed-screen')
  await expect(news.getByText('The deepest post')).toBeVisible()
  await expect(news.getByText('Something went wrong')).toHaveCount(1)
  await expect(news.getByTestId('post').nth(1)).toBeVisible()
  await page.getByRole('tab', { name: 'Community', exact: true }).click() // reloads the news
  await expect.poll(async () => (await backend.requests(FEED)).length).toBe(2)
  const reports = async () => (await (await fetch(`${backend.url}/control/records`)).json()).crashes
  await expect.poll(reports).toHaveLength(1)
})

test('a covered news feed loads no further pages and keeps its scroll position', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page)
  const community = page.getByTestId('social-tabbar')
  await community.click()
  const news = page.getByTestId('orvex-news-feed-screen')
  await news.getByTestId('post').first().hover()
  await page.mouse.wheel(0, 1500)
  const place = () => news.evaluate((list) => list.scrollTop)
  const lastPage = async () =>
    Math.max(...(await backend.requests(FEED)).map(({ query }) => Number(query.offset)))
  await expect.poll(lastPage).toBeGreaterThan(0)
  const asked = await lastPage()
  const before = await place()
  expect(before).toBeGreaterThan(1000)

  await page.getByTestId('home-tabbar').click()
  await page.getByLabel('Profile').click()
  await page.getByText('Settings', { exact: true }).click()
  await page.getByText('App language').click()
  await page.getByRole('radio', { name: 'Bahasa Indonesia' }).click()
  await expect(page.getByRole('heading', { name: 'Bahasa aplikasi' })).toBeVisible()
  await page.getByRole('radio', { name: 'English' }).click()
  await expect(page.getByRole('heading', { name: 'App language' })).toBeVisible()

  for (const address of ['/profile-stack/settings', '/profile-stack', '/']) {
    await page.goBack()
    await expect(page).toHaveURL(address)
  }
  await community.click()
  await expect(news).toBeVisible()
  expect(Math.abs((await place()) - before)).toBeLessThan(200)
  // One more page may have been requested before the screen was covered.
  expect(await lastPage()).toBeLessThanOrEqual(asked + 5)
})

test('a post written in a group appears in the news tab that was opened before', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/orvex')
  const news = page.getByTestId('orvex-news-feed-screen')
  await expect(news.getByTestId('post').first()).toBeVisible()
  await page.getByRole('tab', { name: 'Groups', exact: true }).click()
  await page.getByTestId('joined-group').filter({ hasText: 'Design Corner' }).click()
  await page.getByTestId('group-detail-screen').getByTestId('post-status-box').click()
  await page.getByPlaceholder("What's on your mind, Linh?").fill('Written in the group')
  await page.getByTestId('post-button').click()
  await expect(page.getByText('Your post has been published')).toBeVisible()
  await page.goBack()
  await page.getByRole('tab', { name: 'My Day', exact: true }).click()
  await expect(news.getByTestId('post').filter({ hasText: 'Written in the group' })).toBeVisible()
})

test('Back first closes the sign-out dialog, then leaves the profile screen', async ({ page, openApp }) => {
  await openApp(page)
  await page.getByLabel('Profile').click()
  await page.getByText('Sign out').click()
  const question = page.getByTestId('action-sheet')
  await expect(question).toBeVisible()
  page.goBack().catch(() => undefined) // never resolves, because the page stays
  await expect(question).toHaveCount(0)
  await expect(page).toHaveURL('/profile-stack')
  await page.goBack()
  await expect(page).toHaveURL('/')
})

test('the app and its home screen recover from a connection that is lost during the start', async ({
  page,
  context,
  openApp,
}) => {
  let lost = true
  await page.route(/allIcons/, (route) => (lost ? route.abort() : route.continue()))
  await openApp(page, '/profile-stack')
  await expect(page.getByTestId('profile-screen')).toBeVisible()
  // Wait until the code of the home screen, which is below this one, has loaded.
  await expect(page.getByTestId('home-screen')).toBeAttached()
  await context.setOffline(true)
  await expect(page.getByTestId('snack-bar')).toContainText('You are currently offline')
  await page.getByRole('button', { name: 'Go Back' }).click()
  await expect(page.getByTestId('home-screen')).toBeVisible()
  lost = false
  await context.setOffline(false)
  await expect(page.getByTestId('hot-news-card').first()).toBeVisible()
})
