import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const ASK = '/ai-chatbot/v2/api/messages/v2/ask'
const FEEDBACK = '/ai-chatbot/api/feedback'
const AGENTS = '/ai-chatbot/v2/api/agent/end-user/default'
const CONVERSATIONS = '/ai-chatbot/v2/api/conversations'
const LONG_QUESTION = 'Tell me everything you know'

const field = (page: Page) => page.getByTestId('question-field')
const answers = (page: Page) => page.getByTestId('answer')
const ask = async (page: Page, question: string) => {
  await field(page).fill(question)
  await field(page).press('Enter')
}
const offset = (page: Page) => page.getByTestId('messages').evaluate(({ scrollTop }) => Math.round(scrollTop))
const chooseInMenu = async (page: Page, entry: string) => {
  await page.getByRole('button', { name: 'More' }).click()
  await page.getByRole('menuitem', { name: entry }).click()
}

test('a prompt from the library gets an answer that can be rated and downloaded, and its chat renamed', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page)
  await page.getByTestId('ai-agents-tabbar').click()
  await expect(page.getByTestId('agent-header')).toContainText('Orvex Agent')
  await page.getByRole('button', { name: 'More' }).click()
  await expect(page.getByRole('menuitem')).toHaveText(['New chat', 'Conversations', 'Project', 'Artifacts'])
  await page.getByRole('menuitem', { name: 'New chat' }).click()

  await page.getByRole('button', { name: 'Suggestion Library' }).click()
  const sheet = page.getByTestId('root-sheet')
  await sheet.getByPlaceholder('Search prompt').fill(' TAXI ')
  await expect(sheet.getByText('How do I return my old laptop?')).toBeHidden()
  await sheet.getByRole('button', { name: 'How do I claim a taxi receipt?' }).click()
  await expect(field(page)).toHaveValue('How do I claim a taxi receipt?')
  await expect(field(page)).toBeFocused()
  await field(page).press('Enter')
  await expect(page.getByTestId('question')).toHaveText('How do I claim a taxi receipt?')
  await expect(field(page)).toHaveValue('')
  await expect(page.getByTestId('agent-header')).toBeHidden()

  const answer = answers(page)
  await expect(answer).toContainText('Who decides: your line manager or Finance')
  await answer.getByRole('button', { name: 'Like', exact: true }).click()
  await expect(page.getByText('Your feedback’s been submitted successfully.')).toBeVisible()
  await expect(answer.getByRole('button', { name: 'Dislike' })).toBeHidden()

  const download = page.waitForEvent('download')
  await answer.getByRole('button', { name: 'Download' }).click()
  await sheet.getByRole('button', { name: 'PDF' }).click()
  expect((await download).suggestedFilename()).toMatch(/^export_.+\.pdf$/)

  await chooseInMenu(page, 'Rename')
  const dialog = page.getByRole('dialog').filter({ hasText: 'Rename conversation' })
  await dialog.getByRole('textbox').fill(' Taxis ')
  await dialog.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('Taxis', { exact: true })).toBeVisible()

  await chooseInMenu(page, 'New chat')
  await expect(page.getByTestId('agent-header')).toBeVisible()
  await expect(answer).toBeHidden()

  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await sheet.getByText('Travel Desk').click()
  await expect(page).toHaveURL(/agentId=agent-104/)
  await page.reload()
  await expect(page.getByTestId('agent-header')).toContainText('Travel Desk')

  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await sheet.getByText('Web search').click()
  await page.keyboard.press('Escape')
  await ask(page, LONG_QUESTION)
  await expect(answer).toContainText(/\w{3}/)
  expect(await backend.requests(ASK)).toMatchObject([
    { body: { agentId: 'agent-101', enableWebSearch: true } },
    { body: { agentId: 'agent-104', enableWebSearch: false } },
  ])
  await page.reload()
  await expect(page.getByTestId('question')).toHaveText(LONG_QUESTION)
})

test('the chat scrolls along with an answer, stops when the user scrolls up, and continues on a tap', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, LONG_QUESTION)
  await expect.poll(() => offset(page)).toBeGreaterThan(300)

  const back = page.getByTestId('scroll-to-end')
  await expect(back).toBeDisabled()
  await page.getByTestId('messages').hover()
  await page.mouse.wheel(0, -250)
  await expect(back).toBeEnabled()
  const rested = await offset(page)
  const length = () => answers(page).evaluate(({ textContent }) => textContent?.length ?? 0)
  const before = await length()
  await expect.poll(length).toBeGreaterThan(before + 500)
  expect(await offset(page)).toBe(rested)

  await back.click()
  await expect.poll(() => offset(page)).toBeGreaterThan(rested + 300)
  await expect(back).toBeDisabled()
  // The mouse is still over the hidden button.
  await page.mouse.wheel(0, -250)
  await back.click()

  await page.getByRole('button', { name: 'Stop' }).click()
  await expect(answers(page).getByRole('button', { name: 'Copy' }).last()).toBeInViewport()
  const stopped = await length()
  await ask(page, 'Thanks!')
  await expect(page.getByTestId('question').last()).toBeInViewport()
  await expect(answers(page).last()).toContainText(/\w{3}/)
  expect(
    await answers(page)
      .first()
      .evaluate(({ textContent }) => textContent?.length),
  ).toBe(stopped)

  // The list also scrolls to the end of an answer that arrives all at once.
  await backend.control('settings', { remoteSettings: { assistant_pace: '0' } })
  await expect(page.getByRole('button', { name: 'Stop' })).toBeHidden()
  await ask(page, 'Where are our offices?')
  await expect(answers(page).last().getByRole('button', { name: 'Copy' })).toBeInViewport()
})

