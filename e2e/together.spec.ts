import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const SOCIAL = '/features/v1/social'

/** Returns a function that calls the back end as another user. */
async function colleague(page: Page, signIn: Promise<{ tokenId: string }>) {
  const headers = { authorization: `Bearer ${(await signIn).tokenId}` }
  return async (method: 'POST' | 'DELETE', path: string, data?: object) =>
    (await (await page.request.fetch(path, { method, headers, data })).json()).data
}

test('comments on a post and its deletion by a colleague also show in the news feed', async ({
  page,
  backend,
  openApp,
}) => {
  const mai = await colleague(page, backend.control('sign-in', { domain: 'mai.tran' }))
  const { feed } = await mai('POST', '/features/v2/social/feed/post', {
    privacyGroupId: 'g202',
    multiLanguageData: { en: { message: 'Cake in the kitchen' } },
  })
  await openApp(page, '/orvex')
  const post = page.getByTestId('orvex-news-feed-screen').getByTestId('post').filter({ hasText: 'Cake' })
  await expect(post).toBeVisible()
  await mai('POST', `${SOCIAL}/comment/post`, { feedId: feed.feedId, message: 'Half of it is gone' })
  await post.getByTestId('post-text').click()
  await expect(page.getByText('Half of it is gone')).toBeVisible()

  // Tapping a push message about the open post loads the new comment.
  await mai('POST', `${SOCIAL}/comment/post`, { feedId: feed.feedId, message: 'All of it' })
  await page.request.post('/platform/push/send', {
    data: {
      notification: { title: 'Mai', body: 'commented' },
      data: { templateId: 'COMMENT', objectId: feed.feedId },
    },
  })
  await page.getByText('commented', { exact: true }).click()
  await expect(page.getByText('All of it')).toBeVisible()
  await page.goBack()
  await expect(post).toContainText('2 comments')

  await mai('DELETE', `${SOCIAL}/feed/delete/${feed.feedId}`)
  await post.getByTestId('post-text').click()
  await expect(page.getByText('This post has been deleted')).toBeVisible()
  await page.goBack()
  await expect(post).toHaveCount(0)
})

test('new notifications raise the number on the bell, and the open list marks them as seen', async ({
  page,
  backend,
  openApp,
}) => {
  const james = await colleague(page, backend.control('sign-in', { domain: 'james.okoro' }))
  const { userId } = await backend.control('sign-in', { domain: 'linh.nguyen' })
  const mention = async (text: string) => {
    const message = `${text} {{${userId}}}`
    await james('POST', '/features/v2/social/feed/post', {
      privacyGroupId: 'g201',
      multiLanguageData: { en: { message } },
    })
    await page.request.post('/platform/push/send', { data: { notification: { title: text }, data: {} } })
  }
  const bell = page.getByTestId('noti-icon').first()
  await openApp(page)
  await expect(bell).toHaveText('5')
  await expect(page.getByText('Upcoming events')).toBeVisible()
  await page.waitForLoadState('networkidle').catch(() => undefined)
  await mention('First')
  await expect(bell).toHaveText('6')
  await bell.click()
  const rows = page.getByTestId('notification')
  const mentions = rows.filter({ hasText: 'James Okoro mentioned you' })
  const marks = () => backend.requests('/features/v2/social/notification/update-status')
  await expect(mentions).toHaveCount(1)
  await expect.poll(marks).toHaveLength(1)
  await mention('Second')
  await expect(mentions).toHaveCount(2)
  await expect.poll(marks).toHaveLength(2)
  await page.goBack()
  await expect(bell).toHaveText('')
})
