import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const LIST = '/expense/v1/me/transaction'

const cardsOf = (page: Page) => page.getByTestId('expense-card')
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const back = (page: Page) => button(page, 'Back').last().click()
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

/** The month `count` months ago, as written in the list, in the month picker and on the picker's button. */
function monthsAgo(count: number) {
  const now = new Date()
  const day = new Date(now.getFullYear(), now.getMonth() - count, 15)
  const written = (month: 'long' | 'short') => day.toLocaleDateString('en-US', { month, year: 'numeric' })
  const digits = `${String(day.getMonth() + 1).padStart(2, '0')}.${day.getFullYear()}`
  return { title: written('long'), cell: written('short'), digits }
}

test('the list of expenses can be filtered by status and owner, and searched by number', async ({
  page,
  openApp,
  backend,
}) => {
  const asked = async () => (await backend.requests(LIST)).filter(({ path }) => path === LIST)
  await openApp(page, '/expense')
  const cards = cardsOf(page)
  await expect(cards.first()).toBeVisible()

  // Further pages load while scrolling.
  await cards.first().hover()
  const lastMonth = page.getByText(monthsAgo(1).title)
  await expect(async () => {
    // On the first of a month, the title can be visible from the start. Scrolls less than a screen at a time,
    // because a longer step could jump over it.
    if (!(await lastMonth.isVisible())) await page.mouse.wheel(0, 600)
    await expect(lastMonth).toBeVisible({ timeout: 100 })
  }).toPass({ intervals: [100] })

  // Filters selected in several submenus are applied with a single request.
  await button(page, 'Filters').click()
  await button(page, 'Status').click()
  await box(page, 'Completed').click()
  await back(page)
  await expect(button(page, 'Status 1')).toBeVisible()
  await button(page, 'Transaction owner').click()
  // Wait for the search, because typing clears the selection.
  const found = page.waitForResponse((answer) =>
    `${answer.url()} ${answer.request().postData()}`.includes('bao'),
  )
  await page.getByPlaceholder('Search colleagues').fill('bao')
  await found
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

  // Escape closes all sheets, but not the screen.
  await button(page, 'Filters').click()
  await button(page, 'Service types').click()
  await expect(box(page, 'Taxi')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('stacked-sheet')).toHaveCount(0)

  // After opening a transaction and going back, the list is no longer filtered.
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

test('the list of expenses can be filtered by month, and never shows rows of an earlier filter', async ({
  page,
  openApp,
  backend,
  context,
}) => {
  const cards = cardsOf(page)
  const [thisMonth, lastMonth, end, , start] = [0, 1, 2, 3, 4].map(monthsAgo)
  const caughtUp = page.getByText("You're all caught up!")
  await backend.fault({ path: LIST, kind: 500, times: 1 })
  await openApp(page, '/expense')
  await expect(page.getByText('An error occurred!')).toBeVisible()
  await expect(caughtUp).toBeHidden()

  // Change the filter while the list is loading.
  await backend.fault({ path: LIST, delay: 700, times: 1 })
  await button(page, 'Open transactions').click()
  await button(page, 'Need my action').click()
  await expect(cards.first()).toBeVisible()
  await expect(cards.filter({ hasNotText: 'Waiting for You' })).toHaveCount(0)
  await button(page, 'Open transactions').click()
  await button(page, 'Need my action').click()

  await button(page, lastMonth.title).click()
  await expect(page.getByText(lastMonth.title)).toBeVisible()
  await expect(page.getByText(thisMonth.title)).toBeHidden()
  await button(page, lastMonth.digits).last().click()
  // Search only in the sheet: in May the month titles of the list read the same.
  const months = page.getByTestId('root-sheet')
  for (const { cell } of [start, end]) await months.getByRole('button', { name: cell, exact: true }).click()
  await button(page, 'Apply').click()
  await expect(button(page, `${start.digits} - ${end.digits}`)).toBeVisible()
  await expect(page.getByText(end.title)).toBeVisible()

  await context.setOffline(true)
  await button(page, 'Open transactions').click()
  // The list must not show the rows of the previous filter. It loads by itself when the connection is back.
  await expect(page.getByText('No internet').filter({ visible: true })).toBeVisible()
  await expect(cards).toHaveCount(0)
  await context.setOffline(false)
  await expect(cards.first()).toBeVisible()
})
