import type { Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const PROJECTS = '/ai-chatbot/v2/api/projects'
const LONG_QUESTION = 'Tell me everything you know'

const card = (page: Page, name: string) => page.getByTestId('project-card').filter({ hasText: name })
const sheet = (page: Page) => page.getByTestId('root-sheet')
const more = (page: Page) => page.getByRole('button', { name: 'More', exact: true }).filter({ visible: true })
const add = (page: Page) => page.getByRole('button', { name: 'Add', exact: true }).filter({ visible: true })
const field = (page: Page) => page.getByTestId('question-field').filter({ visible: true })
const back = (page: Page) => page.getByRole('button', { name: 'Go Back' }).filter({ visible: true }).click()
const confirm = (page: Page, button: string) =>
  page.getByTestId('alert-modal').getByRole('button', { name: button }).click()

async function ask(page: Page, question: string) {
  await field(page).fill(question)
  await field(page).press('Enter')
  const answer = page.getByTestId('answer').filter({ visible: true })
  await expect(answer.getByRole('button', { name: 'Like', exact: true })).toBeVisible()
}
async function write(page: Page, text: string) {
  await sheet(page).getByRole('textbox').fill(text)
  await sheet(page).getByRole('button', { name: 'Save' }).click()
  await expect(sheet(page)).toBeHidden()
}
async function search(page: Page, text: string) {
  await page.getByPlaceholder('Search projects').filter({ visible: true }).fill(text)
}

async function openProjectChat(page: Page) {
  await more(page).click()
  await page.getByRole('menuitem', { name: 'Project' }).click()
  await page.getByTestId('project-card').first().click()
  await expect(page.getByTestId('project-details')).toBeVisible()
  await page.getByRole('button', { name: 'New chat' }).click()
  await expect(add(page)).toBeVisible()
}
async function leaveProjectChat(page: Page) {
  await back(page)
  await expect(page.getByTestId('project-details')).toBeVisible()
  await back(page)
  await expect(page.getByPlaceholder('Search projects')).toBeVisible()
  await back(page)
}

test('a chat can be added to a new project, and is kept when the project is deleted', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.control('settings', { remoteSettings: { assistant_pace: '0' } })
  await openApp(page, '/ai-agents/chat')
  await ask(page, 'Where can I park?')
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await sheet(page).getByText('Add to project').click()
  await sheet(page).getByText('New', { exact: true }).click()
  await sheet(page).getByRole('textbox', { name: 'Name' }).fill('  Garage ')
  await sheet(page).getByRole('button', { name: 'Create' }).click()
  await expect(page.getByText('Conversation added to project')).toBeVisible()

  await more(page).click()
  await page.getByRole('menuitem', { name: 'Project' }).click()
  await search(page, ' GARAGE ')
  await expect(page.getByTestId('project-card')).toHaveCount(1)
  await card(page, 'Garage').click()
  const chats = page.getByTestId('project-chat')
  await expect(chats).toHaveText([/Where can I park\?/])
  await page.getByRole('button', { name: 'New chat' }).click()
  // The covered chat below also has a greeting.
  await expect(page.getByTestId('project-greeting').last()).toContainText('Garage')
  await ask(page, 'How do I claim a taxi receipt?')
  await back(page)
  await expect(chats).toHaveText([/How do I claim a taxi receipt\?/, /Where can I park\?/])

  await more(page).click()
  await sheet(page).getByText('Delete project').click()
  await confirm(page, 'Delete')
  await expect(page.getByText('Project deleted successfully.')).toBeVisible()
  await expect(page.getByText('No projects found')).toBeVisible()
  // Going back shows the first chat again.
  await back(page)
  await expect(page.getByTestId('question').filter({ visible: true })).toHaveText('Where can I park?')
})

test('a chat can be added to a project before its first answer has begun', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.fault({ path: '/ai-chatbot/v2/api/messages', delay: 3000, times: 1 })
  await openApp(page, '/ai-agents/chat')
  await field(page).fill(LONG_QUESTION)
  await field(page).press('Enter')
  await add(page).click()
  await sheet(page).getByText('Add to project').click()
  await sheet(page).getByTestId('project-choice').first().click()
  await expect(page.getByText('Conversation added to project')).toBeVisible()
  await add(page).click()
  await expect(sheet(page).getByText('Connectors')).toBeVisible()
  await expect(sheet(page).getByText('Add to project')).toBeHidden()
  await page.keyboard.press('Escape')
  // The next chat starts outside the project.
  await more(page).click()
  await page.getByRole('menuitem', { name: 'New chat' }).click()
  await expect(page.getByTestId('agent-header')).toBeVisible()
})

