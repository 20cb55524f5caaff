import type { Page, Route } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const STEP = '/expense/v1/workflow/process-step'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const note = (page: Page) => page.getByPlaceholder('Write a note')

/** The transactions that the user can decide on. */
async function listOpenOnes(page: Page) {
  type Listed = { id: number; totalUseAmount: number; totalQuotaPackageAmout: number }
  const listed = page.waitForResponse((answer) => answer.url().includes('needMyAction'))
  await page.getByText('Need my action').click()
  return ((await (await listed).json()) as { data: Listed[] }).data
}

/** Opens a transaction that is already verified, waits for an approval and costs more than its quota. */
async function openExpensiveOne(page: Page) {
  const found = (await listOpenOnes(page)).find(
    ({ id, totalUseAmount, totalQuotaPackageAmout }) =>
      id % 2 > 0 && totalUseAmount > 1.5 * totalQuotaPackageAmout,
  )
  // Open it by its URL, so that the transaction is not in a loaded list.
  await page.goto(`/expense/transaction/detail?id=${found?.id}`)
}

async function attach(page: Page, name: string) {
  await page.getByText('Attachment', { exact: true }).click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByText('File', { exact: true }).click()
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') })
  await expect(page.getByText(name)).toBeVisible()
}

test('the form to approve an expense keeps note and file after errors, and a double tap sends it once', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/expense')
  await openExpensiveOne(page)
  await button(page, 'Approve').click()

  // The switch deducts the amount over the quota from the salary instead of the department budget.
  const ofDepartment = page.getByText('Department budget').last().locator('../..')
  await expect(ofDepartment).not.toContainText(/\D0 VND/)
  await page.getByRole('switch').click()
  await expect(ofDepartment).toContainText(/\D0 VND/)
  await page.getByRole('link', { name: 'Predefined rules' }).click()
  await expect(page.getByText('AR01 - Quota first')).toBeVisible()
  await page.goBack()

  await note(page).fill('Agreed in the meeting')
  await attach(page, 'receipt.pdf')
  await backend.fault({ path: '/features/v1/upload', kind: 500, times: 1 })
  await button(page, 'Approve').click()
  await expect(page.getByText('An error has occured')).toBeVisible()
  expect(await backend.requests(STEP)).toEqual([])

  await backend.fault({ path: STEP, kind: 'error200', times: 1 })
  await button(page, 'Approve').click()
  await page.getByText('Try again', { exact: true }).click()
  await expect(note(page)).toHaveValue('Agreed in the meeting')
  await expect(page.getByText('receipt.pdf')).toBeVisible()

  await button(page, 'Approve').dblclick()
  await page.getByText('OK', { exact: true }).click()
  const attachments = [{ name: 'receipt.pdf', url: expect.stringContaining('/receipt.pdf') }]
  const decision = { body: { isDeductedSalary: true, attachments } }
  expect(await backend.requests(STEP)).toMatchObject([decision, decision])
  await expect(note(page)).toBeHidden()
  await expect(button(page, 'Approve')).toBeHidden()
  await button(page, 'See detail').click()
  await expect(page.getByText('Agreed in the meeting')).toBeVisible()
  await expect(page.getByText('receipt.pdf')).toBeVisible()
})

test('a delegated expense task leaves the list, and the colleague can reject it', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/my-tasks?status=Open&filter=22')
  const cards = page.getByTestId('work-my-task-screen').getByTestId('work-card')
  const [number] = /Expense #\d+/.exec(await cards.first().innerText())!
  const card = cards.filter({ hasText: number })
  await card.getByText('Delegate', { exact: true }).click()

  const other = page.getByRole('radio', { name: 'Other' })
  await expect(other).toBeVisible() // until then, each card has such a button, too
  await expect(button(page, 'Delegate')).toBeDisabled()
  await other.click()
  await page.getByPlaceholder('Search colleagues').fill('james')
  await page.getByRole('radio', { name: /James Okoro/ }).click()
  await button(page, 'Apply').click()
  await button(page, 'Delegate').click()
  await page.getByText('OK', { exact: true }).click()
  await expect(cards.first()).toBeVisible()
  // The card disappears at once, so that the user cannot act on the task again.
  await expect(card).toHaveCount(0, { timeout: 1500 })

  await page.clock.install()
  await openApp(page, '/my-tasks?status=Open&filter=22', 'james.okoro')
  await card.getByText('Reject', { exact: true }).click()
  await note(page).pressSequentially('Not\nours')
  await expect(note(page)).toHaveValue('Not\nours')
  await page.clock.fastForward(1000) // the form ignores early taps
  await button(page, 'Reject').click()
  await page.getByText('OK', { exact: true }).click()
  await expect(page.getByTestId('task-detail-screen')).toBeHidden()
  await expect(card).toHaveCount(0)
})

test('a slow approval closes its form below the next expense, which can then be decided at once', async ({
  page,
  openApp,
}) => {
  const result = page.getByText('successfully submited')
  await openApp(page, '/expense')
  const [first, second] = await listOpenOnes(page)
  await page.clock.install()
  // `goto` would leave the list in the browser's cache for Back, where it receives messages, too.
  await page.evaluate((url) => location.replace(url), `/expense/transaction/detail?id=${first.id}`)
  await button(page, 'Approve').click()
  await note(page).fill('Agreed in the meeting')
  await page.clock.fastForward(1000) // the form ignores early taps
  const request = new Promise<Route>((resolve) => void page.route(`**${STEP}`, resolve))
  await button(page, 'Approve').click()
  await expect(button(page, 'Cancel')).toBeDisabled()
  const held = await request

  await tapNotification(page, 'EXPENSE_APPROVAL', `${second.id}`)
  await expect(page).toHaveURL(`/expense/transaction/detail?id=${second.id}`)
  await button(page, 'Reject').click()
  await expect(note(page)).toHaveCount(2) // one in each form
  await held.continue()
  await expect(result).toBeVisible()
  await expect(page.getByTestId('action-status')).toBeHidden()
  await expect(button(page, 'Cancel')).toBeEnabled({ timeout: 1500 })
  await button(page, 'Cancel').click()
  await expect(note(page)).toBeHidden()
  await page.goBack()
  await expect(page).toHaveURL(`/expense/transaction/detail?id=${first.id}`)
})
