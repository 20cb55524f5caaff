import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Each opens a screen or sheet over a form and returns its closing button, which covers the send button. */
const covers = {
  async page(page: Page) {
    await button(page, 'Approve').first().click()
    await page.getByText('Attachment', { exact: true }).click()
    await page.getByText('Take Photo').click()
    await page.getByTestId('camera-shutter').click()
    return page.getByTestId('camera-use')
  },
  async sheet(page: Page) {
    await button(page, 'Confirm').click()
    await button(page, 'Add recipient').click()
    const sheet = page.getByTestId('root-sheet')
    await sheet.getByRole('textbox', { name: 'Full name' }).fill('Lan')
    await sheet.getByRole('textbox', { name: 'Tel' }).fill('0901234567')
    await sheet.getByRole('textbox', { name: 'Address' }).fill('5 Lotus Lane, Hanoi')
    return button(page, 'Save')
  },
}

/** Taps an element's place, whatever is there by then. From now on time passes only with `pass`. */
async function fingerOn(page: Page, element: Locator) {
  await element.click({ trial: true }) // waits until the element stops moving
  const { x, y, width, height } = (await element.boundingBox())!
  const finger = await page.context().newCDPSession(page)
  // Stop the clock, because a busy machine would lengthen the time between the taps.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
  return {
    async tap(ms = 0) {
      const touchPoints = [{ x: x + width / 2, y: y + height / 2 }]
      await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
      if (ms) await page.clock.runFor(ms)
      await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    },
    async pass(ms: number) {
      for (let passed = 0; passed < ms; passed += 10) await page.clock.runFor(10)
    },
  }
}

const EXPENSE = ['/my-tasks?status=Open&filter=22', '/expense/v1/workflow/process-step'] as const
const PARCEL = ['/send-parcel-form', '/integration/api/v3/postal/createDomesticShipping'] as const

// In the last case the finger still touches the closing sheet, and is lifted when the sheet is gone.
for (const [cover, [address, sending], gap, held] of [
  ['page', EXPENSE, 280, 0],
  ['sheet', PARCEL, 280, 0],
  ['sheet', PARCEL, 180, 130],
] as const) {
  test(`a second tap ${gap} ms after closing a ${cover}, held for ${held} ms, does not send the form below`, async ({
    page,
    openApp,
    backend,
  }) => {
    await page.clock.install()
    await openApp(page, address)
    const { tap, pass } = await fingerOn(page, await covers[cover](page))
    await tap()
    await pass(gap)
    await tap(held)
    await pass(500)
    expect(await backend.requests(sending)).toHaveLength(0)
    await tap()
    await expect.poll(() => backend.requests(sending)).toHaveLength(1)
  })
}

test('a second tap 280 ms after opening the languages does not choose the first one', async ({
  page,
  openApp,
}) => {
  await page.clock.install()
  await openApp(page, '/profile-stack/settings')
  const language = (name: string) => page.getByRole('radio', { name })
  await button(page, 'App language').click()
  await language('Tiếng Việt').click()
  await page.getByTestId('header-back-navigation').last().click()
  const { tap, pass } = await fingerOn(page, button(page, 'Ngôn ngữ ứng dụng'))
  await tap()
  await pass(280)
  await tap()
  await pass(500)
  await expect(language('Tiếng Việt')).toBeChecked()
  await tap()
  await pass(100)
  await expect(language('English')).toBeChecked()
})

test('a button accepts a tap during which its icon is drawn again', async ({ page, openApp }) => {
  await openApp(page)
  const icon = page.getByTestId('noti-icon').locator('svg').filter({ visible: true })
  await icon.click({ trial: true })
  const { x, y } = (await icon.boundingBox())!
  const finger = await page.context().newCDPSession(page)
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 9, y: y + 9 }] })
  await icon.evaluate((drawing) => drawing.replaceWith(drawing.cloneNode(true)))
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await expect(page).toHaveURL(/notification/)
})
