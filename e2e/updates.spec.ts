import { expect, test } from './fixtures'

const STORE = 'https://store.zuridor.example/app'

test.beforeEach(async ({ context }) => {
  await context.route(STORE, (route) => route.fulfill({ body: 'The store' }))
})

test('a newer version in the store is offered, and the version screen opens the store', async ({
  page,
  context,
  openApp,
  backend,
}) => {
  await backend.control('settings', { updates: { storeVersion: '2.1.0', releaseNote: 'A faster feed' } })
  await openApp(page)
  const offer = page.getByText('Version 2.1.0 is available')
  await expect(offer).toBeVisible()
  await page.mouse.click(180, 120) // a click outside the sheet does not close it
  await page.getByText('Maybe later').click()
  await expect(offer).toBeHidden()

  await page.goto('/version')
  await expect(page.getByText('zuRidor 2.1.0')).toBeVisible()
  await expect(page.getByText('A faster feed')).toBeVisible()
  const store = context.waitForEvent('page')
  await page.getByRole('button', { name: 'Update' }).click()
  await expect(await store).toHaveURL(STORE)
})

test('a mandatory update asks for a restart, and an optional one waits on the version screen', async ({
  page,
  openApp,
  backend,
}) => {
  test.slow() // starts the app four times
  const offer = (label: string, isMandatory: boolean) =>
    backend.control('settings', { updates: { package: { label, isMandatory } } })
  const restart = async () => {
    const restarted = page.waitForEvent('load')
    await page.getByRole('button', { name: 'Restart' }).click()
    await restarted
  }
  await offer('v2', true)
  await openApp(page)
  await expect(page.getByText('New version installed', { exact: true })).toBeVisible()
  await restart()

  await offer('v3', false)
  await page.goto('/version')
  await restart()
  await expect(page.getByRole('button', { name: 'You’re up to date' })).toBeDisabled()
})

test('an optional update leaves half a post alone when the user comes back to the app', async ({
  page,
  openApp,
  backend,
}) => {
  await backend.control('settings', { updates: { package: { label: 'v2', isMandatory: false } } })
  await openApp(page, '/orvex')
  await page.getByTestId('post-status-box').first().click()
  const field = page.getByRole('textbox')
  await field.fill('The lift is')
  await page.waitForFunction(() => localStorage.getItem('updates/pending'))
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await field.press('End')
  await field.pressSequentially(' working again')
  await page.getByTestId('post-button').click()
  await expect(page.getByTestId('orvex-news-feed-screen')).toContainText('The lift is working again')
})

test('a forced update blocks the app with a dialog that opens the store', async ({
  page,
  context,
  backend,
}) => {
  await backend.control('settings', { remoteSettings: { required_force_update: 'true' } })
  await page.goto('/')
  const alert = page.getByRole('alertdialog', { name: 'Please Update' })
  await expect(alert).toBeVisible()
  await page.keyboard.press('Escape')
  await page.mouse.click(20, 20)
  await expect(alert).toBeVisible()
  const store = context.waitForEvent('page')
  await alert.getByRole('button', { name: 'Update now' }).click()
  await expect(await store).toHaveURL(STORE)
})

test('a push message shows a banner, and a tap on the banner opens the post', async ({
  page,
  openApp,
  backend,
}) => {
  const send = async (message: object) =>
    (await page.request.post('/platform/push/send', { data: message })).json()
  const data = { templateId: 'COMMENT', objectId: '12', notificationId: 'n7' }
  await openApp(page)
  // Wait until the app receives messages. A message without a notification is never shown.
  await expect.poll(() => send({ data })).toEqual({ reached: 1 })

  await send({ notification: { title: 'Mai Tran', body: 'commented on your post' }, data })
  const banner = page.getByTestId('system-banner')
  await expect(banner).toHaveText('Mai Trancommented on your post')
  await banner.click()
  await expect(page).toHaveURL('/feed-detail?id=12')
  await expect
    .poll(() => backend.requests('/features/v2/social/notification/viewed-notification'))
    .toMatchObject([{ method: 'POST', query: { notificationId: 'n7' } }])
  await expect
    .poll(() => backend.requests('/features/v1/social/notification/firebase/put-token'))
    .toMatchObject([{ query: { isRefreshFcmToken: 'false' } }])
})
