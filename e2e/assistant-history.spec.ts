import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const CONVERSATIONS = '/ai-chatbot/v2/api/conversations'
/** Conversations in the demo data: with 400 messages and 35 files, with 30 messages, and without files. */
const ENDLESS = 'How do I ask for a day off?'
const LONG = 'Tôi đang giữ những thiết bị nào?'
const SHORT = 'Có chỗ sạc xe điện không?'

const drawer = (page: Page) => page.getByRole('dialog', { name: 'Conversations' })
const row = (page: Page, name: string) => drawer(page).getByTestId('conversation').filter({ hasText: name })
const list = (page: Page) => page.getByTestId('messages')

async function openHistory(page: Page) {
  await page.getByRole('button', { name: 'More', exact: true }).click()
  await page.getByRole('menuitem', { name: 'Conversations' }).click()
}
async function openConversation(page: Page, name: string) {
  await openHistory(page)
  await row(page, name).first().click()
  await expect(drawer(page)).toBeHidden()
  await expect(list(page).getByTestId('answer').first()).toBeVisible()
}
async function choose(page: Page, name: string, entry: string) {
  await drawer(page)
    .getByRole('button', { name: `More: ${name}` })
    .first()
    .click()
  await page.getByRole('menuitem', { name: entry }).click()
}

/** Records in each frame how far the message list is from its end, and which visible rows have jumped. */
const watchList = (page: Page) =>
  page.evaluate(() => {
    const seen = Object.assign(window, { seen: { distances: new Set<number>(), leaps: [] as number[] } }).seen
    let before = new Map<Element, number>()
    const note = () => {
      const scroller = document.querySelector('[data-testid="messages"]')
      const rows = [...(scroller?.querySelectorAll('[data-testid="question"], [data-testid="answer"]') ?? [])]
      const isShown = rows[0]?.checkVisibility({ opacityProperty: true })
      const tops = new Map<Element, number>()
      if (scroller && isShown) {
        const box = scroller.getBoundingClientRect()
        seen.distances.add(Math.round(scroller.scrollHeight - scroller.clientHeight - scroller.scrollTop))
        for (const each of rows) {
          const { top, bottom } = each.getBoundingClientRect()
          const last = before.get(each)
          if (last !== undefined && Math.abs(top - last) > 1) seen.leaps.push(top - last)
          if (bottom > box.top && top < box.bottom) tops.set(each, top)
        }
      }
      before = tops
    }
    const look = () => {
      // The observer that was created last is called last before the frame is painted.
      const beforePaint = new ResizeObserver(() => {
        beforePaint.disconnect()
        note()
        requestAnimationFrame(look)
      })
      beforePaint.observe(document.body)
    }
    look()
  })
const seen = (page: Page) =>
  page.evaluate(() => {
    const { distances, leaps } = (window as any).seen
    return { distances: [...distances], leaps: leaps.splice(0) }
  })

