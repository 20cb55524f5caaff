import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const CREATE = '/integration/api/support-center/createRequest'
const TYPES = '/integration/api/support-center/type'
const TASKS = '/integration/api/zuridor/task'

const media = (path: string) => `local-backend/seed/media/${path}`
const send = (page: Page) => page.getByRole('button', { name: 'Send', exact: true })
const field = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) })

async function choose(page: Page, name: string, search: string, option: string) {
  await field(page, name).click()
  await page.getByPlaceholder('Search', { exact: true }).fill(search)
  await page.getByRole('radio', { name: option }).click()
  await expect(field(page, name)).toHaveAccessibleName(new RegExp(option))
}

async function attach(page: Page, source: string) {
  await page.getByText('Attachment', { exact: true }).click()
  await page.getByText(source, { exact: true }).click()
}

test('a support request with files keeps its input after errors and appears in the support centre', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/support-center')
  await page.getByText('Need Help').click()
  await choose(page, 'Select a Service', 'DESK', 'Desk and chair')
  await expect(field(page, 'Select a Category')).toBeHidden()
  await choose(page, 'Select a Service', 'badge', 'Badges and keys')
  await choose(page, 'Select a Category', 'visit', 'For a visitor')
  await choose(page, 'You want to', 'question', 'Raise a question')
  await page.getByRole('textbox', { name: 'Description' }).fill('Two guests <tomorrow>')

  const documents = page.waitForEvent('filechooser')
  await attach(page, 'File')
  await (await documents).setFiles([
    media('documents/travel-guide.pdf'),
    media('documents/release-notes.txt'),
  ])
  // The server saves the request, but its response is lost and the look-up fails. Then a picture is added.
  await backend.fault({ path: CREATE, kind: 'lost', times: 1 })
  await backend.fault({ path: TASKS, kind: 500, times: 1 })
  await send(page).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await attach(page, 'Choose from gallery')
  const pictures = page.waitForEvent('filechooser')
  await page.getByTestId('gallery').getByRole('button').click()
  // Only one more file is allowed, so the gallery closes as soon as one is picked.
  await (await pictures).setFiles(media('posts/coffee.webp'))
  await attach(page, 'Take Photo')
  await expect(page.getByText('Exceed the maximum numbers of files')).toBeVisible()
  await send(page).click()
  await expect(page.getByText('has arrived, without these changes')).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  expect(await backend.requests(CREATE)).toHaveLength(1)

  // The form keeps its input after a failed request, and a double tap sends only one request.
  await backend.fault({ path: CREATE, kind: 500, times: 1 })
  await send(page).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByRole('textbox', { name: 'Description' })).toHaveValue('Two guests <tomorrow>')
  // The response is lost although the server has carried out the request.
  await backend.fault({ path: CREATE, kind: 'lost', times: 1 })
  await send(page).dblclick()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  expect(await backend.requests(CREATE)).toHaveLength(3)

  await page.goto('/support-center/my-requests')
  const card = page.getByTestId('support-center:request-screen').getByTestId('work-card').first()
  await expect(card).toContainText('Support for the Badges and keys service')
  await card.getByText('See more', { exact: true }).click()
  const detail = page.getByTestId('request-detail-screen')
  await expect(detail).toContainText('For a visitor')
  await expect(detail).toContainText('Two guests <tomorrow>')
  await expect(detail).toContainText(/coffee\.webp.*travel-guide\.pdf.*release-notes\.txt/)
})

test('the feedback form is preset by its link, and cannot be sent before it is complete', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/support-center/feedback-form?cateId=102&subCateId=505&requestTypeId=35')
  await expect(field(page, 'Select a Service')).toHaveAccessibleName(/Accounts and passwords/)
  await expect(field(page, 'Select a Category')).toHaveAccessibleName(/New account/)
  await expect(field(page, 'You want to')).toHaveAccessibleName(/Request an enhancement/)
  await page.getByRole('textbox', { name: 'Description' }).fill('Faster')
  await expect(send(page)).toBeDisabled()

  const stars = page.getByRole('slider')
  const box = (await stars.boundingBox())!
  await page.mouse.move(box.x + 20, box.y + 20)
  await page.mouse.down()
  await page.mouse.move(box.x + 300, box.y + 20, { steps: 4 })
  await page.mouse.move(box.x + 220, box.y + 20, { steps: 4 })
  await page.mouse.up()
  await stars.press('ArrowRight')
  await expect(stars).toHaveAttribute('aria-valuenow', '5')
  await stars.press('ArrowLeft')
  await expect(stars).toHaveAttribute('aria-valuenow', '4')
  await expect(send(page)).toBeEnabled()

  await backend.fault({ path: `${TYPES}/filterSubCategories`, delay: 1000, times: 1 })
  await choose(page, 'Select a Service', 'canteen', 'Canteen')
  await expect(field(page, 'You want to')).toHaveAccessibleName(/Have a feedback/)
  await expect(send(page)).toBeDisabled()
  await expect(field(page, 'Select a Category')).toHaveAccessibleName(/Menu/)

  await page.getByRole('button', { name: 'Go Back' }).click()
  await page.getByRole('button', { name: 'Stay on page' }).click()
  // The response arrives while the gallery covers the form. The form must still report success and close.
  await backend.fault({ path: CREATE, delay: 2500, times: 1 })
  const sent = page.waitForRequest(`**${CREATE}`)
  await send(page).click()
  expect((await sent).postData()).toMatch(
    /name="subCate"\s+Menu\s.*name="requestType"\s+Have a feedback\s.*name="rate"\s+4\s/s,
  )
  await attach(page, 'Choose from gallery')
  await expect(page.getByTestId('gallery')).toBeVisible()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await expect(page.getByTestId('gallery')).toHaveCount(0)
  await expect(send(page)).toHaveCount(0)
  await page.goto('/my-requests')
  await expect(page.getByTestId('work-card').first()).toContainText('Feedback for the Canteen service')
})
