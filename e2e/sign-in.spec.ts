import { expect, test } from './fixtures'

const storage = () => JSON.stringify({ ...localStorage, ...sessionStorage })

test('the session survives a reload, and an invalid session is removed together with the user data', async ({
  page,
  backend,
  signIn,
}) => {
  await page.goto('/user-detail?domain=mai.tran')
  await signIn(page)

  // After the sign-in the requested screen opens, with the tabs below it.
  await expect(page).toHaveURL(/\/user-detail\?domain=mai\.tran$/)
  await page.getByRole('button', { name: 'Go Back' }).click()
  await expect(page).toHaveURL(/:\d+\/$/)
  await expect(page.getByTestId('user-detail-screen')).toHaveCount(0)
  await page.getByTestId('social-tabbar').click()
  await page.getByRole('tab', { name: 'Groups' }).click()
  await expect(page).toHaveURL(/\/orvex\/groups$/)
  await page.getByTestId('search-icon').and(page.locator(':visible')).click()
  await expect(page).toHaveURL(/\/search\?type=groups$/)
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Groups' })).toHaveAttribute('aria-selected', 'true')

  await page.reload()
  await expect(page.getByRole('tab', { name: 'Groups' })).toHaveAttribute('aria-selected', 'true')
  expect(await page.evaluate(storage)).toContain('linh.nguyen')

  // The server no longer knows the token.
  await backend.fault({ path: '/users/v1/profile/get-by-id', kind: 401, times: 1 })
  await page.reload()
  await expect(page.getByTestId('btn-login')).toBeVisible()
  await expect(page).toHaveURL(/:\d+\/$/)
  expect(await page.evaluate(storage)).not.toMatch(/linh\.nguyen|token-/)

  await signIn(page, 'james.okoro')
  await expect(page.getByTestId('home-tabbar')).toBeVisible()
  await expect(page).toHaveURL(/:\d+\/$/)
})

test('a sign-out or a new sign-in applies to all tabs of the browser', async ({
  page,
  context,
  openApp,
  signIn,
}) => {
  // If the browser asks whether to leave the page, stay. After a sign-out it must not ask, even with edits.
  page.on('dialog', (question) => question.dismiss())
  await openApp(page, '/my-introduction')
  await page.getByRole('textbox', { name: 'Experience' }).click()
  await page.keyboard.type('I run the night trains.')
  const other = await context.newPage()
  await other.goto('/profile-stack')
  await other.getByText('Sign out').click()
  await other.getByTestId('action-sheet').getByText('Sign out', { exact: true }).click()
  await expect(page.getByTestId('btn-login')).toBeVisible()

  await signIn(other, 'james.okoro')
  await expect(page.getByTestId('home-tabbar')).toBeVisible()
  await page.goto('/profile-stack')
  await expect(page.getByText('James Okoro')).toBeVisible()
  await expect(page.getByText('Linh Nguyễn')).toBeHidden()
})

const refusals = {
  'the user cancels': undefined,
  'the token request is rejected': { path: '/auth/', kind: 401 },
  'the profile fails to load': { path: '/users/v1/profile/get-by-id', kind: 500 },
}
for (const [reason, fault] of Object.entries(refusals)) {
  test(`sign-in shows an error when ${reason}, and can be retried`, async ({ page, backend, signIn }) => {
    if (fault) await backend.fault({ ...fault, times: 1 })
    await page.goto('/')
    const opened = page.waitForEvent('popup')
    await page.getByTestId('btn-login').click()
    await (await opened).locator(fault ? '[data-account="linh.nguyen"]' : '.cancel').click()

    await expect(page.getByText('Login failed')).toBeVisible()
    await page.getByRole('button', { name: 'Go Back' }).click()
    await expect(page.getByText('Login failed')).toBeHidden()
    await signIn(page)
    await expect(page.getByTestId('home-tabbar')).toBeVisible()
  })
}

test('sign-in continues on the same page if the browser blocks pop-up windows', async ({ page }) => {
  await page.addInitScript(() => {
    window.open = () => null
  })
  await page.goto('/notification')
  await page.getByTestId('btn-login').click()
  await page.locator('[data-account="linh.nguyen"]').click()
  await expect(page.getByTestId('login-screen')).toBeHidden()
  await expect(page).toHaveURL(/\/notification$/)
})

test('the app starts without a connection and shows that it is offline', async ({ page, openApp }) => {
  await openApp(page)
  // The app stores the data for its next start only after the first screen has loaded.
  await expect.poll(() => page.evaluate(storage)).toContain('linh.nguyen')

  await page.addInitScript(() => {
    Object.defineProperty(Navigator.prototype, 'onLine', { configurable: true, get: () => false })
  })
  await page.route(/\/(users|features|personalization)\//, (route) => route.abort())
  await page.reload()
  await expect(page.getByText('You are currently offline.')).toBeVisible()
  await expect(page.getByTestId('home-tabbar')).toBeVisible()

  await page.evaluate(() => {
    Object.defineProperty(Navigator.prototype, 'onLine', { configurable: true, get: () => true })
    window.dispatchEvent(new Event('online'))
  })
  await expect(page.getByText('Your internet connection was restored.')).toBeVisible()
})

const losses = { 'its code': /OrvexTabStack|shared-/, 'a part of it': /BrowserList/ }
for (const [lost, file] of Object.entries(losses)) {
  test(`a screen can be retried without a reload of the page after ${lost} failed to load`, async ({
    page,
    openApp,
  }) => {
    await page.route(file, (route) => route.abort())
    await openApp(page, '/orvex')
    const retry = page.getByRole('button', { name: 'Try again' }).first()
    await expect(retry).toBeVisible()
    await expect(page.getByTestId('home-tabbar')).toBeVisible()
    await page.unroute(file)
    await page.evaluate(() => Object.assign(window, { isSameStart: true }))
    await retry.click()
    await expect(page.getByText("What's on your mind")).toBeVisible()
    await expect(retry).toBeHidden()
    expect(await page.evaluate(() => 'isSameStart' in window)).toBe(true)
  })
}
