import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** The search screen on top. There may be another one below it. */
const search = (page: Page) => page.getByTestId('global-search-screen').last()
const box = (page: Page) => search(page).getByRole('textbox')
const chip = (page: Page, name: string) => search(page).getByRole('button', { name, exact: true })
const results = (page: Page, count: number) =>
  expect(search(page).getByText(`About ${count} result`, { exact: false })).toBeVisible()

async function choose(page: Page, section: string, option: string) {
  await chip(page, section).click()
  const confirm = page.getByRole('button', { name: 'Show Results' })
  await page.getByRole('button', { name: option, exact: true }).last().click()
  await confirm.click()
  await expect(confirm).toBeHidden()
}

test('the global search finds and filters colleagues, and keeps recent searches and results', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/support-contact')
  await page.getByRole('tab', { name: 'Colleagues', exact: true }).click()
  await page.getByTestId('support-contact:colleague-screen').waitFor()
  await page.getByRole('button', { name: 'Search', exact: true }).filter({ visible: true }).click()
  await expect(chip(page, 'Colleagues')).toHaveAttribute('aria-pressed', 'true')
  await expect(box(page)).toBeFocused()

  await chip(page, 'All').click()
  await box(page).pressSequentially('agus')
  await search(page).getByText('Agus Hidayat', { exact: true }).click()
  await expect(page.getByTestId('user-detail-screen')).toContainText('Network Engineer')
  await page.goBack()

  await box(page).fill('work')
  await box(page).press('Enter')
  await expect(search(page).getByTestId('search-section-HR')).toContainText('Trang Mai')
  await search(page).getByTestId('search-section-HR').getByText('See all').click()
  await results(page, 6)
  await choose(page, 'Department', 'Workplace')
  await results(page, 5)
  await search(page).getByRole('button', { name: 'Call' }).first().click()
  await expect(page.getByText(/^\+\d+/).last()).toBeVisible()
  await page.getByText('Cancel', { exact: true }).click()

  await choose(page, 'Colleagues', 'All')
  await search(page).getByRole('button', { name: 'Delete', exact: true }).click()
  await expect(search(page).getByText('work', { exact: true })).toBeVisible()
  await search(page).getByRole('img', { name: 'Delete' }).first().click()
  await expect(search(page).getByText('work', { exact: true })).toBeHidden()
  await page.reload()
  await expect(search(page).getByText('Agus Hidayat')).toBeVisible()
})

test('suggested posts and recent searches contain the names of mentioned people', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/search')
  const post = search(page).getByText('Happy birthday, Budi Setiawan! The cake')
  await box(page).fill('budi cake')
  await post.click()
  await expect(page).toHaveURL(/feed-detail/)
  await page.goto('/search')
  await expect(post).toBeVisible()
})

test('a hashtag in a search result opens a second search above the first', async ({ page, openApp }) => {
  await openApp(page, '/search?searchWord=badminton&type=GROUPS')
  const post = search(page).getByTestId('post').first()
  await expect(post).toContainText('Badminton')
  await post.getByText('#MorningRun').click()
  await expect(box(page)).toHaveValue('#MorningRun')
  await expect(box(page)).toHaveAttribute('placeholder', /^Search in /)
  await expect(search(page).getByTestId('post').first()).toContainText('#MorningRun')
  await expect(chip(page, 'Post')).toBeHidden()
  await page.goBack()
  await expect(box(page)).toHaveValue('badminton')
  await expect(search(page).getByTestId('post').first()).toContainText('Badminton')
})

test('a failed search can be retried, and a late response does not replace newer results', async ({
  page,
  openApp,
  backend,
}) => {
  await backend.fault({ path: '/search/api', kind: 500, times: 1 })
  await openApp(page, '/search?searchWord=agus&type=HR')
  await search(page).getByRole('button', { name: 'Try again' }).click()
  await expect(search(page).getByText('Agus Hidayat')).toBeVisible()

  await backend.fault({ path: '/search/api', delay: 1500, times: 1 })
  await box(page).fill('trang')
  await box(page).press('Enter')
  await expect(search(page).getByText('Agus Hidayat')).toBeHidden()
  await box(page).fill('grace')
  await box(page).press('Enter')
  await expect(search(page).getByText('Grace Tan')).toBeVisible()
  await expect(search(page).getByText('Trang Mai')).toBeHidden()

  // Clear the field, and select the same text from the recent searches before the debounce has ended.
  await box(page).fill('')
  await search(page).getByText('grace', { exact: true }).click()
  await expect(box(page)).toHaveValue('grace')
  await expect(search(page).getByText('Grace Tan')).toBeVisible()

  await box(page).fill('xylophone')
  await box(page).press('Enter')
  await expect(search(page).getByText('No Data')).toBeVisible()
})

test('invalid search results show an error, and deleting the only post found shows an empty list', async ({
  page,
  openApp,
}) => {
  let spoil = ([first, ...others]: any[]): any[] => {
    const detail = { ...JSON.parse(first._source.datadetail), job_title: { en: 'Odd' } }
    return [null, { _source: { ...first._source, datadetail: JSON.stringify(detail) } }, ...others]
  }
  await page.route('**/search/api/search/search', async (route) => {
    const response = await route.fetch()
    const answer = await response.json()
    answer.data.Result = spoil(answer.data.Result)
    await route.fulfill({ response, json: answer })
  })
  await openApp(page, '/search?searchWord=work&type=HR')
  await results(page, 6)
  await expect(search(page).getByText('Something went wrong', { exact: false })).toHaveCount(1)
  await expect(search(page).getByRole('button', { name: 'Call' })).toHaveCount(5)

  spoil = () => [null]
  await box(page).fill('agus')
  await box(page).press('Enter')
  await expect(search(page).getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(search(page).getByText('No Data')).toBeHidden()

  spoil = (hits) => hits.filter(({ _source }) => _source.datadetail.includes('"f10712"'))
  await page.goto('/search?searchWord=Lunch is on us')
  await search(page).getByTestId('post-actions').click()
  await page.getByRole('button', { name: 'Delete post' }).click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect(search(page).getByText('No Data')).toBeVisible()
})
