import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { GoneError } from '@/foundation/http/isMissing'
import type { PagedList } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { FeedComment } from '../model/FeedComment'
import type { FeedItem } from '../model/FeedItem'
import { formatUserReaction } from '../model/reactions'
import { askFeed } from '../services/askFeed'
import { FeedServices } from '../services/FeedServices'
import { changePost, HOLDS_POSTS, removePost } from './cachedPosts'
import { deleteReplyComment, feedQueryKeys, updateNewsFeedOnTop } from './feedQueryKeys'
import { updateNewsFeedReaction } from './singlePlaceUpdaters'
import { takeUnsentComment, useMutateCommentFeed, useUnsentComment } from './useMutateCommentFeed'
import { useMutateDeleteComment } from './useMutateDeleteComment'
import { useMutatePinFeed } from './useMutatePinFeed'
import { useMutateReplyComments } from './useMutateReplyComments'
import { useQueryComments } from './useQueryComments'
import { useQueryFeedDetail } from './useQueryFeedDetail'
import { useQueryFeedTextualContent } from './useQueryFeedTextualContent'
import { useQueryNewsFeed } from './useQueryNewsFeed'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))
jest.mock('@/foundation/state/useStores', () => ({ currentRootStore: () => ({ userStore: {} }) }))

const post = (id: number) => ({ id: `f${id}`, totalComment: 0, isPin: false }) as FeedItem
const postsFrom = (first: number, count: number) => Array.from({ length: count }, (_, i) => post(first + i))
const comment = (id: string, fields: Partial<FeedComment> = {}) =>
  ({ id, feedId: 'f1', message: id, status: 'Success', replyComments: [], ...fields }) as FeedComment

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
const render = <T,>(hook: () => T) => renderHook(hook, { wrapper }).result

/** Caches posts as a screen does. Returns a function that reads the cached data. */
function cachePosts(queryKey: readonly unknown[], data: unknown) {
  queryClient.getQueryCache().build(queryClient, { queryKey, meta: HOLDS_POSTS })
  queryClient.setQueryData(queryKey, data)
  return () => queryClient.getQueryData(queryKey)
}
const listOf = (page: unknown) => ({ pages: [page], pageParams: [0] })

beforeAll(() => {
  notifyManager.setNotifyFunction((notify) => act(notify))
  queryClient.setDefaultOptions({
    queries: { retry: false, gcTime: Infinity },
    mutations: { retryDelay: 0, gcTime: Infinity },
  })
})
afterEach(() => {
  queryClient.clear()
  jest.restoreAllMocks()
  jest.mocked(showSnackBar).mockClear()
})

describe('the news', () => {
  const open = async () => {
    // The server has 12 posts, and one more arrives after the first page.
    const getFeeds = jest.spyOn(FeedServices, 'getFeeds').mockImplementation(async (offset, limit) => ({
      listFeed: (offset ? [post(99), ...postsFrom(0, 12)] : postsFrom(0, 12)).slice(offset, offset + limit),
      canPost: true,
    }))
    const news = render(() => useQueryNewsFeed('en'))
    await waitFor(() => expect(news.current.data).toHaveLength(5))
    return { news, getFeeds }
  }

  test('load page by page without duplicates, and end with an error that keeps the posts', async () => {
    const { news, getFeeds } = await open()
    for (let i = 0; i < 3; i++) await act(() => news.current.fetchNextPage())
    expect(getFeeds.mock.calls.map(([offset]) => offset)).toEqual([0, 5, 10, 15])
    await waitFor(() => expect(news.current.isError).toBe(true))
    expect(news.current.data).toEqual(postsFrom(0, 12))
  })

  test('replace only the record of a changed post, also when a new post moves all others', async () => {
    const { news } = await open()
    await act(() => news.current.fetchNextPage())
    await waitFor(() => expect(news.current.data).toHaveLength(9))
    const before = news.current.data
    const summary = formatUserReaction({ like: 1, all: 1 }, 'like')
    act(() => updateNewsFeedReaction('f1', summary))
    await waitFor(() => expect(news.current.data[1].totalReaction).toBe(summary))
    expect(news.current.data.filter((each) => !before.includes(each))).toHaveLength(1)

    const liked = news.current.data
    act(() => updateNewsFeedOnTop(post(50)))
    await waitFor(() => expect(news.current.data[0].id).toBe('f50'))
    expect(news.current.data.slice(1).every((each, i) => each === liked[i])).toBe(true)
    expect(news.current.data).toHaveLength(liked.length)
  })
})