test('a new chat keeps its question, file, agent and sources after a project chat was opened above it', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await add(page).click()
  await expect(sheet(page).getByText('Web search')).toBeVisible()
  const chooser = page.waitForEvent('filechooser')
  await sheet(page).getByText('Files', { exact: true }).click()
  await (await chooser).setFiles({ name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('Hello') })
  await field(page).fill('What does it say?')
  // The file is still being uploaded.
  await openProjectChat(page)
  await more(page).click()
  await page.getByRole('menuitem', { name: 'Artifacts' }).click()
  await page.getByText('Create artifact').click()
  await page.getByText('Chart', { exact: true }).click()
  await expect(field(page)).toHaveValue(/^Draw a bar chart/)
  await leaveProjectChat(page)
  await expect(field(page)).toHaveValue('What does it say?')
  await add(page).click()
  await expect(sheet(page).getByText('Web search')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByTestId('send-question').filter({ visible: true }).click()
  await expect(page.getByTestId('question')).toContainText('notes.txt')
})

test('a new chat shows its first answer again after a project chat was opened above it', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/ai-agents/chat')
  await field(page).fill(LONG_QUESTION)
  await field(page).press('Enter')
  await expect(page.getByTestId('answer')).toContainText(/\w{3}/)
  await openProjectChat(page)
  await leaveProjectChat(page)
  await expect(page.getByTestId('question')).toHaveText(LONG_QUESTION)
})

test('the description, instructions and memory of a project can be edited', async ({
  page,
  backend,
  openApp,
}) => {
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const headers = { Authorization: `Bearer ${tokenId}` }
  const found = await (await page.request.get(`${PROJECTS}?search=reading`, { headers })).json()
  const changeElsewhere = (data: object) =>
    page.request.patch(`${PROJECTS}/${found.data.items[0].id}`, { headers, data })

  await openApp(page, '/projects')
  const list = card(page, 'My reading list')
  await expect(list).toBeVisible()
  await changeElsewhere({ name: 'My reading list', description: 'Books and films' })
  await list.getByRole('button', { name: 'More' }).click()
  await sheet(page).getByText('Edit details').click()
  const description = sheet(page).getByRole('textbox', { name: 'Description' })
  await expect(description).toHaveValue('Books and films')
  await description.fill(' ')
  await sheet(page).getByRole('button', { name: 'Save' }).click()
  await expect(list).toContainText('No description yet')
  await list.click()
  await page.getByTestId('project-details').click()
  const edit = page.getByRole('button', { name: 'Edit' })
  await expect(edit).toBeVisible()
  await changeElsewhere({ instructions: 'Use rhymes.' })
  await edit.click()
  await expect(sheet(page).getByRole('textbox')).toHaveValue('Use rhymes.')
  await write(page, 'Be brief.')
  await expect(page.getByText('Instructions updated successfully.')).toBeVisible()
  await expect(page.getByText('Be brief.')).toBeVisible()
  await page.getByText('Memory', { exact: true }).click()
  for (const text of ['I drive a van.', 'I come at nine.']) {
    await page.getByText('Edit memory').click()
    await backend.fault({ path: `${PROJECTS}/*/memory`, method: 'PATCH', kind: 'lost', times: 1 })
    await write(page, text)
    await expect(page.getByTestId('memory-edit').filter({ hasText: text })).toBeVisible()
  }
  await page.getByRole('button', { name: 'Delete: I drive a van.' }).click()
  await confirm(page, 'Delete')
  await expect(page.getByText('Manage edits (3)')).toBeVisible()
  await page.getByText('Clear edits').click()
  await confirm(page, 'Clear edits')
  await expect(page.getByText('No memory yet for this project.')).toBeVisible()
})