test('an old conversation opens at its end, and loading older messages keeps the visible ones in place', async ({
  page,
  backend,
  openApp,
}) => {
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const read = async (path: string) => {
    const answer = await fetch(`${backend.url}${path}`, { headers: { authorization: `Bearer ${tokenId}` } })
    return (await answer.json()).data
  }
  const { items } = await read(`${CONVERSATIONS}?page=1&size=50`)
  const totals = await Promise.all(
    items.map(
      async ({ id }: { id: string }) => (await read(`${CONVERSATIONS}/${id}?page=1&size=1`)).pagination.total,
    ),
  )
  const longest = items[totals.indexOf(Math.max(...totals))].id

  await openApp(page, `/ai-agents/chat?conversationId=${longest}`)
  await expect(answers(page).last().getByRole('button', { name: 'Dislike' })).toBeInViewport()

  await page.getByTestId('messages').hover()
  await page.mouse.wheel(0, -20_000)
  const pages = async () =>
    (await backend.requests(`${CONVERSATIONS}/${longest}`)).filter(({ query }) => query.page === '2')
  await expect.poll(async () => (await pages()).length).toBe(1)
  // The older messages are added above the visible ones, which stay in place. So the scroll offset grows.
  await expect.poll(() => offset(page)).toBeGreaterThan(500)
})

test('the chat shows an error for failed requests, interrupted answers and questions sent offline', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  await backend.fault({ path: AGENTS, kind: 500, times: 1 })
  await openApp(page, '/ai-agents/chat')
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByTestId('agent-header')).toContainText('Orvex Agent')
  await backend.fault({ path: ASK, kind: 500, times: 1 })
  await ask(page, 'How many days of leave do I have?')
  await expect(page.getByTestId('snack-bar')).toHaveText('Something wrong, please try again.')
  await expect(field(page)).toHaveValue('How many days of leave do I have?')
  await expect(answers(page)).toHaveCount(0)

  await backend.fault({ path: ASK, kind: 'cut', times: 1 })
  await ask(page, LONG_QUESTION)
  await expect(page.getByTestId('answer-cut-off')).toHaveText('Something wrong, please try again.')
  await expect(answers(page).last()).toContainText('1. ')

  await context.setOffline(true)
  await ask(page, 'Are you there?')
  await expect(field(page)).toHaveValue('Are you there?')
  await context.setOffline(false)

  await ask(page, 'How do I claim a taxi receipt?')
  const answer = answers(page).last()
  await expect(answer).toContainText('your line manager or Finance')
  await backend.fault({ path: FEEDBACK, kind: 500, times: 1 })
  await answer.getByRole('button', { name: 'Like', exact: true }).click()
  // The interrupted answer above shows the same text.
  await expect(page.getByTestId('snack-bar')).toHaveText('Something wrong, please try again.')
  // The message covers the button. A press while it slides in would be lost.
  await expect(page.getByTestId('snack-bar')).toBeHidden()
  await answer.getByRole('button', { name: 'Dislike' }).click()
  await page.getByRole('textbox', { name: 'Feedback' }).fill('Too short')
  await page.getByRole('dialog').getByRole('button', { name: 'Send' }).click()
  await expect(page.getByText('Your feedback’s been submitted successfully.')).toBeVisible()
  expect(await backend.requests(FEEDBACK)).toMatchObject([
    { body: { rating: 'LIKE' } },
    { body: { rating: 'DISLIKE', feedback: 'Too short' } },
  ])
})

test('after a long question the chat scrolls down to the waiting indicator of the answer', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Hello')
  await expect(answers(page).getByRole('button', { name: 'Like', exact: true })).toBeVisible()
  await backend.fault({ path: ASK, delay: 3000, times: 1 })
  await ask(page, Array.from({ length: 24 }, (_, line) => `Line ${line}`).join('\n'))
  await expect(page.getByTestId('answer-waiting')).toBeInViewport({ ratio: 1 })
})

test('questions of the assistant wait until an open picture has closed', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.control('settings', { remoteSettings: { assistant_pace: '0' } })
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Tell me about our offices')
  await expect(answers(page).getByRole('button', { name: 'Like', exact: true })).toBeVisible()
  await page.route(`**${ASK}`, async (route) => {
    await page.getByRole('button', { name: 'Photo 2' }).click()
    await page.getByRole('button', { name: 'Close' }).waitFor()
    await route.continue()
  })
  await ask(page, 'Plan a business trip')
  await expect(page.getByTestId('approval-banner')).toBeAttached()
  // A sheet opens within a few frames.
  await page.evaluate(async () => {
    for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame)
  })
  const sheet = page.getByTestId('root-sheet')
  await expect(sheet).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(sheet.getByRole('radio', { name: 'Taipei' })).toBeVisible()
})