describe('the comments of a post', () => {
  const open = async (pages: FeedComment[][]) => {
    jest.spyOn(askFeed, 'getCommentList').mockImplementation(async ({ page }) => pages[page] ?? [])
    const comments = render(() => useQueryComments('f1', post(1)))
    await waitFor(() => expect(comments.current.data.pages[0]).toHaveLength(pages[0].length))
    return comments
  }
  const newComment = (parentCommentId = '') => ({
    feedId: 'f1',
    hasMoreComment: true,
    content: { id: '1700000000000', message: 'Hi', parentCommentId, type: 'Normal' as const },
  })

  test('show older pages above newer ones', async () => {
    const comments = await open([[comment('new')], [comment('old', { isLastComment: true })]])
    expect(comments.current.hasNextPage).toBe(true)
    await act(() => comments.current.fetchNextPage())
    await waitFor(() => expect(comments.current.hasNextPage).toBe(false))
    expect(comments.current.data.pages.flat().map(({ id }) => id)).toEqual(['old', 'new'])
  })

  test.each(['', 'a'])(
    'a comment that fails to send stays and is marked as failed (reply to %j)',
    async (parent) => {
      await open([[comment('a')]])
      const key = feedQueryKeys.detail('f1')._ctx.comments.queryKey
      const sent = () => {
        const [first, second] = queryClient.getQueryData<PagedList<FeedComment>>(key)!.pages[0]
        return parent ? first.replyComments[0] : second
      }
      const whileSending: unknown[] = []
      jest.spyOn(FeedServices, 'commentFeed').mockImplementation(async () => {
        whileSending.push(sent()?.status)
        throw new Error('offline')
      })
      const mutation = render(useMutateCommentFeed)
      act(() => mutation.current.mutate(newComment(parent)))
      await waitFor(() => expect(sent()?.status).toBe('Failed'))
      expect(whileSending).toEqual(Array(4).fill('Loading'))
      expect(showSnackBar).not.toHaveBeenCalled()
    },
  )

  test('a comment that fails after the post was left shows a message, and returns once unless it was sent after all', async () => {
    jest.spyOn(FeedServices, 'commentFeed').mockRejectedValue(new Error('offline'))
    const list = jest.spyOn(askFeed, 'getCommentList')
    const mutation = render(useMutateCommentFeed)
    const unsent = render(() => useUnsentComment('f1'))
    const take = (isFree = true) => takeUnsentComment('f1', () => isFree)
    const failed = async () => {
      const { feedId, content } = newComment()
      list.mockRejectedValue(new Error('offline'))
      act(() => mutation.current.mutate({ feedId, content, hasMoreComment: true }))
      await waitFor(() => expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'orvex.post.commentFail' }))
      jest.mocked(showSnackBar).mockClear()
      await expect(take()).rejects.toThrow('offline')
      await waitFor(() => expect(unsent.current?.content).toBe(content))
      return content
    }
    const content = await failed()
    list.mockResolvedValue([])
    expect(await take(false)).toBeUndefined()
    expect(await Promise.all([take(), take()])).toEqual([content, undefined])
    const copy = comment('copy', { message: 'Hi', updatedTime: Date.now() })
    await failed()
    list.mockResolvedValue([copy])
    expect(await take()).toBeUndefined()
    await failed()
    list.mockResolvedValue([])
    queryClient.setQueryData(feedQueryKeys.detail('f1')._ctx.comments.queryKey, listOf([copy]))
    expect(await take()).toBeUndefined()
  })

  test('a comment on a deleted post shows a message and removes the post from the news', async () => {
    const news = cachePosts(feedQueryKeys.news.queryKey, { pages: [[post(1), post(2)]], pageParams: [0] })
    jest.spyOn(askFeed, 'getFeedDetail').mockRejectedValue(new GoneError())
    const send = jest.spyOn(FeedServices, 'commentFeed').mockRejectedValue(new GoneError())
    const mutation = render(useMutateCommentFeed)
    act(() => mutation.current.mutate(newComment()))
    await waitFor(() => expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.postDeleted' }))
    expect(news()).toMatchObject({ pages: [[{ id: 'f2' }]] })
    expect(send).toHaveBeenCalledTimes(1)
  })

  test('a new comment stays if the others failed to load, and loads them again', async () => {
    jest.spyOn(askFeed, 'getCommentList').mockRejectedValue(new Error('lost'))
    const comments = render(() => useQueryComments('f1', post(1)))
    await waitFor(() => expect(comments.current.isError).toBe(true), { timeout: 5000 })
    jest.spyOn(askFeed, 'getCommentList').mockResolvedValue([comment('a')])
    jest.spyOn(FeedServices, 'commentFeed').mockRejectedValue(new Error('offline'))
    const mutation = render(useMutateCommentFeed)
    act(() => mutation.current.mutate(newComment()))
    await waitFor(() => expect(comments.current.data.pages[0][1]?.status).toBe('Failed'))
    expect(comments.current.data.pages[0][0].id).toBe('a')
  })

  test('a comment is not sent again if only its response was lost', async () => {
    const comments = await open([[comment('a')]])
    const send = jest.spyOn(FeedServices, 'commentFeed').mockImplementation(async () => {
      const stored = comment('stored', { message: 'It&#39;s R&amp;D &lt;3', updatedTime: Date.now() })
      jest.spyOn(askFeed, 'getCommentList').mockResolvedValue([comment('a'), stored])
      throw new Error('Network Error')
    })
    const mutation = render(useMutateCommentFeed)
    const content = { ...newComment().content, message: "It's R&D <3" }
    act(() => mutation.current.mutate({ ...newComment(), content }))
    await waitFor(() => expect(comments.current.data.pages[0][1]?.id).toBe('stored'))
    expect(send).toHaveBeenCalledTimes(1)
  })

  test('a picture without text is sent again although another has been sent in the meantime', async () => {
    const comments = await open([[comment('a')]])
    const mutation = render(useMutateCommentFeed)
    const sendPicture = (id: string) => {
      const { content, ...rest } = newComment()
      act(() => mutation.current.mutate({ ...rest, content: { ...content, id, message: '' } }))
    }
    const send = jest.spyOn(FeedServices, 'commentFeed').mockImplementationOnce(async () => {
      const second = comment('second', { message: '', updatedTime: Date.now() })
      send.mockResolvedValueOnce(second).mockResolvedValueOnce(comment('first', { message: '' }))
      sendPicture('2')
      await waitFor(() => expect(comments.current.data.pages[0][2]?.id).toBe('second'))
      jest.spyOn(askFeed, 'getCommentList').mockResolvedValue([second])
      throw new Error('offline')
    })
    sendPicture('1')
    await waitFor(() => expect(comments.current.data.pages[0][1]?.id).toBe('first'))
  })

  test('a stored comment replaces the one being sent and raises the comment count', async () => {
    const comments = await open([[comment('a')]])
    const detail = cachePosts(feedQueryKeys.detail('f1').queryKey, post(1))
    jest.spyOn(FeedServices, 'commentFeed').mockResolvedValue(comment('stored', { isLastComment: true }))
    const mutation = render(useMutateCommentFeed)
    act(() => mutation.current.mutate(newComment()))
    await waitFor(() => expect(comments.current.data.pages[0][1]?.id).toBe('stored'))
    expect(comments.current.hasNextPage).toBe(true)
    expect(detail()).toMatchObject({ totalComment: 1 })
  })

  test('a comment sent while others are loading shows at once and stays', async () => {
    const answers: ((comments: FeedComment[]) => void)[] = []
    jest
      .spyOn(askFeed, 'getCommentList')
      .mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
    jest.spyOn(FeedServices, 'commentFeed').mockReturnValue(new Promise(() => {}))
    const comments = render(() => useQueryComments('f1', post(1)))
    const mutation = render(useMutateCommentFeed)
    const shown = () => comments.current.data.pages.flat().map(({ message }) => message)
    const send = (id: string) =>
      act(() =>
        mutation.current.mutate({ ...newComment(), content: { ...newComment().content, id, message: id } }),
      )

    send('1')
    await waitFor(() => expect(shown()).toEqual(['1']))
    act(() => answers[0]([comment('a')]))
    await waitFor(() => expect(shown()).toEqual(['a', '1']))
    act(() => void comments.current.fetchNextPage())
    await waitFor(() => expect(answers).toHaveLength(2))
    send('2')
    act(() => answers[1]([comment('old', { isLastComment: true })]))
    await waitFor(() => expect(shown()).toEqual(['old', 'a', '1', '2']))
  })

  test('a page that failed to load can be requested again', async () => {
    const comments = await open([[comment('a')], [comment('old', { isLastComment: true })]])
    const load = jest.spyOn(askFeed, 'getCommentList').mockRejectedValue(new Error('lost'))
    await act(() => comments.current.fetchNextPage())
    await waitFor(() => expect(comments.current.isError).toBe(true))
    expect([comments.current.data.pages.flat().length, comments.current.hasNextPage]).toEqual([1, true])
    load.mockResolvedValue([comment('old', { isLastComment: true })])
    await act(() => comments.current.fetchNextPage())
    await waitFor(() => expect(comments.current.data.pages.flat()).toHaveLength(2))
  })

  test('a comment disappears only when the server has deleted it, and lowers the count once', async () => {
    const comments = await open([[comment('a'), comment('b')]])
    const detail = cachePosts(feedQueryKeys.detail('f1').queryKey, { ...post(1), totalComment: 2 })
    const remove = jest.spyOn(FeedServices, 'deleteComment').mockResolvedValue(false)
    const mutation = render(useMutateDeleteComment)
    await act(() => mutation.current.mutateAsync({ commentId: 'a', feedId: 'f1' }))
    expect(comments.current.data.pages[0]).toHaveLength(2)
    expect(detail()).toMatchObject({ totalComment: 2 })
    remove.mockResolvedValue(true)
    // Deleting a comment that is already gone succeeds, too.
    for (let i = 0; i < 2; i++) {
      await act(() => mutation.current.mutateAsync({ commentId: 'a', feedId: 'f1' }))
    }
    await waitFor(() => expect(comments.current.data.pages[0].map(({ id }) => id)).toEqual(['b']))
    expect(detail()).toMatchObject({ totalComment: 1 })
  })

  test('after deletions, older comments and replies load without gaps or duplicates', async () => {
    const thread = (name: string) => Array.from({ length: 23 }, (_, i) => comment(`${name}${i}`))
    const stored = { comments: thread('c'), replies: thread('r') }
    jest.spyOn(FeedServices, 'deleteComment').mockImplementation(async (deleted) => {
      for (const list of Object.values(stored)) {
        const place = list.findIndex(({ id }) => id === deleted)
        if (place >= 0) list.splice(place, 1)
      }
      return true
    })
    jest.spyOn(askFeed, 'getCommentList').mockImplementation(async ({ commentId, page, size }) => {
      const list = commentId ? stored.replies : stored.comments
      const end = Math.max(0, list.length - page * size)
      const start = Math.max(0, end - size)
      return list.slice(start, end).map((each, i, { length }) => ({
        ...each,
        replyCommentPage: 0,
        isLastComment: start === 0 && i === length - 1,
      }))
    })
    const comments = render(() => useQueryComments('f1', post(1)))
    const remove = render(useMutateDeleteComment)
    const loadReplies = render(useMutateReplyComments)
    const shown = () => comments.current.data.pages.flat()
    const replies = () => shown().at(-1)!.replyComments
    const ids = (list: FeedComment[]) => list.map(({ id }) => id)
    await waitFor(() => expect(shown()).toHaveLength(9))

    const parent = { feedId: 'f1', commentId: 'c22' }
    await act(() => loadReplies.current.mutateAsync({ ...parent, page: 0 }))
    await waitFor(() => expect(replies()).toHaveLength(5))
    for (const [commentId, parentCommentId] of [['c21'], ['c17'], ['r20', 'c22']]) {
      await act(() => remove.current.mutateAsync({ feedId: 'f1', commentId, parentCommentId }))
    }
    for (const page of [1, 2, 3, 4]) await act(() => loadReplies.current.mutateAsync({ ...parent, page }))
    while (comments.current.hasNextPage) await act(() => comments.current.fetchNextPage())
    expect(ids(shown())).toEqual(ids(stored.comments))
    expect(ids(replies()).filter((id) => id !== 'r20')).toEqual(ids(stored.replies))
  })

  test('older replies come before newer ones, and an empty page only ends the loading', async () => {
    const parent = comment('a', {
      replyComments: [comment('r2')],
      replyCommentPage: 1,
      hasReplyComment: true,
    })
    const comments = await open([[parent]])
    const load = jest.spyOn(askFeed, 'getCommentList').mockResolvedValue([])
    const mutation = render(useMutateReplyComments)
    const request = { feedId: 'f1', commentId: 'a', page: 1 }
    act(() => mutation.current.mutate(request))
    await waitFor(() => expect(comments.current.data.pages[0][0].isLoadingReplyComment).toBe(false))
    expect(comments.current.data.pages[0][0]).toMatchObject(parent)

    load.mockResolvedValue([comment('r1', { isLastComment: true })])
    act(() => mutation.current.mutate(request))
    await waitFor(() => expect(comments.current.data.pages[0][0].replyCommentPage).toBe(2))
    const { replyComments, hasReplyComment } = comments.current.data.pages[0][0]
    expect([replyComments.map(({ id }) => id), hasReplyComment]).toEqual([['r1', 'r2'], false])
  })

  test.each([
    ['never opened', 0, true],
    ['opened', 1, false],
  ])(
    'deleting the last visible reply: whether older ones, %s before, can be loaded',
    async (_, page, isOffered) => {
      const replies = { replyComments: [comment('own')], replyCommentPage: page, totalReply: 3 }
      const comments = await open([[comment('a', { ...replies, hasReplyComment: true })]])
      act(() => deleteReplyComment('own', 'a', 'f1'))
      const shown = () => comments.current.data.pages[0][0]
      await waitFor(() => expect(shown().replyComments[0].status).toBe('Deleted'))
      expect(shown().hasReplyComment).toBe(isOffered)
    },
  )
})

