import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const GROUP = '/features/v1/social/group'

const openGroups = async (page: Page) => {
  await page.getByRole('tab', { name: 'Community', exact: true }).click()
  await page.getByRole('tab', { name: 'Groups', exact: true }).click()
}
const back = async (page: Page) => {
  const button = page.getByTestId('header-back-navigation').filter({ visible: true })
  await expect(button).toHaveCount(1) // there are two during a screen transition
  await button.click()
}
const groups = (page: Page) => page.getByTestId('joined-groups-screen')
const group = (page: Page) => page.getByTestId('group-detail-screen').last()
const membership = (page: Page) => group(page).getByTestId('group-membership')
const leave = async (page: Page) => {
  await membership(page).click()
  await page.getByTestId('leave-group').click()
  await page.getByText('Leave group', { exact: true }).last().click()
}

test('a group can be searched, and its posts, description, events and topics can be opened', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page)
  await openGroups(page)
  await page.getByPlaceholder('Search in Group').fill('DESIGN c')
  await expect(groups(page).getByTestId('joined-group')).toHaveCount(1)
  await groups(page).getByText('Design Corner').click()
  await expect(group(page).getByText('Public group • 42')).toBeVisible()
  await expect(group(page).getByTestId('post').first()).toBeVisible()
  // The group and its posts are each requested only once.
  expect(await backend.requests('/features/v2/social/group/detail')).toHaveLength(1)
  const walls = await backend.requests('/features/v2/social/feed/list-group-home')
  expect(walls.filter(({ query }) => query.groupId)).toHaveLength(1)

  const open = (name: string) => group(page).getByText(name, { exact: true }).click()
  await open('About')
  const about = page.getByText('Sketches, type and friendly critique.')
  await expect(about).toBeVisible()
  await page.reload()
  await expect(about).toBeVisible()
  await page.goBack()
  await open('Events')
  await page.getByTestId('event-card').first().click()
  await expect(page).toHaveURL(/event-detail\?.*groupId=g212/)
  await page.goBack()
  await page.goBack()
  await open('Topics')
  await page.getByTestId('group-hashtag').first().click()
  await expect(page).toHaveURL(/search\?.*ca=g212/)
  await page.goBack()
  await page.goBack()
})

test('a group administrator can remove admin permissions and invite colleagues, even if responses are lost', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.fault({ path: '/features/v1/admin/group', kind: 'lost' })
  await openApp(page, '/group-detail?id=g212')
  await group(page).getByText('Members', { exact: true }).click()
  const members = page.getByTestId('group-member-screen')
  await expect(members.getByText('12 admin')).toBeVisible()
  await members.getByTestId('member-actions').first().click()
  await page.getByText('Remove admin permission').click()
  await page.getByText('Yes, I’m sure').click()
  await expect(members.getByText('11 admin')).toBeVisible()
  await members.getByRole('button', { name: 'Back' }).click()

  await group(page).getByTestId('group-invite').click()
  await page.getByPlaceholder('Search colleagues').fill('bao pham')
  const invitation = page.getByTestId('group-invite-screen')
  await expect(invitation.getByRole('button', { name: 'Invite', exact: true })).toHaveCount(1)
  await invitation.getByRole('button', { name: 'Invite', exact: true }).click()
  await expect(invitation.getByText('Invited')).toBeVisible()
  await invitation.getByRole('button', { name: 'Back' }).click()
  await expect(group(page).getByText('Public group • 43')).toBeVisible()
})

test('leaving or joining a group updates the list of groups, and a failed request changes nothing', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page)
  await openGroups(page)
  const listed = groups(page).getByText('Morning Runners')
  await page.getByPlaceholder('Search in Group').fill('runners')
  await listed.click()
  await backend.fault({ path: `${GROUP}/leave-group`, kind: 500, times: 1 })
  await leave(page)
  await expect.poll(() => backend.requests(`${GROUP}/leave-group`)).toHaveLength(1)
  await expect(membership(page)).toHaveText('Joined')
  // The response is lost although the server has carried out the request.
  await backend.fault({ path: `${GROUP}/leave-group`, kind: 'lost', times: 1 })
  await leave(page)
  await expect(membership(page)).toHaveText('Join')
  await back(page)
  await expect(groups(page).getByText('No results were found')).toBeVisible()

  await page.goForward()
  await membership(page).click()
  await expect(page.getByText('member of the Morning Runners group')).toBeVisible()
  await back(page)
  await expect(listed).toBeVisible()
})

test('the comment field of an open post disappears after leaving its group and returns after joining', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/feed-detail?id=f10720')
  const openGroup = () => page.getByTestId('feed-detail-screen').getByText('zuRidor News').click()
  await openGroup()
  await leave(page)
  await expect(membership(page)).toHaveText('Join')
  await back(page)
  await expect(page.getByText('Comments have been turned off')).toBeVisible()
  await openGroup()
  await membership(page).click()
  await expect(membership(page)).toHaveText('Joined')
  await back(page)
  await expect(page.getByTestId('comment-input')).toBeVisible()
})

test('the list of groups can be retried after an error, and a missing group leads back to the home screen', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  await backend.fault({ path: `${GROUP}/list-all-group-of-user`, kind: 500 })
  await openApp(page)
  await openGroups(page)
  const retry = groups(page).getByRole('button', { name: 'Try again' })
  await expect(retry).toBeVisible()
  await page.request.delete('/control/fault')
  await retry.click()
  await expect(groups(page).getByTestId('joined-group').first()).toBeVisible()
  await context.setOffline(true)
  await expect(groups(page).getByText('No internet connection.')).toBeVisible()
  await context.setOffline(false)
  await expect(groups(page).getByTestId('joined-group').first()).toBeVisible()

  await page.goto('/group-detail?id=gone')
  await page.getByText('Go Back', { exact: true }).click()
  await expect(page).toHaveURL('/')
})
