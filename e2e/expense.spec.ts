import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const LIST = '/expense/v1/me/transaction'

const cardsOf = (page: Page) => page.getByTestId('expense-card')
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const back = (page: Page) => button(page, 'Back').last().click()
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

test('a person finds the expenses that they look for', async ({ page, openApp, backend }) => {
  const asked = async () => (await backend.requests(LIST)).filter(({ path }) => path === LIST)
  await openApp(page, '/expense')
  const cards = cardsOf(page)
  await expect(cards.first()).toBeVisible()

  // Further pages come while scrolling.
  await cards.first().hover()
  await expect(async () => {
    await page.mouse.wheel(0, 4000)
    await expect(page.getByText('November 2026')).toBeVisible({ timeout: 500 })
  }).toPass()

  // The menu, what lies deeper, and one request for all that was chosen.
  await button(page, 'Filters').click()
  await button(page, 'Status').click()
  await box(page, 'Completed').click()
  await back(page)
  await expect(button(page, 'Status 1')).toBeVisible()
  await button(page, 'Transaction owner').click()
  await page.getByPlaceholder('Search colleagues').fill('bao')
  await page.getByRole('checkbox', { name: /Bảo Phạm/ }).click()
  await back(page)
  const before = (await asked()).length
  await button(page, 'Apply').click()
  await expect(page.getByTestId('stacked-sheet')).toHaveCount(0)
  await expect(cards.filter({ hasText: 'Bảo Phạm' }).filter({ hasText: 'Completed' }).first()).toBeVisible()
  await expect(cards.filter({ hasNotText: 'Bảo Phạm' })).toHaveCount(0)
  const queries = (await asked()).slice(before).filter(({ query }) => query.page === '0')
  expect(queries.map(({ query }) => [query.transactionStatus, query.owner])).toEqual([
    ['completed', 'bao.pham'],
  ])

  // Back closes the sheets and leaves the screen.
  await button(page, 'Filters').click()
  await button(page, 'Service types').click()
  await expect(box(page, 'Taxi')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('stacked-sheet')).toHaveCount(0)

  // A transaction opens, and the way back leads to the whole list.
  const number = (await cards
    .first()
    .getByText(/^#\d+$/)
    .textContent())!
  await cards.first().click()
  await expect(page).toHaveURL(`/expense/transaction/detail?id=${number.slice(1)}`)
  await page.goBack()
  await expect(cards.filter({ hasNotText: 'Bảo Phạm' }).first()).toBeVisible()
  await page.getByPlaceholder('Search transaction ID').fill(number.slice(1))
  await expect(cards).toHaveCount(1)
  await expect(cards).toContainText(number)
})

test('the months narrow the list, and a slow, refused or lost answer misleads nobody', async ({
  page,
  openApp,
  backend,
  context,
}) => {
  const cards = cardsOf(page)
  const caughtUp = page.getByText("You're all caught up!")
  await backend.fault({ path: LIST, kind: 500, times: 1 })
  await openApp(page, '/expense')
  await expect(page.getByText('An error occurred!')).toBeVisible()
  await expect(caughtUp).toBeHidden()

  // Chosen while the list is on its way.
  await backend.fault({ path: LIST, delay: 700, times: 1 })
  await button(page, 'My transactions').click()
  await button(page, 'Need my action').click()
  await expect(cards.first()).toBeVisible()
  await expect(cards.filter({ hasNotText: 'Waiting for You' })).toHaveCount(0)
  await button(page, 'My transactions').click()
  await button(page, 'Need my action').click()

  await button(page, 'Chevron left').click()
  await expect(page.getByText('November 2026')).toBeVisible()
  await expect(page.getByText('December 2026')).toBeHidden()
  await button(page, '11.2026').click()
  await button(page, 'Mar 2026').click()
  await button(page, 'May 2026').click()
  await button(page, 'Apply').click()
  await expect(button(page, '03.2026 - 05.2026')).toBeVisible()
  await expect(page.getByText('May 2026')).toBeVisible()

  await context.setOffline(true)
  await button(page, 'Open transactions').click()
  await expect(cards.first()).toBeVisible()
  await context.setOffline(false)
})
