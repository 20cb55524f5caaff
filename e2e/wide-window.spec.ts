import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

test.use({ viewport: { width: 1280, height: 800 }, hasTouch: false })

/** The app, which stands in a frame. */
const appOf = (page: Page) => page.frameLocator('#phone > iframe')

test('fields take what is typed after a click or the Tab key', async ({ page, openApp }) => {
  const app = appOf(page)
  await openApp(page, '/artifacts')
  const search = app.getByPlaceholder('Search artifacts')
  await search.click()
  await page.keyboard.type('revenue')
  await expect(search).toHaveValue('revenue')

  await page.goto('/send-parcel-form')
  await app.getByRole('button', { name: 'Confirm', exact: true }).click()
  await app.getByRole('button', { name: 'Add recipient', exact: true }).click()
  const field = (name: string) => app.getByTestId('root-sheet').getByRole('textbox', { name })
  await field('Tel').click()
  await page.keyboard.type('0901234567')
  await page.keyboard.press('Tab')
  await page.keyboard.type('5 Lotus Lane')
  await expect(field('Address')).toHaveValue('5 Lotus Lane')
  await expect(field('Tel')).toHaveValue('0901234567')
})

test('the mouse drags a strip sideways without pressing what is under it', async ({ page, openApp }) => {
  const app = appOf(page)
  const devices = app.getByRole('button', { name: 'My devices' })
  await openApp(page)
  await expect(devices).not.toBeInViewport()
  await app.getByRole('button', { name: 'Work from home' }).hover()
  const { x, y } = (await app.getByRole('button', { name: 'Work from home' }).boundingBox())!
  await page.mouse.down()
  await page.mouse.move(x - 300, y, { steps: 4 })
  await page.mouse.up()
  await expect(devices).toBeInViewport()
  await devices.click()
  await expect(page).toHaveURL(/my-asset/)
})

test('the app stays open when a colleague is called', async ({ page, openApp }) => {
  const app = appOf(page)
  await openApp(page, '/user-detail?domain=bao.pham')
  await app.getByRole('button', { name: 'Phone' }).click()
  await expect(app.getByTestId('system-banner')).toContainText('+84968125551')
  // The browser may ask "Open xdg-open?". Until that is answered, the page takes no clicks.
  await app.getByRole('button', { name: 'Posts' }).dispatchEvent('click')
  await expect(page).toHaveURL(/user-wall/)
})

for (const browser of ['a browser', 'a browser without the Navigation API']) {
  test(`Back in ${browser} closes an open sheet, then returns to the page before, also after a reload`, async ({
    page,
    openApp,
  }) => {
    if (browser !== 'a browser') {
      await page.addInitScript(() => Object.defineProperty(window, 'navigation', { writable: true }))
    }
    const app = appOf(page)
    const tab = (name: string) => app.getByRole('tab', { name, exact: true })
    const sheet = app.getByTestId('more-sheet')
    await openApp(page)
    await tab('Community').click()
    await expect(page).toHaveURL('/orvex')
    await page.reload()

    await tab('More').click()
    await expect(sheet).toBeVisible()
    page.goBack().catch(() => undefined) // may never resolve, because the page stays
    await expect(sheet).toBeHidden()
    await expect(tab('Community')).toHaveAttribute('aria-selected', 'true')
    await expect(page).toHaveURL('/orvex')

    await page.goBack()
    await expect(tab('Home')).toHaveAttribute('aria-selected', 'true')
    await expect(page).toHaveURL('/')

    await page.goto('/request-portals')
    await tab('More').click()
    await expect(sheet).toBeVisible()
    page.goBack().catch(() => undefined)
    await expect(sheet).toBeHidden()
    await expect(tab('Work')).toHaveAttribute('aria-selected', 'true')
  })
}
