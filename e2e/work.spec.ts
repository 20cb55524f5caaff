import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

const TASKS = '/integration/api/zuridor/task'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const cardsOf = (list: Locator) => list.getByTestId('work-card')
const chip = (list: Locator, name: string) => list.getByRole('button', { name, exact: true })

async function choose(page: Page, list: Locator, section: string, option: string) {
  await chip(list, section).click()
  const confirm = page.getByRole('button', { name: 'Show Results' })
  await page.getByRole('button', { name: option, exact: true }).last().click()
  await confirm.click()
  await expect(confirm).toBeHidden()
}

test('forms and tasks can be filtered, and a task shows its photos and its history', async ({
  page,
  openApp,
}) => {
  const portal = page.getByTestId('request-portal-screen')
  const tasks = page.getByTestId('work-my-task-screen')

  await openApp(page, '/request-portals')
  await expect(portal.getByText('Leave request')).toBeVisible()
  await choose(page, portal, 'Categories', 'Office')
  await expect(page.getByTestId('portal-tile')).toHaveCount(8)

  await tab(page, 'My Tasks').click()
  await choose(page, tasks, 'Categories', 'Face Recognition')
  // The task has a missing photo between the two, which is not counted.
  await cardsOf(tasks).first().getByRole('button', { name: 'Photos 2' }).click()
  await expect(page.getByText('2 / 2')).toBeVisible()
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByText('1 / 2')).toBeVisible()
  await expect(page.getByTestId('task-detail-screen')).toContainText('my Face ID enrollment request')

  await page.goto('/my-tasks?status=Other&filter=11')
  await expect(chip(tasks, 'Others')).toBeVisible()
  await expect(chip(tasks, 'HR')).toBeVisible()
  await expect(page).toHaveURL('/my-tasks')
  await cardsOf(tasks).first().getByText('See more', { exact: true }).click()
  const entries = page.getByTestId('work-history-entry')
  await expect(entries.last()).toContainText(/Approved|Rejected|Closed/)
})

/** The next reload of My Tasks. Further pages of the list do not count. */
const tasksReloaded = (page: Page) =>
  page.waitForResponse((response) => /task\?page=0(?!.*isRequest=true)/.test(response.url()))

test('a task that has just been approved stands under "Others"', async ({ page, openApp }) => {
  const tasks = page.getByTestId('work-my-task-screen')
  await openApp(page, '/my-tasks')
  const history = page.waitForResponse(/task\/history\?/)
  await choose(page, tasks, 'Open', 'Others')
  await history
  await choose(page, tasks, 'Others', 'Open')
  const card = cardsOf(tasks).filter({ hasText: 'Approve' }).first()
  const [id] = /\d{5}/.exec(await card.innerText())!
  await card.getByText('Approve', { exact: true }).click()
  await expect(page.getByTestId('send-note')).toBeVisible()
  const reloaded = tasksReloaded(page)
  await page.getByTestId('send-note').click()
  await page.getByText('OK', { exact: true }).click()
  await reloaded
  await choose(page, tasks, 'Open', 'Others')
  await expect(cardsOf(tasks).filter({ hasText: id })).toBeVisible()
})

test('a cancelled draft request no longer exists', async ({ page, openApp }) => {
  const requests = page.getByTestId('work-my-request-screen')
  await openApp(page, '/my-tasks')
  await expect(cardsOf(page.getByTestId('work-my-task-screen')).first()).toBeVisible()
  await tab(page, 'My Forms').click()
  await choose(page, requests, 'Categories', 'HR')
  const draft = cardsOf(requests).filter({ hasText: 'Resubmit' }).first()
  await draft.getByText('See more', { exact: true }).click()
  const detail = page.getByTestId('request-detail-screen')
  await expect(detail).toBeVisible()
  const address = page.url()
  await detail.getByText('Cancel', { exact: true }).click()
  const reloaded = tasksReloaded(page)
  await page.getByText('Yes', { exact: true }).click()
  await expect(detail).toBeHidden()
  await reloaded
  await page.goto(address)
  await expect(page.getByText('This request does not exist')).toBeVisible()
})

test('a new request appears in the list although all others belong to another service', async ({
  page,
  openApp,
}) => {
  const requests = page.getByTestId('work-my-request-screen')
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last()
  await openApp(page, '/my-requests', 'minh.vo')
  // The sheet selects the only service again.
  await chip(requests, 'HR').click()
  await button('Show Results').click()
  await tab(page, 'More').click()
  await page.getByTestId('more-sheet').getByTestId('working-tools-tabbar').click()
  await page.getByTestId('working-tools:cmp-asset-overview').first().click()
  await page.getByTestId('working-tools:asset-detail').getByText('Lost', { exact: true }).click()
  const note = page.getByPlaceholder('Your custom message')
  await note.fill('Left in a taxi')
  await note.blur()
  await button('Confirm').click()
  await button('OK').click()
  await tab(page, 'Work').click()
  await expect(cardsOf(requests).first()).toContainText('Lost equipment')
  await expect(chip(requests, 'Categories')).toBeVisible()
})

test('the task list shows a failed request, a lost connection and an empty list differently', async ({
  page,
  openApp,
  backend,
  context,
}) => {
  const tasks = page.getByTestId('work-my-task-screen')
  const caughtUp = page.getByText("You're all caught up!")

  await openApp(page, '/request-portals')
  await backend.fault({ path: TASKS, kind: 500, times: 6 })
  await tab(page, 'My Tasks').click()
  const retry = page.getByRole('button', { name: 'Try again' })
  await expect(retry).toBeVisible({ timeout: 20_000 })
  await expect(caughtUp).toBeHidden()
  await retry.click()
  await expect(cardsOf(tasks).first()).toBeVisible()

  await context.setOffline(true)
  await expect(tasks.getByText('No internet connection.')).toBeVisible()
  await context.setOffline(false)
  await expect(cardsOf(tasks).first()).toBeVisible()

  await backend.reset('empty')
  await page.reload()
  await expect(caughtUp).toBeVisible()
})
