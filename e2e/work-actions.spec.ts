import type { Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const TASKS = '/integration/api/zuridor/task'
const APPROVE = `${TASKS}/approve`
const CANCEL = '/integration/api/v3/postal/cancelDomesticShipping'

const cardsOf = (page: Page, list: 'task' | 'request') =>
  page.getByTestId(`work-my-${list}-screen`).getByTestId('work-card')
const result = (page: Page) => page.getByTestId('action-status')
const ok = (page: Page) => page.getByText('OK', { exact: true })

test('a double tap approves a task once, and a colleague can reject a delegated task', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/my-tasks')
  const cards = cardsOf(page, 'task')
  const first = await cards.first().innerText()
  await cards.first().getByText('Approve', { exact: true }).click()
  const note = page.getByPlaceholder('Leave a note')
  await note.pressSequentially('Enjoy\nit')
  await expect(note).toHaveValue('Enjoy\nit')
  await page.getByTestId('send-note').dblclick()
  await expect(result(page)).toContainText('queued for processing')
  await ok(page).click()
  await expect(page.getByTestId('task-detail-screen')).toBeHidden()
  await expect(cards.first()).not.toHaveText(first, { useInnerText: true })
  expect(await backend.requests(APPROVE)).toHaveLength(1)

  const device = cards.filter({ hasText: 'Delegate' }).first()
  const id = /#IT-\d+/.exec(await device.innerText())![0]
  await device.getByText('Delegate', { exact: true }).click()
  const send = page.getByTestId('send-note')
  await expect(send).toBeDisabled()
  await page.getByPlaceholder('Enter an account').fill('james.okoro')
  await page.getByRole('radio').click()
  await note.fill('I am on leave')
  await send.click()
  await expect(result(page)).toContainText('queued for processing')
  expect(await backend.requests(`${TASKS}/delegate`)).toMatchObject([{ body: { note: 'I am on leave' } }])

  await openApp(page, '/my-tasks?status=open', 'james.okoro')
  await cards.filter({ hasText: id }).getByText('Reject', { exact: true }).click()
  await note.fill('Too expensive')
  await send.click()
  await expect(result(page)).toContainText('queued for processing')
  expect(await backend.requests(`${TASKS}/reject`)).toMatchObject([{ body: { note: 'Too expensive' } }])
})

test('an approved task stays off the list while the server works through its queue', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/my-tasks')
  const cards = cardsOf(page, 'task')
  const [number] = /#\S+/.exec(await cards.first().innerText())!
  // The response arrives before the task is approved.
  await page.route(`**${APPROVE}`, async (route) => {
    await route.fulfill({ json: { data: true } })
    setTimeout(() => route.fetch(), 500)
  })
  await cards.first().getByText('Approve', { exact: true }).click()
  await expect(page.getByTestId('send-note')).toBeVisible()
  const reloaded = page.waitForResponse(/zuridor\/task\?/)
  await page.getByTestId('send-note').click()
  await ok(page).click()
  await reloaded
  await expect(page.getByTestId('task-detail-screen')).toBeHidden()
  await expect(cards.filter({ hasText: number })).toHaveCount(0)
})

test('My Tasks is requested again if it is still loading when a task is approved', async ({
  page,
  openApp,
}) => {
  await page.route('**/zuridor/task?*', () => undefined, { times: 1 }) // gets no response
  await openApp(page, '/my-tasks')
  await tapNotification(page, 'NEWTASK', '48040')
  await page.getByTestId('task-detail-screen').getByText('Approve', { exact: true }).click()
  await page.getByTestId('send-note').click()
  await ok(page).click()
  await expect(cardsOf(page, 'task').first()).toBeVisible()
})

test('a parcel request shows its QR code and its recipients, and can be cancelled', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/my-requests')
  const cards = cardsOf(page, 'request')
  const number = /#\d+/.exec(await cards.first().innerText())![0]
  await cards.first().getByText('QR Code', { exact: true }).click()
  await expect(page.getByText(/is valid for \d+ seconds/)).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('root-sheet')).toBeHidden()

  await cards.nth(1).getByText('See more', { exact: true }).click()
  await page.getByText('View More (35)').click()
  await page.getByPlaceholder(/Search Parcel/).fill('minh anh')
  await expect(page.getByRole('tab', { name: /^All \(\d\)$/ })).toBeVisible()
  const recipients = page.getByTestId('root-sheet').getByTestId('work-recipient')
  await expect(recipients.first()).toContainText('Ngô T. M. Anh')
  await page.getByPlaceholder(/Search Parcel/).press('Escape')
  await expect(page.getByTestId('root-sheet')).toBeHidden()
  await page.getByRole('button', { name: 'Back' }).click()

  await cards.first().getByText('Cancel', { exact: true }).click()
  await page.getByPlaceholder('Leave A Message').fill('Wrong address')
  await page.getByText('Cancel request', { exact: true }).click()
  await expect(result(page)).toContainText('queued for processing')
  expect(await backend.requests(CANCEL)).toMatchObject([{ body: { note: 'Wrong address' } }])
  await ok(page).click()
  await expect(cards.filter({ hasText: number })).toHaveCount(0)
})

