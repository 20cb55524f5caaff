import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const ME = '/expense/v1/me/transaction'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const bills = (page: Page) => page.getByTestId('bill-card')

/** Opens a transaction with several bills that waits for an action of the signed-in user. */
async function openLargeOne(page: Page) {
  const listed = page.waitForResponse((answer) => new URL(answer.url()).pathname === ME)
  await page.goto('/expense')
  const { data } = await (await listed).json()
  type Listed = { id: number; totalUseAmount: number; flow_actions: { actions: string[] } }
  const found = (data as Listed[]).find(
    ({ totalUseAmount, flow_actions }) => totalUseAmount > 1_000_000 && flow_actions.actions.length > 0,
  )
  await page
    .getByTestId('expense-card')
    .filter({ hasText: `#${found?.id}` })
    .click()
}

test('a transaction shows its history and bills, and the status and purpose of a bill can be corrected', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page)
  await openLargeOne(page)

  // The history of the transaction, with its documents.
  await button(page, 'See detail').click()
  await expect(page.getByText('Submitted')).toBeVisible()
  await button(page, 'travel-guide.pdf (47.07 KB)').click()
  await expect(page).toHaveURL(/file-viewer/)
  await page.goBack()
  await page.goBack()

  // The number of correct bills, before one of them is changed.
  const counts = page.getByText('Correct', { exact: true }).locator('..')
  await expect(counts).toContainText('transaction')
  const before = await counts.textContent()
  await expect(button(page, 'Approve')).toBeVisible()

  await tab(page, 'Detailed').click()
  await expect(bills(page).nth(1)).toBeVisible()
  const search = page.getByPlaceholder('Search transaction ID').last()
  const number = (await bills(page)
    .first()
    .getByText(/^#\d+$/)
    .textContent())!
  await search.fill(number)
  await expect(bills(page)).toHaveCount(1)

  await bills(page).first().click()
  const status = page.getByRole('switch', { name: 'Bill Status' })
  await expect(button(page, 'Save')).toBeDisabled()
  const wasCorrect = await status.isChecked()
  await status.click()
  await page.getByText('Usage purpose').locator('..').getByRole('button').click()
  await page.getByRole('radio', { name: 'Training' }).click()
  await page.keyboard.press('Escape')
  await page.getByPlaceholder('Your custom message').fill('Not ours')
  await backend.fault({ path: ME, kind: 500, times: 1 })
  await button(page, 'Save').click()
  // The form keeps its input after a failed request.
  await expect(button(page, 'Save')).toBeEnabled()
  await expect(page.getByPlaceholder('Your custom message')).toHaveValue('Not ours')
  await button(page, 'Save').click()
  await expect(status).toBeHidden()
  await expect(bills(page).first()).toContainText('Training')
  await expect(bills(page).first().getByText('Incorrect')).toBeVisible({ visible: wasCorrect })
  await tab(page, 'Summary').click()
  await expect(counts).not.toHaveText(before!)
})

test('the bills of a transaction can be filtered by service, date and amount', async ({
  page,
  openApp,
  backend,
}) => {
  const asked = async () =>
    (await backend.requests(ME)).filter(({ path }) => path.endsWith('/transaction-detail')).at(-1)?.query
  await openApp(page)
  await openLargeOne(page)
  await tab(page, 'Detailed').click()
  await expect(bills(page).first()).toBeVisible()

  await button(page, 'Filters').click()
  await button(page, 'Service types').click()
  await page.getByRole('checkbox', { name: 'Bus', exact: true }).click()
  await button(page, 'Back').last().click()
  await button(page, 'Total amount').click()
  await page.getByTestId('slider-min').hover()
  const thumb = (await page.getByTestId('slider-min').boundingBox())!
  const [x, y] = [thumb.x + thumb.width / 2, thumb.y + thumb.height / 2]
  await page.mouse.down()
  await page.mouse.move(x + 40, y, { steps: 4 })
  await page.mouse.up()
  await expect(button(page, 'Reset')).toBeVisible()
  await button(page, 'Back').last().click()
  await button(page, 'Bill date').click()
  const today = new Date().toLocaleDateString('en-US', { dateStyle: 'long' })
  await button(page, today).click()
  await button(page, 'Apply').click()
  await expect(page.getByTestId('stacked-sheet')).toHaveCount(0)
  await expect(button(page, 'Filters')).toContainText('3')
  await expect.poll(asked).toMatchObject({ services: '12', page: '0' })
  const { billStartTime, billEndTime, minTotalAmount } = (await asked())!
  expect(billEndTime).toBe(billStartTime)
  expect(Number(minTotalAmount) % 50_000).toBe(0)
  expect(Number(minTotalAmount)).toBeGreaterThan(0)
})

test('a transaction without access shows a support contact, and a missing one a message', async ({
  page,
  openApp,
}) => {
  const detail = '/expense/transaction/detail'
  await openApp(page, `${detail}?id=3252`, 'mai.tran')
  await page.getByText('Support Contact').click()
  await expect(page.getByText('Expense Helpdesk')).toBeVisible()
  await page.goto(`${detail}?id=999999`)
  await expect(page.getByText('The transaction doesn’t seem to exist')).toBeVisible()
  await page.goto('/expense-activity-detail?billId=1&transactionId=3252')
  await expect(page.getByText('Support Contact')).toBeVisible()
})