describe('a post that is changed', () => {
  test('changes in every cached query, and is removed from all when deleted', () => {
    const group = cachePosts(['group'], listOf([post(1), post(2)]))
    const wall = cachePosts(['wall'], listOf({ listFeed: [post(1), post(2)], canPost: true }))
    const other = cachePosts(['other'], listOf([post(2)]))
    const page = cachePosts(['page'], post(1))
    const before = other()
    changePost('f1', ({ totalComment }) => ({ totalComment: totalComment + 1 }))
    expect(group()).toMatchObject({ pages: [[{ totalComment: 1 }, post(2)]] })
    expect(wall()).toMatchObject({ pages: [{ listFeed: [{ totalComment: 1 }, post(2)], canPost: true }] })
    expect(other()).toBe(before)
    removePost('f1')
    expect(group()).toMatchObject({ pages: [[post(2)]] })
    expect(wall()).toMatchObject({ pages: [{ listFeed: [post(2)] }] })
    expect(page()).toBeUndefined()
  })

  test('follows a change of the language of the app', async () => {
    const speaking = (id: number, ...defaultLanguages: string[]) => ({
      ...post(id),
      defaultLanguages,
      defaultLang: defaultLanguages[0],
      authorLang: 'th',
    })
    const group = cachePosts(['group'], listOf([speaking(1, 'en', 'vi'), speaking(2, 'en', 'th')]))
    await i18n.changeLanguage('vi')
    expect(group()).toMatchObject({ pages: [[{ defaultLang: 'vi' }, { defaultLang: 'th' }]] })
    await i18n.changeLanguage('en')
    expect(group()).toMatchObject({ pages: [[{ defaultLang: 'en' }, { defaultLang: 'en' }]] })
  })

  test('shows a correction also in the lists, once its own page has loaded it', async () => {
    const worded = (message: string) => ({ ...post(1), multilangContent: { en: { message } } }) as FeedItem
    const news = cachePosts(feedQueryKeys.news.queryKey, listOf([worded('8 %')]))
    jest.spyOn(askFeed, 'getFeedDetail').mockResolvedValue(worded('12 %'))
    render(() => useQueryFeedDetail('f1', 'en'))
    await waitFor(() => expect(news()).toMatchObject(listOf([worded('12 %')])))
  })

  test('leaves newer lists as they are if its own page could not be loaded', async () => {
    const news = cachePosts(feedQueryKeys.news.queryKey, listOf([{ ...post(1), totalComment: 2 }]))
    cachePosts(feedQueryKeys.detail('f1').queryKey, post(1))
    jest.spyOn(askFeed, 'getFeedDetail').mockRejectedValue(new Error('offline'))
    const detail = render(() => useQueryFeedDetail('f1', 'en'))
    await waitFor(() => expect(detail.current.isError).toBe(true))
    expect(news()).toMatchObject(listOf([{ totalComment: 2 }]))
  })

  test('keeps its change when an older response arrives', async () => {
    let answer = (_posts: FeedItem[]) => {}
    jest.spyOn(FeedServices, 'getFeeds').mockImplementation(async (offset) => ({
      listFeed: offset ? await new Promise<FeedItem[]>((resolve) => (answer = resolve)) : postsFrom(0, 5),
      canPost: true,
    }))
    const news = render(() => useQueryNewsFeed('en'))
    await waitFor(() => expect(news.current.data).toHaveLength(5))
    act(() => void news.current.fetchNextPage())
    await waitFor(() => expect(news.current.isFetchingNextPage).toBe(true))
    act(() => changePost('f1', ({ totalComment }) => ({ totalComment: totalComment + 1 })))
    act(() => answer(postsFrom(5, 5)))
    await waitFor(() => expect(news.current.data).toHaveLength(10))
    await waitFor(() => expect(news.current.data[1].totalComment).toBe(1))
  })
})

