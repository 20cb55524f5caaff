import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const REGISTER = '/integration/api/hr/leaveRegister'
const REGISTER_HOME = '/integration/api/hr/workFromHomeRegister'
const TASKS = '/integration/api/zuridor/task'
const SCHEDULE = '/integration/api/hr/getScheduleListDay'

/** A Tuesday and the Wednesday after it, in three months, without public holidays. */
const start = new Date()
start.setUTCMonth(start.getUTCMonth() + 3, 8)
start.setUTCDate(8 + ((9 - start.getUTCDay()) % 7))
const end = new Date(start.getTime() + 86_400_000)
const written = (date: Date, options: Intl.DateTimeFormatOptions) =>
  date.toLocaleDateString('en-US', { timeZone: 'UTC', month: 'long', year: 'numeric', ...options })
const [first, last] = [start, end].map((date) => written(date, { day: 'numeric' }))

const submit = (page: Page) => page.getByRole('button', { name: 'Submit' })

async function chooseDays(page: Page) {
  await page.getByRole('button', { name: /^From/ }).click()
  const day = page.getByRole('button', { name: first, exact: true })
  const nextMonth = page.getByRole('button', { name: /^[A-Z][a-z]+ \d{4}$/ }).last()
  while (!(await day.isVisible())) await nextMonth.click()
  await day.click()
  await page.getByRole('button', { name: /^To/ }).click()
  await page.getByRole('button', { name: last, exact: true }).click()
}

test('leave for one and a half days can be requested, but not for the same days again', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/request-portals')
  await page.getByRole('button', { name: 'Leave request', exact: true }).click()
  await page.getByRole('button', { name: /^Leave type, Annual leave/ }).click()
  await page.getByPlaceholder('Choose a leave type').fill('unpaid')
  await page.getByRole('radio', { name: 'Unpaid leave' }).click()
  await chooseDays(page)
  await expect(page.getByText('2 days', { exact: true })).toBeVisible()
  await expect(submit(page)).toBeDisabled()

  await page.getByRole('button', { name: 'Edit Shift' }).click()
  await page.getByRole('checkbox', { name: `${last}, Afternoon` }).click()
  await expect(page.getByText('1.5 days', { exact: true })).toBeVisible()
  await page.getByRole('checkbox', { name: 'Sickness' }).click()
  await page.getByRole('checkbox', { name: 'Other' }).click()
  await page.getByRole('textbox', { name: 'Description' }).fill('A tooth')

  // The form keeps its input after a failed request, and a double tap sends only one request.
  await backend.fault({ path: REGISTER, kind: 500, times: 1 })
  await submit(page).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByRole('textbox', { name: 'Description' })).toHaveValue('A tooth')
  // The response is lost although the server has carried out the request.
  await backend.fault({ path: REGISTER, kind: 'lost', times: 1 })
  await submit(page).dblclick()
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(page.getByTestId('leave-request-screen')).toBeHidden()
  const unpaid = { body: { leaveTypeCode: 'RK' } }
  expect(await backend.requests(REGISTER)).toMatchObject([unpaid, unpaid])

  await page.getByRole('tab', { name: 'My Forms' }).click()
  const card = page.getByTestId('work-my-request-screen').getByTestId('work-card').first()
  await expect(card).toContainText('Sickness, Other, A tooth')
  await expect(card).toContainText('1.5 days')

  await page.getByRole('tab', { name: 'Form Portal' }).click()
  await page.getByRole('button', { name: 'Leave request', exact: true }).click()
  await chooseDays(page)
  await expect(page.getByText('This day off has already been registered')).toBeVisible()
  await page.getByRole('checkbox', { name: 'Sickness' }).click()
  await expect(page.getByText('This day off has already been registered')).toBeVisible()
  await expect(submit(page)).toBeDisabled()

  await page.goBack()
  await page.getByRole('button', { name: 'Stay on page' }).click()
  await expect(page.getByRole('checkbox', { name: 'Sickness' })).toBeChecked()
  await page.goBack()
  await page.getByRole('button', { name: 'Leave anyway' }).click()
  await expect(page.getByTestId('leave-request-screen')).toBeHidden()
})

