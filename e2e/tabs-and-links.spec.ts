import type { Locator } from '@playwright/test'
import { expect, test } from './fixtures'

const packed = (record: object) => encodeURIComponent(btoa(JSON.stringify(record)))

test('the selected tab matches the URL after using the More menu, Back and a reload', async ({
  page,
  openApp,
}) => {
  await openApp(page)
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true')

  await tab('Community').click()
  await expect(tab('Community')).toHaveAttribute('aria-selected', 'true')
  await expect(page).toHaveURL('/orvex')

  await tab('More').click()
  await page.getByTestId('more-sheet').getByTestId('working-tools-tabbar').click()
  await expect(page.getByTestId('more-sheet')).toBeHidden()
  await expect(page).toHaveURL('/working-tools/my-asset')
  await expect(tab('More')).toHaveAttribute('aria-selected', 'true')

  await page.reload()
  await expect(tab('More')).toHaveAttribute('aria-selected', 'true')
  await page.goBack()
  await expect(tab('Community')).toHaveAttribute('aria-selected', 'true')

  await page.getByRole('button', { name: 'AI Agents' }).click()
  await expect(page).toHaveURL('/ai-agents/chat')
  await page.goBack()
  await expect(tab('Community')).toHaveAttribute('aria-selected', 'true')
})

test('Back closes an open sheet, even if the browser has no earlier page of the app, then leaves the app', async ({
  page,
  context,
  openApp,
}) => {
  await openApp(page)
  const fresh = await context.newPage()
  await fresh.goto('/')
  await fresh.getByRole('tab', { name: 'More' }).click()
  const sheet = fresh.getByTestId('more-sheet')
  await expect(sheet).toBeVisible()
  fresh.goBack().catch(() => undefined) // never resolves, because the page stays
  await expect(sheet).toBeHidden()
  await expect(fresh.getByRole('tab', { name: 'Home' })).toBeVisible()
  await fresh.goBack()
  await expect(fresh).toHaveURL('about:blank')
})

test('a link opens its tab, or a new screen if the current screen covers the tabs', async ({
  page,
  openApp,
  request,
  backend,
}) => {
  const { tokenId } = (await backend.control('sign-in')) as { tokenId: string }
  const message = 'Yours: https://staff.zuridor.example/me/my_task?status=open'
  const posted = await request.post('/features/v2/social/feed/post', {
    headers: { authorization: `Bearer ${tokenId}` },
    data: { privacyGroupId: 'g214', multiLanguageData: { en: { message } } },
  })
  expect(posted.ok()).toBe(true)

  await openApp(page, '/orvex')
  const link = page.getByRole('link', { name: /my_task/ }).filter({ visible: true })
  await link.click()
  await expect(page).toHaveURL('/my-tasks')
  await expect(page.getByRole('tab', { name: 'Work', exact: true })).toHaveAttribute('aria-selected', 'true')

  await page.getByRole('tab', { name: 'Community' }).click()
  await page
    .getByTestId('post')
    .getByText('Yours: ')
    .click({ position: { x: 5, y: 5 } })
  await expect(page).toHaveURL(/feed-detail/)
  await link.click()
  await expect(page).toHaveURL('/my-tasks')
  await page.getByRole('tab', { name: 'My Forms' }).last().click()
  await expect(page).toHaveURL('/my-requests')
  await page.goBack()
  await expect(page).toHaveURL(/feed-detail/)
  await expect(link).toBeVisible()

  await page.goto('/search?type=department')
  await page.getByRole('textbox').fill('workplace')
  await page.getByRole('textbox').press('Enter')
  const found = page.getByTestId('global-search-screen').getByRole('button', { name: /Workplace.*Trang Mai/ })
  await found.click()
  await expect(page.getByText('Department head')).toBeVisible()
  await page.getByTestId('header-back-navigation').filter({ visible: true }).click()
  await expect(found).toBeVisible()
  await page.reload()
  await expect(found).toBeVisible()
})

test('a swipe scrolls the horizontal list under the finger, and elsewhere switches the wiki tab', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/wiki/type')
  const cdp = await page.context().newCDPSession(page)
  const swipe = async (place: Locator, by: number) => {
    const { y, height } = (await place.boundingBox())!
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved?: number) =>
      cdp.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: moved === undefined ? [] : [{ x: 190 - by / 2 + moved, y: y + height / 2 }],
      })
    await touch('touchStart', 0)
    for (let step = 1; step <= 12; step++) await touch('touchMove', (by * step) / 12)
    await touch('touchEnd')
  }
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const pick = page.getByText('Annual leave: days, rules, how to ask')
  await expect(pick).toBeInViewport()
  await swipe(pick, -250)
  await expect(pick).not.toBeInViewport({ ratio: 0.5 })
  await expect(tab('People')).toHaveAttribute('aria-selected', 'true')
  await swipe(page.getByText('Time off & hours'), -250)
  await expect(tab('IT guides')).toHaveAttribute('aria-selected', 'true')
  await swipe(page.getByText('Time off & hours'), 250)
  await expect(tab('People')).toHaveAttribute('aria-selected', 'true')
})

test('a link from the web portal opens its group after the sign-in', async ({ page, signIn }) => {
  const back = page.getByRole('button', { name: 'Go Back' })
  await page.goto(`/group?data=${packed({ ReferencesID: 'g205' })}`)
  await signIn(page)
  await expect(back).toBeVisible()
  await page.reload()
  await expect(back).toBeVisible()
  await expect(page).toHaveURL('/group-detail?id=g205')
  await back.click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await expect(page).toHaveURL('/')
})