test('a long conversation opens at its end, loads older messages without jumps and can be continued', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await openHistory(page)
  await expect(drawer(page).getByRole('heading')).toHaveText(['Orvex Agent', 'Pinned', 'History'])
  await expect(row(page, SHORT)).toHaveCount(1)
  await drawer(page).getByPlaceholder('Search conversations').fill(' PARK ')
  // Only the search on the server finds this conversation, because its page of the list has not been loaded.
  await expect(row(page, 'Where can I park at the office?').first()).toBeVisible()
  await expect(row(page, SHORT)).toBeHidden()
  await drawer(page).getByPlaceholder('Search conversations').fill('zebra')
  await expect(drawer(page).getByText('No conversations found')).toBeVisible()
  await drawer(page).getByRole('button', { name: 'Close' }).click()
  await expect(drawer(page)).toBeHidden()

  await watchList(page)
  await openConversation(page, ENDLESS)
  await expect(list(page).getByRole('button', { name: 'Copy' }).last()).toBeInViewport()
  expect((await seen(page)).distances).toEqual([0])

  // Slow pictures must not move the rows when they arrive.
  await page.route('**/media/**', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 300))
    await route.continue().catch(() => undefined)
  })
  const pages = async () => {
    const asked = (await backend.requests(`${CONVERSATIONS}/`)).filter(({ query }) => query.size === '12')
    return asked.map(({ query }) => Number(query.page))
  }
  const height = () => list(page).evaluate(({ scrollHeight }) => scrollHeight)
  await list(page).hover()
  for (const number of [2, 3, 4]) {
    await backend.fault({ path: `${CONVERSATIONS}/`, delay: 800, times: 1 })
    const before = await height()
    await page.mouse.wheel(0, -20_000)
    await expect.poll(() => list(page).evaluate(({ scrollTop }) => scrollTop)).toBeLessThan(80)
    await seen(page)
    await expect.poll(height).toBeGreaterThan(before + 1000)
    expect((await pages()).at(-1)).toBe(number)
    expect((await seen(page)).leaps).toEqual([])
  }
  expect(await list(page).getByTestId('answer').count()).toBeLessThan(12)

  await page.getByTestId('question-field').fill('Thank you!')
  await page.getByTestId('question-field').press('Enter')
  await expect(list(page).getByTestId('question').last()).toHaveText('Thank you!')
  await expect(list(page).getByTestId('answer').last().getByRole('button', { name: 'Copy' })).toBeVisible()
  await openHistory(page)
  await expect(row(page, 'Thank you!')).toHaveCount(0)
  await expect(row(page, ENDLESS).first()).toContainText('Now')
})

test('conversations can be pinned, renamed and deleted, and a failed change is undone', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await openConversation(page, ENDLESS)
  await openHistory(page)
  const names = () => drawer(page).getByTestId('conversation').allInnerTexts()
  const pinned = async () => (await names()).slice(0, 4).map((text) => text.split('\n')[0])
  const before = await pinned()
  expect(before).toContain(SHORT)

  await choose(page, SHORT, 'Unpin')
  await expect(page.getByText('Conversation unpinned')).toBeVisible()
  expect((await pinned())[0]).not.toBe(SHORT)
  await backend.fault({ path: CONVERSATIONS, method: 'POST', kind: 500, times: 1 })
  await choose(page, SHORT, 'Pin')
  await expect(page.getByText('Failed to pin conversation')).toBeVisible()
  await choose(page, SHORT, 'Pin')
  await expect(page.getByText('Conversation pinned')).toBeVisible()
  await expect.poll(async () => (await pinned())[0]).toBe(SHORT)

  const dialog = page.getByRole('dialog').filter({ hasText: 'Rename conversation' })
  const rename = async (to: string) => {
    await choose(page, ENDLESS, 'Rename')
    await expect(dialog.getByRole('button', { name: 'Save' })).toBeDisabled()
    await dialog.getByRole('textbox').fill(to)
    await dialog.getByRole('button', { name: 'Save' }).click()
  }
  await backend.fault({ path: CONVERSATIONS, method: 'PATCH', kind: 500, delay: 500, times: 1 })
  await rename('Holidays')
  await expect(row(page, 'Holidays')).toBeVisible()
  await expect(page.getByText('Failed to rename conversation')).toBeVisible()
  await expect(row(page, 'Holidays')).toBeHidden()
  await rename(' Holidays ')
  await expect(page.getByText('Conversation renamed')).toBeVisible()
  const sent = (await backend.requests(CONVERSATIONS)).filter(({ method }) => method === 'PATCH')
  expect(sent.at(-1)?.body).toEqual({ name: 'Holidays' })

  const remove = async () => {
    await choose(page, 'Holidays', 'Delete')
    // The second click hits the conversation below the dialog, and must not open it.
    await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).dblclick()
  }
  await backend.fault({ path: CONVERSATIONS, method: 'DELETE', kind: 500, times: 1 })
  await remove()
  await expect(page.getByText('Failed to delete conversation')).toBeVisible()
  await expect(row(page, 'Holidays')).toBeVisible()
  await remove()
  await expect(row(page, 'Holidays')).toBeHidden()
  await page.getByTestId('drawer-backdrop').click({ position: { x: 5, y: 400 } })
  // The deleted conversation was open, so a new chat starts.
  await expect(page.getByTestId('agent-header')).toBeVisible()
})