test('a failed approval can be retried with the same note, and a collected parcel cannot be cancelled', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/search?type=myTask&searchWord=leave')
  await backend.fault({ path: APPROVE, kind: 500, times: 1 })
  const found = page.getByTestId('global-search-screen').getByTestId('work-card').first()
  await found.getByText('Approve', { exact: true }).click()
  const note = page.getByPlaceholder('Leave a note')
  await note.fill('Well deserved')
  await page.getByTestId('send-note').click()
  await expect(result(page)).toContainText('Something went wrong')
  await page.getByText('Try again', { exact: true }).click()
  await page.getByTestId('task-detail-screen').getByText('Approve', { exact: true }).click()
  await expect(note).toHaveValue('Well deserved')
  await page.getByTestId('send-note').click()
  await expect(result(page)).toContainText('queued for processing')
  await ok(page).click()
  await expect(found).toBeVisible()

  // The carrier has already started to collect this parcel.
  await page.goto('/my-requests')
  await cardsOf(page, 'request')
    .filter({ hasText: 'Domestic' })
    .nth(1)
    .getByText('Cancel', { exact: true })
    .click()
  await page.getByText('Cancel request', { exact: true }).click()
  await expect(page.getByTestId('alert-modal')).toContainText('Please contact the Receptionist')
  await page.getByText('Later', { exact: true }).click()
  await expect(page.getByTestId('request-detail-screen').getByText('Cancel', { exact: true })).toBeVisible()
})

test('a task handled on another device shows its status, and an expired session shows only the login', async ({
  page,
  openApp,
  signIn,
  backend,
}) => {
  await openApp(page, '/my-tasks')
  const send = page.getByTestId('send-note')
  const detail = page.getByTestId('task-detail-screen')
  const rejectFirst = () => cardsOf(page, 'task').first().getByText('Reject', { exact: true }).click()
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const openId = () => new URL(page.url()).searchParams.get('id')!
  const approveElsewhere = async () =>
    page.request.post(APPROVE, {
      headers: { authorization: `Bearer ${tokenId}` },
      data: { taskId: openId() },
    })
  await rejectFirst()
  await expect(send).toBeVisible()
  await approveElsewhere()
  await send.click()
  await expect(result(page)).toContainText(/already been handled.*Completed/s)
  await page.getByText('Close', { exact: true }).click()
  await expect(detail.getByText('Completed', { exact: true })).toBeVisible()
  await expect(detail.getByText('Reject', { exact: true })).toBeHidden()
  await page.getByRole('button', { name: 'Back' }).click()

  // The card and its sheet still show the task as open, and the current record arrives late.
  await backend.fault({ path: '/integration/api/zuridor/task/getByID', delay: 2000, times: 1 })
  await rejectFirst()
  await expect(send).toBeVisible()
  await approveElsewhere()
  await expect(page.getByText('already been handled')).toBeVisible()
  await expect(detail.getByText('Completed', { exact: true })).toBeVisible()
  await expect(send).toBeHidden()
  const id = openId()
  await page.getByRole('button', { name: 'Back' }).click()
  await expect(cardsOf(page, 'task').filter({ hasText: id })).toHaveCount(0)
  await backend.fault({ path: APPROVE, kind: 401, times: 1 })
  await cardsOf(page, 'task').first().getByText('Approve', { exact: true }).click()
  await send.click()
  // The sheet and the result dialog must not cover the login button.
  await signIn(page, 'james.okoro')
  await expect(result(page)).toBeHidden()
})

test('the result of one task does not cover the form of another task', async ({ page, openApp, backend }) => {
  const note = page.getByPlaceholder('Leave a note')
  const push = async (message: object) =>
    (await page.request.post('/platform/push/send', { data: message })).json()
  await openApp(page, '/my-tasks')
  await backend.fault({ path: APPROVE, delay: 4000, times: 1 })
  await cardsOf(page, 'task').first().getByText('Approve', { exact: true }).click()
  await page.getByTestId('send-note').click()
  await expect(note).toBeHidden()
  await page.getByRole('button', { name: 'Back' }).click()
  await cardsOf(page, 'task').first().getByText('Approve', { exact: true }).click()
  await expect(page.getByTestId('task-detail-screen').getByTestId('work-action-APPROVE')).toBeDisabled()
  await page.getByRole('button', { name: 'Back' }).click()
  await cardsOf(page, 'task').getByText('Reject', { exact: true }).nth(1).click()
  await note.fill('Half a thought')
  await expect(page.getByText('queued for processing')).toBeVisible()
  await expect(result(page)).toBeHidden()
  await expect(note).toHaveValue('Half a thought')

  const data = { templateId: 'NEWTASK', objectId: '48040' }
  await expect.poll(() => push({ data })).toEqual({ reached: 1 })
  await push({ notification: { title: 'A new task' }, data })
  await page.getByTestId('system-banner').click()
  await expect(page).toHaveURL('/task-detail?id=48040')
  await expect(note).toBeHidden()
})

test('approving a task that no longer exists shows that it does not exist', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/task-detail?id=48040')
  await page.getByText('Approve', { exact: true }).click()
  await page.route('**/task/getByID?*', (route) => route.fulfill({ json: { data: null } }))
  await backend.fault({ path: APPROVE, kind: 404, times: 1 })
  await page.getByTestId('send-note').click()
  await page.getByText('Try again', { exact: true }).click()
  await expect(page.getByText('This task does not exist')).toBeVisible()
})
