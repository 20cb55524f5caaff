import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const API = '/ai-chatbot/v2/api/projects'

const members = (page: Page) => page.getByTestId('project-member')
const alert = (page: Page) => page.getByTestId('alert-modal')

/** Finds a project by name. Returns a function that makes the URL of one of its screens. */
async function findProject(
  backend: { url: string; control(path: string, body?: object): Promise<any> },
  name: string,
) {
  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const address = `${backend.url}${API}?search=${encodeURIComponent(name)}`
  const answer = await fetch(address, { headers: { Authorization: `Bearer ${tokenId}` } })
  const [{ id }] = (await answer.json()).data.items
  return (screen: string) => `/${screen}?id=${id}`
}

test('the owner of a project can add members by name and by invite link', async ({
  page,
  backend,
  openApp,
  signIn,
  browser,
}) => {
  const at = await findProject(backend, 'Garden plans')
  await openApp(page, at('project-members'))
  await expect(page.getByText('No one added yet.')).toBeVisible()
  await page.getByTestId('project-add-people').click()
  await page.getByPlaceholder('Search employee').fill('mai tr')
  await page.getByTestId('suggestion').first().click()
  await page.getByTestId('chosen-person').getByTestId('role-chip').click()
  await page.getByText('Chat with and edit the project content').click()
  await page.getByText('Apply').click()
  await expect(members(page)).toContainText(['Mai Trần'])
  await expect(members(page)).toContainText(['Editor'])

  await backend.fault({ path: `${API}/*/invite-link`, method: 'POST', kind: 'lost', times: 1 })
  await page.getByText('Create link').click()
  const linkPath = async () => new URL(await page.getByTestId('join-link').innerText()).pathname
  const link = await linkPath()
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeDisabled()

  const guest = await browser.newPage({ baseURL: backend.url })
  await guest.goto(link)
  await signIn(guest, 'james.okoro')
  await expect(guest.getByText('Garden plans').first()).toBeVisible()

  await page.reload()
  await expect(members(page)).toHaveCount(2)
  await members(page).filter({ hasText: 'James Okoro' }).click()
  await page.getByText('Remove from project').click()
  await alert(page).getByText('Remove', { exact: true }).click()
  // The removed member cannot return by the link. The owner can create a new one.
  await expect(page.getByText('Create link')).toBeVisible()
  await guest.goto(link)
  await expect(guest.getByText("Couldn't join project")).toBeVisible()
  await guest.close()
  await page.getByText('Create link').click()

  // A private project turns its link off. If that fails, the owner can still do it.
  await backend.fault({ path: `${API}/*/invite-link`, method: 'DELETE', kind: 500, times: 1 })
  const newLink = await linkPath()
  await page.getByRole('radio', { name: 'Private' }).click()
  await expect(page.getByText('Failed to stop sharing.')).toBeVisible()
  await page.getByText('Turn off link').click()
  await expect(page.getByText('Create link')).toBeVisible()
  await openApp(page, newLink, 'mai.tran')
  await expect(page.getByText("Couldn't join project")).toBeVisible()
})

test('only the owner can change the access to a project, and a failed change is undone', async ({
  page,
  backend,
  openApp,
}) => {
  const at = await findProject(backend, 'Partner conference')
  await openApp(page, at('project-members'))
  await expect(members(page)).toHaveCount(30)
  await backend.fault({ path: `${API}/*/members`, method: 'PUT', kind: 500, times: 1 })
  await page.getByRole('radio', { name: 'Private' }).click()
  await expect(page.getByText('Failed to update project access.')).toBeVisible()
  await expect(page.getByRole('radio', { name: 'Specific people' })).toBeChecked()

  await members(page).first().click()
  await page.getByText('Remove from project').click()
  await alert(page).getByText('Remove', { exact: true }).click()
  await expect(members(page)).toHaveCount(29)
  await expect(page.getByText('former.colleague')).toBeHidden()

  const { tokenId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const answer = await fetch(`${backend.url}${API}/${at('').split('=')[1]}/members`, {
    headers: { Authorization: `Bearer ${tokenId}` },
  })
  const people: { domain: string }[] = (await answer.json()).data.members
  await openApp(page, at('project-members'), people.at(-1)?.domain)
  await expect(members(page).first()).toBeDisabled()
  await expect(page.getByRole('radio', { name: 'Private' })).toBeDisabled()
  await expect(page.getByText('Create link')).toBeHidden()
})

test('files can be added to a project up to the size and number limits, and deleted', async ({
  page,
  backend,
  openApp,
}) => {
  const at = await findProject(backend, 'Garden plans')
  const files = page.getByTestId('project-file')
  const add = async (...names: string[]) => {
    const dialog = page.waitForEvent('filechooser')
    await page.getByText('Add files').last().click()
    const file = (name: string) => ({
      name,
      mimeType: 'text/plain',
      buffer: Buffer.alloc(name.startsWith('large') ? 5 * 1024 * 1024 + 1 : 5, 'a'),
    })
    await (await dialog).setFiles(names.map(file))
  }
  await openApp(page, at('project-files'))
  await backend.fault({ path: `${API}/*/documents`, method: 'POST', kind: 500, times: 1 })
  await add('roses.txt')
  await expect(files).toContainText(['Upload failed'])
  await add('tulips.txt', 'large.txt', 'lilies.txt')
  await expect(page.getByText('File is too large.')).toBeVisible()
  await expect(page.getByText('2 / 20 files')).toBeVisible()
  await expect(files).toHaveCount(3)

  await page.getByLabel('Delete tulips.txt').click()
  await alert(page).getByText('Delete', { exact: true }).click()
  await expect(page.getByText('1 / 20 files')).toBeVisible()
  await page.getByLabel('More Ideas').click()
  await page.getByText('Delete folder').click()
  await alert(page).getByText('Delete', { exact: true }).click()
  await expect(page.getByTestId('project-folder')).toHaveCount(1)

  await openApp(page, (await findProject(backend, 'Brand library'))('project-files'))
  await expect(page.getByText('20 / 20 files')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Add files' })).toBeDisabled()
})
