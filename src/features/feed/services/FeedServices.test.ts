import { withLocalBackend } from '@/foundation/testing/localBackend'
import { crashReporter } from '@/platform/crash'
import { FeedApi } from '../api/FeedApi'
import { askFeed } from './askFeed'
import { FAILED_PAGE, FeedServices } from './FeedServices'
import { FeedFormatHelper } from './formatFeedAttachment'

jest.mock('@/platform/crash', () => ({ crashReporter: { recordError: jest.fn(), log: jest.fn() } }))

const backend = withLocalBackend()

test('all posts of the server are readable, and loading them again gives equal records', async () => {
  await backend.signIn('linh.nguyen')
  const { feedIds } = (await FeedApi.getFeeds(0, 2000)).data
  const { listFeed, canPost } = await FeedServices.getFeeds(0, 2000, 'en')
  expect(feedIds.length).toBeGreaterThan(500)
  expect(listFeed.map(({ id }) => id)).toEqual(feedIds)
  expect(canPost).toBe(true)
  expect((await FeedServices.getFeeds(0, 2000, 'en')).listFeed).toEqual(listFeed)
})

test('a post and its comments can be written, changed and deleted', async () => {
  const me = await backend.signIn('linh.nguyen')
  const post = (await FeedServices.createFeed({
    content: 'Xin chào {{u1002}} #chào',
    groupId: `wall-${me}`,
    langCode: 'vi',
    hashtag: ['#chào'],
    attachment: [
      { type: 'image', data: { big: 'https://files.test/a.jpg', thumbnail: 'https://files.test/b.jpg' } },
      { type: 'other', data: { url: 'https://files.test/c.pdf', name: 'c.pdf', size: 3 } },
    ],
    contact: { type: 'user', supportContactId: me },
  }))!
  expect(post).toMatchObject({
    defaultLang: 'vi',
    isFromUserWall: true,
    interactionEnabled: true,
    supportContacts: [{ supportContactId: me, domain: 'linh.nguyen' }],
    mention: { u1002: { domain: 'daniel.foster' } },
    multilangContent: {
      vi: { hashtags: ['#chào'], attachment: { media: [{ type: 'image' }], file: [{ filename: 'c.pdf' }] } },
    },
  })
  const feedId = post.id
  for (let i = 0; i < 10; i++) await FeedServices.commentFeed({ feedId, message: `No. ${i}` })
  const newest = await FeedServices.getCommentList({ feedId, page: 0, size: 9 })
  const oldest = await FeedServices.getCommentList({ feedId, page: 1, size: 9 })
  expect(newest.map(({ isLastComment }) => isLastComment)).toEqual(Array(9).fill(false))
  expect(oldest.map(({ message, isLastComment }) => [message, isLastComment])).toEqual([['No. 0', true]])

  const edit = { feedId, commentId: oldest[0].id, message: 'Changed', mention: {}, parentCommentId: '' }
  expect(await FeedServices.editComment(edit)).toBe(edit)
  // The second time as from a device that still shows the comment.
  for (let i = 0; i < 2; i++) expect(await FeedServices.deleteComment(newest[0].id)).toBe(true)
  const left = await FeedServices.getCommentList({ feedId, page: 0, size: 20 })
  expect([left.length, left[0].message, left[0].edited]).toEqual([9, 'Changed', true])

  expect(await FeedServices.deleteFeed(feedId)).toBe(true)
  expect(await FeedServices.getFeedDetail({ feedId, appLang: 'en' })).toBeUndefined()
})

test('failed reads are empty, failed writes are reported, and a lost view is not tracked', async () => {
  await backend.signIn('linh.nguyen')
  const feedId = (await FeedServices.getFeeds(0, 1, 'en')).listFeed[0].id
  await backend.fail({ path: '/', kind: 500 })
  expect(await FeedServices.getFeeds(0, 5, 'en')).toEqual({ listFeed: [], canPost: false })
  expect(await FeedServices.getCommentList({ feedId, page: 0, size: 9 })).toEqual([])
  expect((await FeedServices.getFeedReactedUsers(feedId, 'all', 0, 12)).hasMore).toBe(false)
  expect(await FeedServices.pinFeed(feedId, 'g201')).toBe(false)
  expect(await FeedServices.deleteComment('c1')).toBe(false)
  await expect(FeedServices.reactFeed({ feedId, action: 'like' })).rejects.toThrow()
  await expect(FeedServices.commentFeed({ feedId, message: 'Hi' })).rejects.toThrow()

  jest.mocked(crashReporter.recordError).mockClear()
  expect(await FeedServices.feedMetrics({ feedId, action: 'VIEW' })).toBeUndefined()
  expect(crashReporter.recordError).not.toHaveBeenCalled()
})

test('a response without content does not count as a success', async () => {
  await backend.signIn('linh.nguyen')
  await backend.fail({ path: '/features/v1/social/comment', kind: 204 })
  expect(await FeedServices.deleteComment('c1')).toBe(false)
  await expect(FeedServices.commentFeed({ feedId: 'f1', message: 'Hi' })).rejects.toThrow(
    'Invalid comment response',
  )
})

test('an empty page from the server differs from a failed request', async () => {
  const getFeeds = jest.spyOn(FeedApi, 'getFeeds').mockResolvedValue({ data: {} } as never)
  expect(await FeedServices.getFeeds(0, 5, 'en')).toBe(FAILED_PAGE)
  getFeeds.mockResolvedValue({ data: { feedIds: [], canPost: true } } as never)
  expect(await FeedServices.getFeeds(0, 5, 'en')).not.toBe(FAILED_PAGE)
  jest.spyOn(FeedApi, 'getCommentList').mockResolvedValue({ data: { comments: null } } as never)
  expect(await askFeed.getCommentList({ feedId: 'f1', page: 0, size: 9 })).toEqual([])
})

test('unreadable comments and missing events are skipped, the others stay', async () => {
  const user = { userId: 'u1', domain: 'lan', displayName: 'Lan' }
  const comments = [{ commentId: 'a', user }, { commentId: 'b' }, null]
  jest.spyOn(FeedApi, 'getCommentList').mockResolvedValue({ data: { comments, hasMore: false } } as never)
  const list = await FeedServices.getCommentList({ feedId: 'f1', page: 0, size: 9 })
  expect(list.map(({ id, isLastComment }) => [id, isLastComment])).toEqual([['a', true]])

  const events = [{ id: 'e1', subject: 'Lunch' }, { id: 'e2', bodyPreview: 7 }, null] as never[]
  expect(FeedFormatHelper.formatEventOverviewList(events).map(({ id }) => id)).toEqual(['e1', 'e2'])
})