test('texts about a project come back after a tapped notification has closed their sheet', async ({
  page,
  openApp,
}) => {
  const description = sheet(page).getByRole('textbox', { name: 'Description' })
  const cancel = () => sheet(page).getByRole('button', { name: 'Cancel' }).click()
  const edit = async (name: string) => {
    await expect(sheet(page)).toBeHidden()
    await card(page, name).getByRole('button', { name: 'More' }).click()
    await sheet(page).getByText('Edit details').click()
  }
  await openApp(page, '/projects')
  await edit('My reading list')
  await description.fill('Ten minutes of writing')
  await tapNotification(page, 'NEWTASK', '48040')
  await expect(page.getByTestId('task-detail-screen')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click()

  await edit('Autumn launch')
  await expect(description).not.toHaveValue('Ten minutes of writing')
  await cancel()
  await edit('My reading list')
  await expect(description).toHaveValue('Ten minutes of writing')
  await cancel()
  await edit('My reading list')
  await expect(description).not.toHaveValue('Ten minutes of writing')
  await cancel()
})

test('creating a project keeps its input after errors, and a late list does not replace a newer search', async ({
  page,
  backend,
  openApp,
}) => {
  // The pinned projects are requested at the same time and would use up a single refusal.
  await backend.fault({ path: PROJECTS, method: 'GET', kind: 500 })
  await openApp(page, '/projects')
  const retry = page.getByRole('button', { name: 'Try again' })
  await expect(retry).toBeVisible()
  await page.request.delete('/control/fault')
  await retry.click()
  await expect(card(page, 'Autumn launch')).toBeVisible()

  await backend.fault({ path: PROJECTS, method: 'POST', kind: 500, times: 1 })
  await page.getByRole('button', { name: 'New project' }).click()
  await sheet(page).getByRole('textbox', { name: 'Name' }).fill('Garage')
  await sheet(page).getByRole('button', { name: 'Create' }).click()
  await expect(page.getByText('Failed to create project. Please try again.')).toBeVisible()
  await backend.fault({ path: PROJECTS, method: 'POST', kind: 'lost', times: 1 })
  await sheet(page).getByRole('button', { name: 'Create' }).dblclick()
  await expect(page.getByText('Only you can access this project.')).toBeVisible()
  await back(page)
  await expect(card(page, 'Garage')).toHaveCount(1)

  // Search while the first page of the other tab is still loading.
  await backend.fault({ path: PROJECTS, method: 'GET', delay: 400, times: 1 })
  await page.getByText('Shared with you').click()
  await search(page, 'guide')
  await expect(page.getByTestId('project-card')).toHaveCount(1)
  await expect(card(page, 'Onboarding guide')).toContainText('Viewer')

  await card(page, 'Onboarding guide').click()
  await page.getByTestId('project-details').click()
  await expect(page.getByText('Explain every abbreviation.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Edit' })).toBeHidden()
  await page.getByText('Memory', { exact: true }).click()
  await expect(page.getByTestId('memory-edit')).toHaveCount(1)
  await expect(page.getByText('Edit memory')).toBeHidden()
})

test('project screens show a failed request differently from an empty or missing project', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const headers = { Authorization: `Bearer ${tokenId}` }
  const [, { id }] = (await (await fetch(`${backend.url}${PROJECTS}`, { headers })).json()).data.items
  const retry = page.getByRole('button', { name: 'Try again' })
  const gone = page.getByText('It may have been deleted or is no longer shared with you.')
  for (const [screen, path, claim] of [
    ['project-detail', 'members', 'Only you can access this project.'],
    ['project-detail', 'conversations', 'No chats yet in this project.'],
    ['project-memory', 'memory', 'No memory yet for this project.'],
    ['project-files', 'folders', 'Unfiled'],
  ] as const) {
    await backend.fault({ path: `${PROJECTS}/*/${path}`, method: 'GET', kind: 500, times: 1 })
    await openApp(page, `/${screen}?id=${id}`)
    await expect(retry).toBeVisible()
    await expect(page.getByText(claim)).toBeHidden()
    await retry.click()
    await expect(retry).toBeHidden()
    await expect(gone).toBeHidden()
  }

  await openApp(page, '/projects')
  await expect(card(page, 'Autumn launch')).toBeVisible()
  await context.setOffline(true)
  await card(page, 'Autumn launch').click()
  await expect(page.getByText('No internet connection.').filter({ visible: true })).toBeVisible()
  await context.setOffline(false)
  await expect(page.getByTestId('project-chat').first()).toBeVisible()

  await page.getByTestId('project-details').click()
  await expect(page.getByText('Instructions', { exact: true })).toBeVisible()
  const openId = new URL(page.url()).searchParams.get('id')
  await page.request.delete(`${PROJECTS}/${openId}`, { headers })
  await back(page)
  await expect(gone).toBeVisible()

  await openApp(page, '/project-detail?id=nothing')
  await expect(gone).toBeVisible()
})
