import type { Locator, Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

test('a new request appears in the open list of requests, and leaves it when a colleague approves it', async ({
  page,
  openApp,
  backend,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last()
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const cards = page.getByTestId('work-my-request-screen').getByTestId('work-card')
  await openApp(page, '/my-requests')
  await expect(cards.first()).toBeVisible()

  await tab('More').click()
  await page.getByTestId('more-sheet').getByTestId('working-tools-tabbar').click()
  const device = page.getByTestId('working-tools:cmp-asset-overview').filter({ hasText: 'Slate 11' }).first()
  await button('Select').click()
  await device.getByRole('checkbox').click()
  await button('Return').click()
  await page.getByText('Choose reason').click()
  await page.getByText('No longer use').last().click()
  const note = page.getByPlaceholder('Your custom message')
  await note.fill('Too slow for me')
  await note.blur()
  await button('Confirm').click()
  await button('OK').click()
  const returned = { body: { note: 'No longer use, Too slow for me' } }
  expect(await backend.requests('/integration/api/it/working-tools/asset/return')).toMatchObject([returned])

  await tab('Work').click()
  await expect(cards.first()).toContainText('Return equipment')
  const [, id] = /#(\d+)/.exec(await cards.first().innerText())!

  const { tokenId } = await backend.control('sign-in', { domain: 'khoa.le' })
  const approved = await page.request.post('/integration/api/zuridor/task/approve', {
    headers: { authorization: `Bearer ${tokenId}` },
    data: { taskId: Number(id), note: '' },
  })
  expect(approved.ok()).toBe(true)

  await tab('Home').click()
  await page.getByTestId('noti-icon').first().click()
  await expect(page.getByTestId('notification').first()).toContainText('approved by Khoa Lê')
  await page.goBack()
  await page.getByText('Open Forms').click()
  await expect(cards.filter({ hasText: id })).toHaveCount(0)
  await expect(cards.first()).toBeVisible()
})

test('dialogs and menus opened by keyboard take the focus and return it to their button on Escape', async ({
  page,
  openApp,
}) => {
  const opens = async (opener: Locator, opened: Locator) => {
    await opener.press('Enter')
    await expect(opened).toBeFocused()
    await page.keyboard.press('Escape')
    await expect(opener).toBeFocused()
  }
  await openApp(page, '/feed-detail?id=f10712')
  await page.getByTestId('comment-input').click()
  for (const button of ['comment-add-image', 'comment-add-gif', 'comment-tag']) {
    await page.keyboard.press('Tab')
    await expect(page.getByTestId(button)).toBeFocused()
  }
  await opens(page.getByTestId('post-actions'), page.getByTestId('root-sheet').getByRole('dialog'))

  await page.goto('/ai-agents/chat')
  const more = page.getByRole('button', { name: 'More', exact: true })
  await opens(more, page.getByRole('menu'))
  // The menu entry that opened this dialog is gone when it closes, so the focus returns to the menu's button.
  await more.press('Enter')
  await expect(page.getByRole('menu')).toBeFocused()
  for (const key of ['ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(key)
  await expect(page.getByRole('dialog', { name: 'Conversations' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(more).toBeFocused()

  // This dialog opens only after the keyboard of the form has closed.
  await page.goto('/my-introduction')
  await page.getByRole('textbox').first().fill('Something else')
  await opens(
    page.getByRole('button', { name: 'Go Back', exact: true }),
    page.getByTestId('action-sheet').getByRole('dialog'),
  )
})

const inFront = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()

for (const { form, address, open, template, interrupt } of [
  {
    form: 'support request',
    address: '/support-center/support-form',
    open: async () => 'g212',
    template: 'CHANGEROLE',
    // Writes a post to the group of the notification.
    interrupt: async (page: Page) => {
      await page.getByTestId('group-detail-screen').getByTestId('post-status-box').click()
      await page.getByPlaceholder("What's on your mind, Linh?").fill('Lunch at noon')
    },
  },
  {
    form: 'decision on an expense',
    address: '/expense',
    open: async (page: Page) => {
      const listed = page.waitForResponse((answer) => answer.url().includes('needMyAction'))
      await page.getByText('Need my action').click()
      const { data } = (await (await listed).json()) as { data: { id: number }[] }
      await page
        .getByTestId('expense-card')
        .filter({ hasText: `#${data[0].id}` })
        .click()
      await inFront(page, 'Approve').click()
      return String(data[1].id)
    },
    template: 'EXPENSE_APPROVAL',
    // Decides on the expense of the notification.
    interrupt: async (page: Page) => {
      await inFront(page, 'Approve').click()
      await expect(page.getByPlaceholder('Write a note').last()).toBeVisible()
    },
  },
]) {
  test(`a file attached to a ${form} is not sent with a form opened above it`, async ({ page, openApp }) => {
    const file = page.getByText('pay-slip.pdf').filter({ visible: true })
    await openApp(page, address)
    const objectId = await open(page)
    await page.getByText('Attachment', { exact: true }).click()
    const chooser = page.waitForEvent('filechooser')
    await page.getByText('File', { exact: true }).click()
    const content = { mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
    await (await chooser).setFiles({ name: 'pay-slip.pdf', ...content })
    await expect(file).toBeVisible()

    await tapNotification(page, template, objectId)
    await interrupt(page)
    await expect(file).toHaveCount(0)
    await page.goBack()
    await page.goBack()
    await expect(file).toBeVisible()
  })
}

for (const { title, address, open } of [
  {
    title: 'the picture editor of the post composer',
    address: '/orvex',
    open: async (page: Page) => {
      await page.getByTestId('post-status-box').first().click()
      await page.getByText('Choose from gallery').click()
      const gallery = page.getByTestId('gallery')
      const chooser = page.waitForEvent('filechooser')
      await gallery.getByRole('button').click()
      await (await chooser).setFiles('local-backend/seed/media/posts/coffee.webp')
      await page.getByText('Done').click()
      await page.getByTestId('post-media').getByText('Edit').click()
      return page.getByRole('dialog').getByRole('button', { name: 'Remove' })
    },
  },
  {
    title: 'the dialog with a new name for a conversation',
    address: '/ai-agents/chat',
    open: async (page: Page) => {
      await page.getByRole('button', { name: 'More', exact: true }).click()
      await page.getByRole('menuitem', { name: 'Conversations' }).click()
      await page
        .getByRole('button', { name: /^More: / })
        .first()
        .click()
      await page.getByRole('menuitem', { name: 'Rename' }).click()
      const dialog = page.getByRole('dialog').filter({ hasText: 'Rename conversation' })
      await dialog.getByRole('textbox').fill('Holidays')
      return dialog.locator('[value="Holidays"]')
    },
  },
]) {
  test(`${title} does not cover the page of a tapped notification`, async ({ page, openApp }) => {
    await openApp(page, address)
    const content = await open(page)
    await expect(content).toBeVisible()
    await tapNotification(page, 'CHANGEROLE', 'g212')
    await expect(page.getByTestId('group-detail-screen')).toBeVisible()
    await expect(content).toBeHidden()
    await page.goBack()
    await expect(content).toBeVisible()
  })
}

test('ages are up to date after a return to the app', async ({ page, openApp }) => {
  await openApp(page)
  for (const [address, row] of [
    ['/orvex', 'post'],
    ['/feed-detail?id=f10712', 'comment'],
    ['/notification', 'notification'],
    ['/my-tasks', 'work-card'],
    ['/projects', 'project-card'],
    ['/artifacts', 'artifact-card'],
  ]) {
    await page.clock.setFixedTime(Date.now())
    await page.goto(address)
    const recent = page.getByTestId(row).getByText(/(minute|hour|day)s? ago/)
    await expect(recent.first()).toBeVisible()
    await page.clock.setFixedTime(Date.now() + 400 * 86_400_000)
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(recent).toHaveCount(0)
  }
})
