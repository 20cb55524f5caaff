import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const API = '/ai-chatbot/v2/api'
const media = (path: string) => `local-backend/seed/media/${path}`

/** An audio file with a low hum, 8,000 samples per second. */
function wav(seconds: number) {
  const samples = Buffer.alloc(8000 * seconds, 128).map((level, index) => level + 40 * Math.sin(index / 6))
  const head = Buffer.from(
    'RIFF....WAVEfmt \x10\0\0\0\x01\0\x01\0\x40\x1f\0\0\x40\x1f\0\0\x01\0\x08\0data....',
    'latin1',
  )
  head.writeUInt32LE(36 + samples.length, 4)
  head.writeUInt32LE(samples.length, 40)
  return { name: 'memo.wav', mimeType: 'audio/wav', buffer: Buffer.concat([head, samples]) }
}
const text = (name: string, size = 20) => ({ name, mimeType: 'text/plain', buffer: Buffer.alloc(size, 'a') })

const chips = (page: Page) => page.getByTestId('attachment-chip')
const add = async (page: Page, what: string) => {
  await page.getByTestId('add-to-chat').click()
  await page.getByText(what, { exact: true }).click()
}
async function addFiles(page: Page, files: { name: string; mimeType: string; buffer: Buffer }[]) {
  const chooser = page.waitForEvent('filechooser')
  await add(page, 'Files')
  await (await chooser).setFiles(files)
}
const remove = (page: Page, name: string) => page.getByRole('button', { name: `Remove ${name}` })

test('a question to the assistant can contain text, files, pictures and dictated text', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/ai-agents')
  await addFiles(page, [text('notes.txt'), wav(20)])
  await expect(chips(page)).toHaveCount(2)
  await expect(remove(page, 'notes.txt')).toBeHidden()

  await add(page, 'Photos')
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('gallery-add').click()
  await (await chooser).setFiles([media('posts/coffee.webp')])
  await page.getByTestId('gallery-done').click()
  await expect(chips(page)).toHaveCount(3)

  await add(page, 'Camera')
  await page.getByTestId('camera-shutter').click()
  await page.getByTestId('camera-use').click()
  await expect(chips(page)).toHaveCount(4)

  const field = page.getByTestId('question-field')
  await field.fill('One more thing:')
  await page.getByTestId('record-question').click()
  await page.getByTestId('cancel-recording').click()
  await expect(field).toHaveValue('One more thing:')
  await page.getByTestId('record-question').click()
  // The bars start to move one after the other. When the last one moves, the recording is long enough.
  const lastBar = page.getByTestId('waveform').locator('> *').last()
  const hasStarted = (bar: Element) => bar.getAnimations()[0]?.effect?.getComputedTiming().progress != null
  await expect.poll(() => lastBar.evaluate(hasStarted)).toBe(true)
  // The second click hits the send button, which takes the place of this one. It must not send the question.
  await page.getByTestId('confirm-recording').dblclick()
  await expect(field).toHaveValue('One more thing: How many days of leave do I have left?')
  await expect(field).toBeFocused()

  await remove(page, 'notes.txt').click()
  await expect(remove(page, 'photo_')).toBeVisible()
  await field.press('Enter')
  await expect(chips(page)).toHaveCount(0)
  const question = page.getByTestId('question')
  await expect(question).toContainText('One more thing: How many days')
  await expect(question.getByTestId('file-card')).toHaveCount(2)

  await question.getByRole('button', { name: 'Play' }).click()
  await expect(question.getByTestId('audio-card')).toContainText('0:01 / 0:20')
  await question.getByTestId('seek-slider').click()
  await expect(question.getByTestId('audio-card')).toContainText(/0:1\d \/ 0:20/)
  // Starting a recording pauses the playback.
  await page.getByTestId('record-question').click()
  await expect(question.getByRole('button', { name: 'Play' })).toBeVisible()
  await page.getByTestId('cancel-recording').click()
  const save = async () => {
    const saved = page.waitForEvent('download')
    await question.getByRole('button', { name: 'Download memo.wav' }).click()
    expect((await saved).suggestedFilename()).toBe('memo.wav')
  }
  await save()

  const picture = question.getByTestId('file-card').first()
  const close = page.getByRole('button', { name: 'Close' })
  await picture.click()
  await close.click()

  // In a conversation from the history, the card has no preview until the picture has been opened.
  const requests = await backend.requests(`${API}/conversations/`)
  const upload = requests.find(({ path }) => path.endsWith('/upload'))
  await page.goto(`/ai-agents/chat?conversationId=${upload?.path.split('/')[5]}`)
  await expect(picture).toContainText('coffee.webp')
  await expect(picture.locator('img')).toHaveCount(0)
  await picture.click()
  await close.click()
  await expect(picture.locator('img')).toBeVisible()
  await save()
})

test('a new chat can be added to a project while its first file is being uploaded', async ({
  page,
  openApp,
}) => {
  let create = () => {}
  const isChosen = new Promise<void>((resolve) => {
    create = resolve
  })
  await page.route(`**${API}/conversations/init`, async (route) => {
    await isChosen
    await route.continue()
  })
  await openApp(page, '/ai-agents')
  await addFiles(page, [text('notes.txt')])
  await add(page, 'Add to project')
  await page.getByTestId('project-choice').first().click()
  create()
  await expect(page.getByText('Conversation added to project')).toBeVisible()
})