test('the list of files belongs to the open conversation, and its files can be opened', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await openConversation(page, ENDLESS)
  const files = page.getByRole('dialog', { name: 'Files' })
  const file = (name: string) => files.getByTestId('conversation-file').filter({ hasText: name }).first()
  const openFiles = () => page.getByRole('button', { name: 'Files' }).click()

  await openFiles()
  await expect(files.getByText('1.', { exact: true })).toBeVisible()
  await files.getByTestId('conversation-files').hover()
  await page.mouse.wheel(0, 5000)
  await expect(files.getByText('21.', { exact: true })).toBeVisible()

  await backend.fault({ path: '/ai-chatbot/v2/api/attachments', kind: 500, times: 1 })
  await file('.pdf').click()
  await expect(files).toBeVisible()
  await file('.pdf').click()
  await expect(page).toHaveURL(/file-viewer/)
  await page.getByRole('button', { name: 'Close' }).click()

  await openFiles()
  await file('.webp').click()
  await expect(files).toBeHidden()
  await expect(page.locator('[aria-modal] img').first()).toBeVisible()
  await page.keyboard.press('Escape')

  // The files of the first conversation arrive after the second one has been opened.
  await backend.fault({ path: `${CONVERSATIONS}/*/attachments`, delay: 1000, times: 1 })
  await openFiles()
  await files.getByRole('button', { name: 'Close' }).click()
  await openConversation(page, SHORT)
  await openFiles()
  await expect(files.getByText('No files yet')).toBeVisible()
})

test('the chat history handles slow responses, a lost connection and a user without conversations', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  // If the agents failed to load, the app requests them again when the connection is back.
  await backend.fault({ path: '/ai-chatbot/v2/api/agent', kind: 500, times: 2 })
  await openApp(page, '/ai-agents/chat')
  const greeting = page.getByTestId('agent-header')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await context.setOffline(true)
  await context.setOffline(false)
  await expect(greeting).toContainText('Orvex Agent')

  await openHistory(page)
  await expect(row(page, ENDLESS)).toBeVisible()
  await backend.fault({ path: `${CONVERSATIONS}/*`, delay: 1500, times: 1 })
  const late = page.waitForResponse((answer) => answer.url().includes('size=12'))
  await row(page, ENDLESS).click()
  await expect(page.getByTestId('history-skeleton').first()).toBeVisible()
  await openConversation(page, SHORT)
  const shown = await list(page).innerText()
  await (await late).finished()
  await page.evaluate(() => new Promise(requestAnimationFrame))
  expect(await list(page).innerText()).toBe(shown)

  await context.setOffline(true)
  await openHistory(page)
  await expect(row(page, ENDLESS)).toBeVisible()
  await row(page, LONG).click()
  await expect(page.getByText('No internet connection.').filter({ visible: true }).first()).toBeVisible()
  await context.setOffline(false)
  await expect(list(page).getByTestId('answer').last()).toBeVisible()
  await context.setOffline(true)
  await page.getByRole('button', { name: 'Files' }).click()
  const files = page.getByRole('dialog', { name: 'Files' })
  await expect(files.getByText('No internet connection.')).toBeVisible()
  await context.setOffline(false)
  await expect(files.getByTestId('conversation-file').first()).toBeVisible()

  await backend.reset('empty')
  await page.goto('/ai-agents/chat')
  await openHistory(page)
  await expect(drawer(page).getByTestId('conversation')).toHaveCount(0)
  await drawer(page).getByPlaceholder('Search conversations').fill('x')
  await expect(drawer(page).getByText('No conversations found')).toBeVisible()
})
