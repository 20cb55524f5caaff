import type { Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const APPROVE = '/ai-chatbot/v2/api/messages/v2/approve'

const ask = async (page: Page, question: string) => {
  const field = page.getByTestId('question-field')
  // While an answer streams in, the same button is labelled Stop.
  const send = page.getByTestId('send-question').and(page.getByLabel('Send', { exact: true }))
  await field.fill(question)
  // Answers are complete at once in these tests. The next click may follow so quickly that the app ignores it
  // as a double tap, so try again.
  await expect(async () => {
    // Fails on a slow machine if the last click has sent the question, but the field was emptied too late.
    await send.click({ timeout: 1000 }).catch(() => undefined)
    await expect(field).toHaveValue('', { timeout: 500 })
  }).toPass()
}
const sheetOf = (page: Page) => page.getByTestId('root-sheet')
const bannerOf = (page: Page) => page.getByTestId('approval-banner')
const sent = async (page: Page) => {
  const request = await page.waitForRequest((each) => each.url().endsWith(APPROVE))
  return request.postDataJSON().decisions
}

test.beforeEach(({ backend }) => backend.control('settings', { remoteSettings: { assistant_pace: '0' } }))

test('an answer of the assistant shows sources, pictures, colleagues, tables and follow-up questions', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'How many days of leave do I have?')
  await page.getByRole('button', { name: 'Reference source' }).click()
  await expect(page.getByRole('link', { name: /./ }).first()).toBeVisible()
  await page.getByRole('button', { name: 'How do I ask for a day off?' }).click()
  await expect(page.getByTestId('question').last()).toHaveText('How do I ask for a day off?')
  await expect(page.getByRole('button', { name: 'Can I carry leave over to next year?' })).toHaveCount(1)

  await ask(page, 'Tell me about our offices')
  await page.getByRole('button', { name: 'Photo 2' }).click()
  await page.getByRole('button', { name: 'Close' }).click()

  await ask(page, 'Who is James Okoro?')
  await page.getByTestId('colleague-card').getByRole('link', { name: 'Mai Trần' }).click()
  await expect(page.getByTestId('question').last()).toHaveText('View profile of Mai Trần')

  await ask(page, 'Compare our offices')
  await expect(page.getByRole('cell', { name: 'Asia', exact: true })).toHaveAttribute('rowspan', '8')
})

test('the assistant asks questions page by page, then for an approval, and continues the same answer', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Plan a business trip')
  const sheet = sheetOf(page)
  await sheet.getByRole('radio', { name: 'Taipei' }).click()
  await sheet.getByRole('button', { name: 'Next' }).last().click()
  await sheet.getByRole('checkbox', { name: 'Hotel' }).click()
  await sheet.getByRole('checkbox', { name: 'Flight' }).click()
  await expect(sheet.getByText('2 selected')).toBeVisible()
  await sheet.getByRole('button', { name: 'Next' }).last().click()
  await expect(sheet.getByRole('textbox')).toBeFocused()
  await page.keyboard.type('Window seat')
  const decisions = sent(page)
  await page.keyboard.press('Enter')
  const [{ type, editedAction }] = await decisions
  expect([type, editedAction.name, editedAction.args.topic]).toEqual([
    'edit',
    'request_clarification',
    'trip',
  ])
  expect(editedAction.args.closed).toBeUndefined()
  expect(editedAction.args.answers).toEqual([
    { id: 'where', selected: ['Taipei'] },
    { id: 'what', selected: ['Hotel', 'Flight'] },
    { id: 'else', selected: [], custom: 'Window seat' },
  ])

  await expect(sheet.getByText('trips/plan.jsx')).toBeVisible()
  await page.getByTestId('root-sheet-backdrop').click({ position: { x: 9, y: 9 } })
  await expect(sheet).toBeHidden()
  await bannerOf(page).click()
  const approval = sent(page)
  await sheet.getByRole('button', { name: 'Approve' }).click()
  expect(await approval).toEqual([{ type: 'approve' }])
  await expect(page.getByTestId('answer')).toHaveCount(1)
  await expect(page.getByTestId('answer')).toContainText(/Taipei.*Window seat.*The file is ready/s)
  await expect(bannerOf(page)).toBeHidden()
})

