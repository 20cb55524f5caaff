import type { FileChooser } from '@playwright/test'
import { expect, test } from './fixtures'

const PERSON = 'Sophie Bennett'

test('a user can find and connect to a colleague, and change the language and privacy settings', async ({
  page,
  openApp,
  backend,
}) => {
  const back = () => page.getByTestId('header-back-navigation').last().click()
  await openApp(page, '/profile-stack')
  await page.getByText('View my profile').click()
  await page.getByText('Connections', { exact: true }).click()
  await page.getByPlaceholder('Search colleagues').fill('sophie')
  await expect(page.getByText('1 colleague', { exact: true })).toBeVisible()
  await page.getByText(PERSON).click()

  const person = page.getByTestId('user-detail-screen').last()
  await expect(person.getByText('You can simply call me Sophie')).toBeVisible()
  await person.getByRole('button', { name: 'Connect' }).click()
  await expect(page.getByText(`You connected to ${PERSON}.`)).toBeVisible()
  await expect(person.getByRole('button', { name: 'Connected' })).toBeVisible()
  await back()
  await expect(page.getByRole('button', { name: 'Connected' })).toBeVisible()
  await page.getByText(PERSON, { exact: true }).last().click()

  await person.getByText('Posts', { exact: true }).click()
  const wall = page.getByTestId('user-wall-screen')
  await expect(wall.getByTestId('post').first()).toContainText(PERSON)
  await expect(wall.getByTestId('post-status-box')).toBeInViewport()
  await expect(wall.getByTestId('connect-bar')).toBeHidden()

  await page.goto('/profile-stack')
  await page.getByText('Settings', { exact: true }).click()
  await page.getByText('App language').click()
  await page.getByText('Bahasa Indonesia').click()
  await expect(page.getByRole('heading', { name: 'Bahasa aplikasi' })).toBeVisible()
  await page.getByText('English', { exact: true }).click()
  await expect(page.getByRole('heading', { name: 'App language' })).toBeVisible()

  await back()
  await expect(page.getByText('Bahasa Indonesia')).toHaveCount(0)
  await back()
  await page.getByText('Privacy', { exact: true }).click()
  await page.getByText('Work anniversary').click()
  await page.getByRole('radio', { name: 'Don’t show' }).click()
  await back()
  const saved = () => backend.requests('/users/v1/user/putUserSetting')
  await expect.poll(async () => (await saved()).length).toBe(3)
  await page.goto('/privacy/work-anniversary')
  await expect(page.getByRole('radio', { name: 'Don’t show' })).toBeChecked()
})

test('a birthday hidden on another device stays hidden', async ({ page, openApp }) => {
  await openApp(page, '/privacy')
  await page.getByText('Birthday').click()
  const notify = page.getByRole('switch')
  await expect(notify).toBeChecked()
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem('default/@TOKEN')!))
  const elsewhere = { headers: { Authorization: `Bearer ${token}` } }
  await page.request.post('/users/v1/user/putUserSetting', {
    ...elsewhere,
    data: { birthday: 'DO_NOT_SHOW' },
  })
  await notify.click()
  await page.getByTestId('header-back-navigation').last().click()
  const stored = async () =>
    (await (await page.request.get('/users/v1/user/getUserSetting', elsewhere)).json()).data
  await expect.poll(stored).toMatchObject({ isNotifyBirthday: false, birthday: 'DO_NOT_SHOW' })
})

test('failed requests to connect or to change a privacy setting leave the screen unchanged', async ({
  page,
  openApp,
  backend,
}) => {
  await backend.fault({ path: '/users/v1/connect/people', kind: 500, times: 2 })
  await backend.fault({ path: '/users/v1/user/putUserSetting', kind: 500 })
  await openApp(page, '/user-detail?domain=sophie.bennett&autoConnect=true')
  const connect = page.getByRole('button', { name: 'Connect', exact: true })
  await connect.click()
  await expect(page.getByText(`Connect with ${PERSON} failed`)).toBeVisible()
  await expect(connect).toBeEnabled()
  // Opening the link must not send the request. The only one comes from the button.
  expect(await backend.requests('/users/v1/connect/people')).toHaveLength(1)

  await page.getByText('Posts', { exact: true }).click()
  await page.getByTestId('connect-bar').getByRole('button').click()
  await expect.poll(() => backend.requests('/users/v1/connect/people')).toHaveLength(2)
  await expect(page.getByTestId('connect-bar')).toBeVisible()
  const like = page.getByTestId('user-wall-screen').getByText('Like', { exact: true }).first()
  await expect(like).toBeHidden()
  const wall = page.getByTestId('user-wall-screen')
  await expect(wall.getByTestId('post-status-box')).toBeHidden()
  await page.getByTestId('connect-bar').getByRole('button').click()
  await expect(like).toBeVisible()
  await expect(wall.getByTestId('post-status-box')).toBeVisible()
  await page.reload()
  await expect(like).toBeVisible()

  await page.goto('/privacy')
  await page.getByText('Birthday').click()
  const hidden = page.getByRole('radio', { name: 'Don’t show' })
  await hidden.click()
  await page.getByTestId('header-back-navigation').last().click()
  await expect(page.getByTestId('snack-bar')).toBeVisible()
  await page.getByText('Birthday').click()
  await expect(hidden).not.toBeChecked()

  await page.goto('/user-detail?domain=nobody')
  await page.getByText('Go Back', { exact: true }).click()
  await expect(page).toHaveURL('/')
})

test('a new profile photo can be cropped, and an invalid image file shows an error', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/user-detail?domain=linh.nguyen')
  const pick = async (files: Parameters<FileChooser['setFiles']>[0]) => {
    await page.getByRole('button', { name: 'Edit profile photo' }).click()
    await page.getByText('Edit profile photo', { exact: true }).click()
    const chooser = page.waitForEvent('filechooser')
    await page.getByTestId('gallery').getByRole('button').click()
    await (await chooser).setFiles(files)
  }
  await pick('local-backend/seed/media/posts/coffee.webp')
  await page.getByTestId('crop-done').dblclick()
  await expect(page.getByRole('button', { name: 'Edit profile photo' })).toBeEnabled()
  await expect(page.getByTestId('crop-picture')).toHaveCount(0)

  await pick({ name: 'words.png', mimeType: 'image/png', buffer: Buffer.from('no picture') })
  await expect(page.getByText('Something wrong, please try again.')).toBeVisible()
  await expect(page.getByTestId('crop-picture')).toHaveCount(0)
})
