import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const WIKI = '/wiki/api/public'

const home = (page: Page) => page.getByTestId('wiki:home-screen')
const folder = (page: Page) => page.getByTestId('wiki:category-detail').last()
const document = (page: Page) => page.getByTestId('document-detail-screen').last()
const open = (page: Page, id: string) => page.goto(`/wiki/document-detail?id=${id}`)

test('a wiki document can be found, read in another language and rated', async ({
  page,
  backend,
  openApp,
}) => {
  let letVietnameseCome = () => {}
  const hasCome = new Promise<void>((resolve) => {
    letVietnameseCome = resolve
  })
  await page.route(/\/vi-\w+\.js/, (route) => hasCome.then(() => route.continue()))
  await openApp(page, '/wiki/type?id=people')
  await expect(home(page).getByText('Picks for you')).toBeInViewport()
  await home(page).getByText('Leave', { exact: true }).click()
  await folder(page).getByText('Special leave').click()
  await folder(page).getByText('Study leave', { exact: true }).first().click()
  await expect(folder(page).getByText('A longer break')).toBeVisible()
  for (const _ of ['study', 'special']) await page.goBack({ waitUntil: 'commit' })
  await folder(page).getByText('Annual leave', { exact: true }).click()
  await folder(page).getByText('Annual leave: days, rules, how to ask').click()

  const page1 = document(page)
  await expect(page1.getByRole('heading', { name: 'What you get' })).toBeVisible()
  await expect(page1.getByText('IT Services')).toHaveCount(0)
  await page1.getByRole('tab', { name: 'Files' }).click()
  await expect(page1.getByText('travel-guide.pdf')).toBeVisible()
  await page1.getByRole('tab', { name: 'Briefs' }).click()

  await page.getByTestId('header-language').click()
  await page.getByRole('radio', { name: 'Vietnamese' }).click()
  await expect(page1.getByRole('heading', { name: 'Bạn có bao nhiêu ngày' })).toBeVisible()
  letVietnameseCome()
  await expect(page1.getByText('Ghi chú')).toBeVisible()
  expect(await backend.requests(`${WIKI}/document/get`)).toHaveLength(2) // the document and its related ones

  await page.getByTestId('header-language').click()
  await page.getByRole('radio', { name: 'English' }).click()
  await page1.getByRole('link', { name: 'Sick days' }).click()
  await expect(document(page).getByText('On the first morning')).toBeVisible()
  await page.goBack()
  await expect(page1.getByText('What you get')).toBeVisible()

  const like = page1.getByTestId('document-like')
  const count = Number(await like.textContent())
  await backend.fault({ path: `${WIKI}/document/interactive-document`, kind: 500, delay: 1000, times: 1 })
  await like.click()
  const note = page.getByPlaceholder('Leave a note')
  await note.fill('Clear and short')
  await page.getByRole('button', { name: 'Send', exact: true }).click()
  await expect(page1.getByTestId('document-dislike')).toBeDisabled()
  await page.getByText('Try again').click()
  await like.click()
  await expect(note).toHaveValue('Clear and short')
  await page.getByRole('button', { name: 'Send', exact: true }).dblclick()
  await page.getByText('OK', { exact: true }).click()
  await expect(like).toHaveText(String(count + 1))
  await expect(page1.getByTestId('document-dislike')).toHaveCount(0)
  const sent = { body: { actionType: 'like', note: 'Clear and short' } }
  expect(await backend.requests(`${WIKI}/document/interactive-document`)).toMatchObject([sent, sent])
})

test('a wiki document without access, an expired one and a missing one show the reason', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/wiki/document-detail?id=access-plan')
  await expect(document(page).getByText('Sorry, this access is of limits.')).toBeVisible()
  await expect(document(page).getByText('Support Contact')).toBeVisible()
  await open(page, 'travel-rates-old')
  await expect(document(page).getByText('This post is inactive or has expired.')).toBeVisible()
  await open(page, 'nothing')
  await expect(document(page).getByText("The post doesn't exist.")).toBeVisible()
  await document(page).getByRole('button', { name: 'Go Back' }).click()
})

test('the wiki keeps showing loaded content when requests fail', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  const rules = home(page).getByRole('tab', { name: 'Rules' })
  const picks = home(page).getByText('Picks for you').first()
  await backend.fault({ path: WIKI, kind: 500, times: 1 })
  await openApp(page, '/wiki/type?id=rules')
  await home(page).getByRole('button', { name: 'Try again' }).click()
  await expect(rules).toHaveAttribute('aria-selected', 'true')
  await home(page).getByRole('tab', { name: 'People' }).click()
  await expect(picks).toBeInViewport({ ratio: 1 })
  await backend.fault({ path: WIKI, kind: 500 })
  await rules.click()
  await page.reload()
  await expect(rules).toHaveAttribute('aria-selected', 'true')
  await home(page).getByRole('tab', { name: 'People' }).click()
  await expect(picks).toBeInViewport({ ratio: 1 })
  await home(page).getByText('Leave', { exact: true }).click()
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await context.setOffline(true)
  await expect(page.getByText('No internet connection.').filter({ visible: true }).first()).toBeVisible()
})