test('resubmitting a draft leave request fills in the form and replaces the draft', async ({
  page,
  openApp,
  backend,
}) => {
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const answer = await page.request.get(`${TASKS}?isRequest=true&status=open&pageSize=99`, {
    headers: { authorization: `Bearer ${tokenId}` },
  })
  const draft = (await answer.json()).data.rows.find(
    (row: { TaskType: { Name: string }; TaskStatus: { Name: string } }) =>
      row.TaskType.Name === 'hr_leave_request' && row.TaskStatus.Name === 'draft',
  )
  await openApp(page, `/request-detail?id=${draft.ID}`)
  await page.getByText('Resubmit', { exact: true }).click()
  await expect(page.getByRole('textbox', { name: 'Description' })).not.toHaveValue(/^$|<p>/)
  await page.getByRole('checkbox', { name: 'Other' }).click()

  await backend.fault({ path: SCHEDULE, kind: 500, times: 2 })
  await chooseDays(page)
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText('2 days', { exact: true })).toBeVisible()
  await submit(page).click()
  await page.getByRole('button', { name: 'OK' }).click()
  expect(await backend.requests(`${TASKS}/cancelRequestDraft`)).toHaveLength(1)
})

test('a draft request to work from home can be resubmitted from the list of requests', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/my-requests')
  const list = page.getByTestId('work-my-request-screen')
  const draft = list.getByTestId('work-card').filter({ hasText: 'Resubmit' }).first()
  await expect(async () => {
    await page.mouse.move(180, 500)
    await page.mouse.wheel(0, 400)
    await expect(draft).toBeVisible({ timeout: 500 })
  }).toPass()
  await draft.getByText('Resubmit', { exact: true }).click()
  const form = page.getByTestId('wfh-request-screen')
  await expect(form.getByRole('textbox', { name: 'Description' })).not.toHaveValue('')
  await chooseDays(page)
  await form.getByRole('checkbox', { name: 'Other' }).click()
  await form.getByRole('checkbox', { name: 'Take care of baby' }).click()
  await page.getByRole('button', { name: 'Edit Shift' }).click()
  await page.getByRole('checkbox', { name: `${first}, Morning` }).click()
  expect(await backend.requests(`${TASKS}/cancelRequestDraft`)).toHaveLength(0)
  await submit(page).click()
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(form).toBeHidden()
  const reason = 'Other, Take care of baby'
  expect(await backend.requests(REGISTER_HOME)).toMatchObject([{ body: { reason } }])
  expect(await backend.requests(`${TASKS}/cancelRequestDraft`)).toHaveLength(1)

  // Load the list again, because it has kept its scroll position and the new request is at the top.
  await page.goto('/my-requests')
  const card = list.getByTestId('work-card').first()
  await expect(card).toContainText(reason)
  await expect(card).toContainText('1.5 days')
})

const FORMS = {
  'a leave request': {
    address: '/leave-request-form',
    sending: REGISTER,
    async fill(page: Page) {
      await chooseDays(page)
      await page.getByRole('checkbox', { name: 'Other' }).click()
      return submit(page)
    },
  },
  'a support request': {
    address: '/support-center/support-form',
    sending: '/integration/api/support-center/createRequest',
    async fill(page: Page) {
      await page.getByRole('textbox', { name: 'Description' }).fill('Two keys')
      return page.getByRole('button', { name: 'Send', exact: true })
    },
  },
  'a lost device': {
    address: '/working-tools/my-asset',
    sending: '/integration/api/it/working-tools/asset/lost',
    async fill(page: Page) {
      await page.getByText('Slate 11').first().click()
      await page.getByTestId('working-tools:asset-detail').getByText('Lost', { exact: true }).click()
      await page.getByPlaceholder('Your custom message').fill('Left in a taxi')
      return page.getByRole('button', { name: 'Confirm', exact: true })
    },
  },
  'changed parcels': {
    address: '/my-requests',
    sending: '/integration/api/v3/postal/editDomesticShipping',
    async fill(page: Page) {
      await page.getByText('Edit', { exact: true }).first().click()
      await page.getByRole('checkbox', { name: 'Shipping paid by recipient' }).click()
      return page.getByRole('button', { name: 'Save', exact: true })
    },
  },
}
for (const [form, { address, sending, fill }] of Object.entries(FORMS)) {
  test(`the form for ${form} can be closed while it is being sent, and an error is still shown`, async ({
    page,
    openApp,
  }) => {
    let refuse = () => {}
    const isLeft = new Promise<void>((resolve) => {
      refuse = resolve
    })
    await page.route(`**${sending}*`, async (route) => {
      await isLeft
      await route.fulfill({ status: 400 })
    })
    await openApp(page, address)
    const send = await fill(page)
    await send.click()
    await page.getByRole('button', { name: 'Go Back' }).last().click()
    await expect(send).toBeHidden()
    // Closing the page would abort the request, so the browser has to ask first.
    const isPageHeld = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }))
    expect(await page.evaluate(isPageHeld)).toBe(true)
    refuse()
    await expect(page.getByText(/^Something (went )?wrong, please try again/)).toBeVisible()
    await expect.poll(() => page.evaluate(isPageHeld)).toBe(false)
  })
}