test('file and microphone errors show a message, and the rest of the question can still be sent', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/ai-agents')
  await addFiles(page, [text('huge.txt', 5_242_881)])
  await expect(page.getByText('File size must not exceed 5 MB')).toBeVisible()
  await expect(chips(page)).toHaveCount(0)

  await backend.fault({ path: `${API}/conversations/*/attachments/upload`, kind: 500, times: 1 })
  await addFiles(page, [text('unlucky.txt')])
  await expect(chips(page)).toContainText(['Upload failed'])
  await addFiles(page, [text('lucky.txt')])
  const field = page.getByTestId('question-field')
  await field.fill('What do they say?')
  await field.press('Enter')
  await expect(field).toHaveValue('What do they say?')
  await expect(remove(page, 'lucky.txt')).toBeVisible()
  await field.press('Enter')
  await expect(field).toHaveValue('')
  await page.getByTestId('question').getByText('lucky.txt').click()
  await expect(page.getByText('aaaaaaaaaaaaaaaaaaaa')).toBeVisible()
  await page.goBack()
  await remove(page, 'unlucky.txt').click()
  await expect(chips(page)).toHaveCount(0)

  await page.route(`**${API}/transcription`, (route) => route.fulfill({ json: { data: { text: ' ' } } }))
  await page.getByTestId('record-question').click()
  await page.getByTestId('confirm-recording').click()
  await expect(page.getByText('No speech detected. Please try again.')).toBeVisible()

  await page.getByTestId('record-question').click()
  await expect(page.getByTestId('recording')).toBeVisible()
  await page.getByRole('button', { name: 'More' }).click()
  await page.getByRole('menuitem', { name: 'Artifacts' }).click()
  await expect(page.getByPlaceholder('Search artifacts')).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('record-question')).toBeVisible()
  await page.evaluate(() => {
    const refuse = async () => {
      throw new DOMException('', 'NotAllowedError')
    }
    Object.assign(navigator.mediaDevices, { getUserMedia: refuse })
  })
  await page.getByTestId('record-question').click()
  await expect(page.getByText(/microphone|voice recording/).first()).toBeVisible()
})

test('web search stays off after a visit to the chat of a project', async ({ page, openApp }) => {
  await openApp(page, '/ai-agents')
  const sheet = page.getByTestId('root-sheet')
  const webSearch = sheet.getByRole('button', { name: 'Web search' })
  await add(page, 'Web search')
  await page.getByTestId('root-sheet-backdrop').click({ position: { x: 9, y: 9 } })
  await expect(sheet).toBeHidden()
  await page.getByRole('button', { name: 'More' }).click()
  await page.getByRole('menuitem', { name: 'Project' }).click()
  await page.getByTestId('project-card').first().click()
  await page.getByText('New chat').click()
  await expect(page).toHaveURL(/chat\?projectId/)
  for (const address of [/project-detail/, /projects/, /ai-agents/]) {
    await page.goBack()
    await expect(page).toHaveURL(address)
  }
  await page.getByTestId('add-to-chat').click()
  await expect(webSearch.locator('svg')).toHaveCount(1) // without the tick
})

test('connectors can be searched, connected and disconnected, and failed changes show an error', async ({
  page,
  openApp,
  backend,
}) => {
  // The chat and the sheet each send this request. The sheet must show the error, not an empty list.
  await backend.fault({ path: `${API}/mcp-connection/available`, kind: 500, times: 2 })
  await openApp(page, '/ai-agents')
  await add(page, 'Connectors')
  await page.getByRole('button', { name: 'Try again' }).click()
  const drive = page.getByTestId('connector-drive')
  await page.getByPlaceholder('Search connectors').fill('  DOCUMENTS ')
  await expect(page.getByTestId(/^connector-/)).toHaveCount(1)
  await page.getByRole('button', { name: 'Connect Cloud drive' }).click()
  await expect(page.getByText('Connected successfully')).toBeVisible()
  const isOn = drive.getByRole('switch')
  await expect(isOn).toBeChecked()

  await backend.fault({ path: `${API}/mcp-connection/drive/enabled`, kind: 500, times: 1 })
  await isOn.click()
  await expect(page.getByText('Failed to disable connection')).toBeVisible()
  await expect(isOn).toBeChecked()
  expect(await backend.requests(`${API}/mcp-connection/drive/enabled`)).toMatchObject([
    { body: { enabled: false } },
  ])

  await page.getByRole('button', { name: 'Disconnect Cloud drive' }).click()
  await expect(page.getByText('Disconnected successfully')).toBeVisible()
  await page.getByRole('button', { name: /^Connection error/ }).click()
  await expect(page.getByText('No connectors found')).toBeVisible()
  await page.getByPlaceholder('Search connectors').fill('')
  await page.getByRole('button', { name: 'Connect Repositories' }).click()
  await expect(page.getByText('Failed to connect')).toBeVisible()
})
