import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const ask = (question: string) => async (page: Page) => {
  await page.getByTestId('question-field').fill(question)
  return page.getByTestId('send-question')
}

const CHAT = '/ai-agents/chat'
const DECIDE = '/ai-chatbot/v2/api/messages/v2/approve'

type Case = {
  title: string
  address: string
  /** Returns the button that makes the target appear. */
  opener: (page: Page) => Promise<Locator>
  /** What the user does until the target appears. */
  meanwhile?: (page: Page) => Promise<void>
  /** The element that appears under a finger which was about to tap something else. */
  target: (page: Page) => Locator
  /** The distance between the tap and the target below it, in pixels. */
  beside?: number
  /** The target is disabled while it ignores taps. */
  isDisabled?: boolean
  /** The request that a tap on the target sends. */
  sends: string
}

const cases: Case[] = [
  {
    title: "Approve in the assistant's request for approval",
    address: CHAT,
    opener: ask('Write a checklist'),
    target: (page) => button(page, 'Approve'),
    sends: DECIDE,
  },
  {
    title: "Submit below the assistant's table of questions",
    address: CHAT,
    opener: ask('Start an access review'),
    target: (page) => button(page, 'Submit'),
    sends: DECIDE,
  },
  {
    title: "the backdrop above the assistant's pages of questions",
    address: CHAT,
    opener: ask('Plan a business trip'),
    target: (page) => page.getByText('Question 1 of 3'),
    beside: 200,
    sends: DECIDE,
  },
  {
    title: 'Reject in the form that rejects an expense',
    address: '/my-tasks?status=Open&filter=22',
    opener: async (page) => button(page, 'Reject').first(),
    target: (page) =>
      page
        .locator('div', { has: page.getByPlaceholder('Write a note') })
        .getByRole('button', { name: 'Reject', exact: true })
        .last(),
    sends: '/expense/v1/workflow/process-step',
  },
  {
    title: 'Cancel request in the sheet that cancels a parcel',
    address: '/my-requests',
    opener: async (page) => page.getByText('Cancel', { exact: true }).first(),
    target: (page) => page.getByText('Cancel request', { exact: true }),
    sends: '/integration/api/v3/postal/cancelDomesticShipping',
  },
  {
    title: 'Restart after a mandatory update',
    address: '/',
    opener: async (page) => page.getByRole('tab', { name: 'Home' }),
    async meanwhile(page) {
      const updates = { package: { label: 'v2', isMandatory: true } }
      await page.request.post('/control/settings', { data: { updates } })
      // The app looks for updates when the user comes back to it.
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    },
    target: (page) => button(page, 'Restart'),
    sends: '/app-config.js',
  },
  {
    title: 'Send after an answer that ends while the user is typing',
    address: CHAT,
    opener: ask('How many days of leave do I have?'),
    async meanwhile(page) {
      await page.getByLabel('Stop', { exact: true }).waitFor()
      await page.getByTestId('question-field').fill('And how many')
    },
    target: (page) => page.getByTestId('send-question').and(page.getByLabel('Send', { exact: true })),
    isDisabled: true,
    sends: '/ai-chatbot/v2/api/messages/v2',
  },
]

for (const { title, address, opener, meanwhile, target, beside = 0, isDisabled, sends } of cases) {
  test(`${title} ignores taps for 800 ms, then accepts them`, async ({ page, openApp, backend }) => {
    await page.removeLocatorHandler(page.getByTestId('tap-guard')) // the first tap has to hit the guard
    await page.clock.install()
    await openApp(page, address)
    const open = await opener(page)
    await open.click({ trial: true }) // waits until the button stops moving
    // Stop the clock, because a busy machine would lengthen the time between the taps.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
    const pass = async (ms: number) => {
      for (let passed = 0; passed < ms; passed += 10) await page.clock.runFor(10)
    }
    const sent = async () => (await backend.requests(sends)).length
    const tap = async () => {
      const { x, y, width, height } = (await target(page).boundingBox())!
      await page.touchscreen.tap(x + width / 2, y + height / 2 - beside)
    }

    await open.click()
    await meanwhile?.(page)
    while (!(await target(page).isVisible())) await pass(10)
    const before = await sent()
    await pass(400)
    if (isDisabled) await expect(target(page)).toBeDisabled()
    await tap()
    await pass(600)
    expect(await sent()).toBe(before)
    await tap()
    while ((await sent()) === before) await pass(10)
    expect(await sent()).toBe(before + 1)
  })
}