test.each([
  [true, true, [['orvex.post.pinSuccess']]],
  [false, false, []],
])('a pin shows only if the server has accepted it: %s', async (answer, isPin, messages) => {
  const group = cachePosts(['group'], listOf([post(1)]))
  jest.spyOn(FeedServices, 'pinFeed').mockResolvedValue(answer)
  const mutation = render(useMutatePinFeed)
  await act(() => mutation.current.mutateAsync({ feedId: 'f1', groupId: 'g1', isPin: true }))
  expect(group()).toMatchObject({ pages: [[{ isPin }]] })
  expect(jest.mocked(showSnackBar).mock.calls.map(([options]) => [options.txMessage])).toEqual(messages)
})

test('the text of a post is translated only into languages that its author did not use', async () => {
  const translate = jest.spyOn(UtilServices, 'translate').mockResolvedValue('<p>Hallo</p>')
  const multilangContent = { en: { message: 'Hello' }, vi: { message: 'Chào' } } as any
  const text = (currentLang?: 'vi' | 'th') =>
    render(() =>
      useQueryFeedTextualContent({ feedId: 'f1', defaultLang: 'en', multilangContent, currentLang }),
    )
  expect([text().current.data, text('vi').current.data]).toEqual(['Hello', 'Chào'])
  expect(translate).not.toHaveBeenCalled()
  const thai = text('th')
  expect(thai.current.isLoading).toBe(true)
  await waitFor(() => expect(thai.current.data).toBe('Hallo'))
})

test('a translation follows a correction of the post', async () => {
  jest.spyOn(UtilServices, 'translate').mockImplementation(async (text) => `th: ${text}`)
  const { result, rerender } = renderHook(
    ({ message }: { message: string }) =>
      useQueryFeedTextualContent({
        feedId: 'f1',
        defaultLang: 'en',
        currentLang: 'th',
        multilangContent: { en: { message } } as any,
      }),
    { wrapper, initialProps: { message: '8 %' } },
  )
  await waitFor(() => expect(result.current.data).toBe('th: 8 %'))
  rerender({ message: '12 %' })
  await waitFor(() => expect(result.current.data).toBe('th: 12 %'))
})