test('the form of the assistant marks invalid fields, and closing it sends the input so far', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Invite a guest')
  const sheet = sheetOf(page)
  const mail = sheet.getByRole('textbox', { name: 'E-mail address of the guest' })
  await mail.fill('anna@home')
  await sheet.getByRole('textbox', { name: 'Budget for equipment' }).fill('1234567')
  await expect(sheet.getByRole('textbox', { name: 'Budget for equipment' })).toHaveValue('1,234,567')
  await sheet.getByRole('button', { name: 'Submit' }).click()
  await expect(mail).toBeInViewport()
  await expect(sheet.getByText('Invalid email address')).toBeVisible()
  await expect(sheet.getByText('This question is required')).toHaveCount(4)

  const decisions = sent(page)
  await sheet.getByRole('button', { name: 'Close' }).click()
  const [{ editedAction }] = await decisions
  expect(editedAction.args.closed).toBe(true)
  expect(editedAction.args.answers).toContainEqual({ id: 'email', selected: [], custom: 'anna@home' })
  expect(editedAction.args.answers).toContainEqual({ id: 'budget', selected: [], custom: '1234567' })
  expect(editedAction.args.answers).toContainEqual({ id: 'rooms', selected: [] })
})

test('the questions of the assistant keep the selected answers if sending them fails', async ({
  page,
  context,
  openApp,
  backend,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Plan a business trip')
  const sheet = sheetOf(page)
  const taipei = sheet.getByRole('radio', { name: 'Taipei' })
  await taipei.click()
  await context.setOffline(true)
  await sheet.getByRole('button', { name: 'Close' }).click()
  const said = page.getByTestId('snack-bar').getByText('Something wrong, please try again.')
  await expect(said).toBeVisible()
  await expect(said).toBeHidden()
  await expect(sheet).toBeHidden()
  await context.setOffline(false)

  await bannerOf(page).click()
  await expect(taipei).toBeChecked()
  await backend.fault({ path: APPROVE, kind: 500, times: 1 })
  await sheet.getByRole('button', { name: 'Next' }).last().click()
  await sheet.getByRole('button', { name: 'Skip' }).click()
  await sheet.getByRole('textbox').fill('Aisle')
  await sheet.getByRole('button', { name: 'Submit' }).click()
  await expect(taipei).toBeChecked()
})

test('a tapped notification does not answer the questions of the assistant', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Start the access review')
  const sheet = sheetOf(page)
  const keep = sheet.getByRole('radio', { name: 'Keep' }).first()
  await keep.click()
  await tapNotification(page, 'COMMENT', '12')
  await expect(page).toHaveURL('/feed-detail?id=12')
  await expect(sheet).toBeHidden()

  await page.goBack()
  await bannerOf(page).click()
  await expect(keep).toBeChecked()
  expect(await backend.requests(APPROVE)).toEqual([])
})

test('questions of the assistant wait until an open sheet has closed', async ({ page, openApp }) => {
  let answer = () => {}
  const isOpen = new Promise<void>((resolve) => {
    answer = resolve
  })
  await page.route('**/messages/v2/ask', async (route) => {
    await isOpen
    await route.continue()
  })
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Plan a business trip')
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  const sheet = sheetOf(page)
  await sheet.getByText('Add to project').click()
  const search = sheet.getByRole('textbox', { name: 'Search projects' })
  await search.fill('Web')
  answer()
  await expect(bannerOf(page)).toBeAttached()
  await search.fill('Website')
  await sheet.getByRole('button', { name: 'Back' }).click()
  await expect(sheet.getByRole('radio', { name: 'Taipei' })).toBeVisible()
})

test('opening a conversation with unanswered questions of the assistant shows them again', async ({
  page,
  openApp,
  backend,
}) => {
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const list = await fetch(`${backend.url}/ai-chatbot/v2/api/conversations?page=1&size=5`, {
    headers: { authorization: `Bearer ${tokenId}` },
  })
  const { items } = (await list.json()).data
  await openApp(page, `/ai-agents/chat?conversationId=${items[1].id}`)
  const sheet = sheetOf(page)
  await expect(sheet.getByRole('radio')).toHaveCount(3)
  await expect(bannerOf(page)).toHaveCount(1)
})
