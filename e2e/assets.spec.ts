import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const ASSETS = '/integration/api/it/working-tools/asset'
const list = (page: Page) => page.getByTestId('working-tools:my-asset')
const row = (page: Page, name: string) =>
  list(page).getByTestId('working-tools:cmp-asset-overview').filter({ hasText: name }).first()
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()

async function pullAside(page: Page, name: string) {
  const box = (await row(page, name).boundingBox())!
  const y = box.y + box.height / 2
  await page.mouse.move(box.x + 340, y)
  await page.mouse.down()
  await page.mouse.move(box.x + 100, y, { steps: 12 })
  await page.mouse.up()
}

test('a device can be transferred to a colleague, and then leads to the transfer request', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page)
  await page.getByText('My devices').click()
  await expect(list(page)).toContainText('18 items')

  await row(page, 'Slate 11').click()
  const detail = page.getByTestId('working-tools:asset-detail')
  await expect(detail.getByText('IT Services')).toHaveCount(2) // provider and support contact
  await expect(detail.getByText('1/3')).toBeVisible()
  await expect(detail).toBeInViewport({ ratio: 1 })
  await page.mouse.move(180, 160)
  await page.mouse.wheel(375, 0)
  await expect(detail.getByText('2/3')).toBeVisible()
  await page.goBack()

  await button(page, 'Select').click()
  await row(page, 'Slate 11').getByRole('checkbox').click()
  await button(page, 'Transfer').click()
  await page.getByText('Choose colleagues').click()
  await page.getByPlaceholder('Search colleagues').fill('bao')
  await page.getByRole('radio', { name: 'Bảo Phạm' }).click()
  await page.getByText('Choose reason').click()
  await page.getByText('Change user').click()
  await page.getByPlaceholder('Your custom message').fill('It is yours now')
  await button(page, 'Edit').click()
  await page.getByRole('checkbox', { name: 'Harbour D2' }).last().click()
  await button(page, 'Done').dblclick()
  const form = page.getByTestId('working-tools:transfer-form')
  await expect(form).toContainText('19.500.000 VND')
  // The response is lost while the picker covers the form. The form must still report success and close.
  await backend.fault({ path: `${ASSETS}/transfer`, delay: 1500, kind: 'lost', times: 1 })
  await button(page, 'Confirm').click()
  await button(page, 'Edit').click()
  await button(page, 'OK').click()
  await expect(form).toHaveCount(0)

  await expect(row(page, 'Slate 11')).toHaveAccessibleName('transfer')
  await row(page, 'Slate 11').click()
  await expect(detail).toContainText('is being processed')
  await button(page, 'See detail').click()
  await expect(page.getByTestId('request-detail-screen')).toContainText('Change user, It is yours now')

  const { tokenId } = await backend.control('sign-in', { domain: 'khoa.le' })
  const decide = (decision: 'reject' | 'approve') =>
    page.request.post(`/integration/api/zuridor/task/${decision}`, {
      headers: { authorization: `Bearer ${tokenId}` },
      data: { taskId: new URL(page.url()).searchParams.get('id') },
    })
  await decide('reject')
  await page.goBack()
  await expect(detail.getByText('Return', { exact: true })).toBeVisible()
  await page.goBack()
  await expect(row(page, 'Slate 11')).toHaveAccessibleName('in-use')

  // The newest webcam is being returned.
  await page.getByPlaceholder('Search item').fill('webcam')
  await expect(list(page)).toContainText('2 items')
  await row(page, 'Webcam').click()
  await button(page, 'See detail').click()
  await expect(page.getByTestId('request-detail-screen')).toBeVisible()
  await decide('approve')
  await page.goBack()
  await expect(detail).toHaveCount(0)
  await expect(list(page)).toContainText('1 item')
})

test('a long press selects a device, and the next tap works even if the finger has slipped', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/working-tools/my-asset')
  const { x, y } = (await row(page, 'Slate 11').boundingBox())!
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove', slip: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: x + 180, y: y + 40 - slip }] })
  const isSelected = (name: string) => row(page, name).getByRole('checkbox', { checked: true })
  await touch('touchStart', 0)
  await expect(isSelected('Slate 11')).toBeVisible()
  for (let slip = 5; slip <= 60; slip += 5) await touch('touchMove', slip)
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })

  await row(page, 'Aster 16 Studio').getByRole('checkbox').tap()
  await expect(isSelected('Aster 16 Studio')).toBeVisible()
})

test('the form for a lost device keeps its input after errors, and a failed device list can be retried', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/working-tools/my-asset')
  await pullAside(page, 'Aster 16 Studio')
  await button(page, 'lost').click()
  const note = page.getByPlaceholder('Your custom message')
  await note.fill('Left in a taxi')

  await backend.fault({ path: `${ASSETS}/lost`, kind: 500, times: 1 })
  // In this form the first tap only closes the keyboard.
  await button(page, 'Edit').click()
  await expect(button(page, 'Done')).toBeHidden()
  await button(page, 'Confirm').click()
  await button(page, 'Try again').click()
  await expect(note).toHaveValue('Left in a taxi')

  await page.context().setOffline(true)
  await expect(page.getByText('No internet connection.').filter({ visible: true })).toBeVisible()
  await page.context().setOffline(false)
  await expect(note).toHaveValue('Left in a taxi')

  await page.goBack()
  await page.getByText('Are you sure you want to discard the changes you made?').waitFor()
  await page.getByText('Yes', { exact: true }).click()
  await expect(row(page, 'Aster 16 Studio')).toHaveAccessibleName('in-use')

  await page.getByPlaceholder('Search item').fill('submarine')
  await expect(list(page)).toContainText('No results were found')
  await page.goto('/working-tools/my-asset/detail?id=ZR-0&modelId=1')
  const detail = page.getByTestId('working-tools:asset-detail')
  await expect(detail).toContainText('No Data')

  await backend.fault({ path: ASSETS, kind: 500 })
  await page.reload()
  await expect(detail.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(detail).not.toContainText('No Data')
  await page.goto('/working-tools/my-asset')
  await expect(list(page).getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(list(page)).not.toContainText('0 items')
})

test('a device shows its request if only the first version of the form has arrived', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/working-tools/my-asset')
  await row(page, 'Slate 11').click()
  const detail = page.getByTestId('working-tools:asset-detail')
  await detail.getByText('Lost', { exact: true }).click()
  await page.getByPlaceholder('Your custom message').fill('Left in a taxi')
  // The server saves the request, but its response is lost and the look-up fails.
  await backend.fault({ path: `${ASSETS}/lost`, kind: 'lost', times: 1 })
  await backend.fault({ path: ASSETS, method: 'GET', kind: 500 })
  await button(page, 'Confirm').click()
  await button(page, 'Try again').click()
  await page.request.delete('/control/fault')

  await button(page, 'Edit').click()
  await page.getByRole('checkbox', { name: 'Harbour D2' }).last().click()
  await button(page, 'Done').click()
  await button(page, 'Confirm').click()
  await expect(page.getByText('has arrived, without these changes')).toBeVisible()
  await button(page, 'Close').click()
  await button(page, 'Go Back').click()
  await page.getByText('Yes', { exact: true }).click()
  await expect(detail).toContainText('is being processed')
  await button(page, 'See detail').click()
  await expect(page.getByTestId('request-detail-screen')).toContainText('Left in a taxi')
})
