import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** A finger that can slide over the screen. Playwright itself can only tap. */
async function finger(page: Page) {
  const session = await page.context().newCDPSession(page)
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number, y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined || y === undefined ? [] : [{ x, y }],
    })
  return {
    down: (x: number, y: number) => send('touchStart', x, y),
    async slide(from: [number, number], to: [number, number]) {
      for (let step = 1; step <= 8; step++) {
        const at = (axis: 0 | 1) => from[axis] + ((to[axis] - from[axis]) * step) / 8
        await send('touchMove', at(0), at(1))
      }
    },
    up: () => send('touchEnd'),
  }
}

const centreOf = async (target: Locator): Promise<[number, number]> => {
  const box = await target.boundingBox()
  if (!box) throw new Error('Not on screen')
  return [box.x + box.width / 2, box.y + box.height / 2]
}

/** Waits until the panel has its full size. */
async function openedPanel(page: Page) {
  const panel = page.getByTestId('reaction-panel')
  await expect(panel).toHaveCSS('transform', /^matrix\(1, 0, 0, 1,/)
  return panel
}

const expectFocus = (panel: Locator, name: string) =>
  expect(panel.getByText(name).locator('../..')).toHaveCSS('opacity', '1')

test.describe('the react button', () => {
  test.beforeEach(({ page }) => page.goto('/catalogue/Reactions'))

  const entry = (page: Page, name = 'Button') => {
    const frame = page.getByTestId(`catalogue-${name}`)
    return { button: frame.getByTestId('react-button'), sent: frame.getByTestId('sent') }
  }

  test('a tap adds or removes a like, and a long press without a choice changes nothing', async ({
    page,
  }) => {
    const { button, sent } = entry(page)
    await button.tap()
    await expect(sent).toHaveText('like')
    await button.click()
    await expect(sent).toHaveText('like remove')
    await button.press('Enter')
    await expect(sent).toHaveText('like remove like')

    await button.hover()
    await page.mouse.down()
    const panel = await openedPanel(page)
    await page.mouse.up()
    await expect(panel).toBeHidden()
    await expect(sent).toHaveText('like remove like')
  })

  for (const [name, button] of Object.entries({
    'the left': 'Button',
    'the right': 'Button at the right edge',
  })) {
    test(`sliding over the reaction panel at ${name} selects a reaction and does not scroll the page`, async ({
      page,
    }) => {
      const { button: target, sent } = entry(page, button)
      const touch = await finger(page)
      const start = await centreOf(target)
      await touch.down(...start)
      const panel = await openedPanel(page)
      const [x] = await centreOf(panel.locator('img').nth(2))
      await touch.slide(start, [x, start[1] - 60])
      await expectFocus(panel, 'Wow')
      const [nameX] = await centreOf(panel.getByText('Wow'))
      expect(Math.abs(nameX - x)).toBeLessThan(2)
      await touch.up()
      await expect(sent).toHaveText('wow')
      await expect(panel).toBeHidden()
      expect(await page.getByTestId('catalogue').evaluate((list) => list.scrollTop)).toBe(0)
    })
  }

  test('sliding off the reaction panel selects nothing, and a swipe without a long press scrolls the page', async ({
    page,
  }) => {
    const { button, sent } = entry(page)
    const touch = await finger(page)
    const start = await centreOf(button)
    await touch.down(...start)
    const panel = await openedPanel(page)
    const [x, y] = await centreOf(panel.locator('img').nth(1))
    await touch.slide(start, [x, y])
    await expectFocus(panel, 'Love')
    await touch.slide([x, y], [x, start[1] - 120])
    await touch.up()
    await expect(panel).toBeHidden()

    await touch.down(...start)
    await touch.slide(start, [start[0], start[1] - 200])
    await touch.up()
    await expect
      .poll(() => page.getByTestId('catalogue').evaluate((list) => list.scrollTop))
      .toBeGreaterThan(50)
    await expect(panel).toBeHidden()
    await expect(sent).toHaveText('')
  })
})

test('a reaction stays on the post after a failed request, and users who reacted are listed by reaction', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.fault({ path: '/features/v2/social/like/react', kind: 500, times: 1 })
  await openApp(page)
  await page.getByTestId('social-tabbar').click()
  const post = page
    .getByTestId('post')
    .filter({ has: page.getByTestId('reacted-users') })
    .first()
  const total = post.getByTestId('reacted-users')
  const before = Number(await total.textContent())
  await post.getByTestId('react-button').tap()
  await expect(total).not.toHaveText(String(before))
  await expect.poll(async () => (await backend.requests('/features/v2/social/like/react')).length).toBe(1)
  await expect(total).toHaveText(/^(\d+)$/)
  expect(Math.abs(Number(await total.textContent()) - before)).toBe(1)

  // The server still has the previous number of reactions.
  await total.tap()
  await expect(page.getByRole('tab', { name: `All ${before}`, selected: true })).toBeVisible()
  const tab = page.getByRole('tab', { name: /^(?!All).* [1-9]\d*$/ }).first()
  const count = Number((await tab.getAttribute('aria-label'))?.split(' ').at(-1))
  await tab.click()
  await expect(page.getByTestId('reacted-user')).toHaveCount(Math.min(count, 12))
})
