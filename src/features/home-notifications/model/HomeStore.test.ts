import type { FeedItem } from '@/features/feed'
import { askGroups } from '@/features/groups-events'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { HomeApi_V1 } from '../api/HomeApi_V1'
import { HomeServices } from '../services/HomeServices'
import { HomeStore } from './HomeStore'

const backend = withLocalBackend()
const TOTALS = '/integration/api/zuridor/task/getTotal'

beforeEach(() => backend.signIn('linh.nguyen'))
afterEach(() => jest.restoreAllMocks())

const shown = ({ totalTaskOpen, totalRequestOpen, quickActionList, hotnewsList }: typeof HomeStore.Type) => ({
  totals: [totalTaskOpen, totalRequestOpen].map((total) => total > 0),
  actions: quickActionList.length,
  news: hotnewsList.length,
})

test('failed requests keep the data of the home screen and set isFailed', async () => {
  const store = HomeStore.create()
  await store.fetchDashboardData('en')
  expect(shown(store)).toEqual({ totals: [true, true], actions: 7, news: 5 })
  expect([store.hotnewsLoading, store.quickActionLoading]).toEqual([false, false])

  await backend.fail({ path: '/', kind: 500 })
  await store.fetchDashboardData('en')
  expect(shown(store)).toEqual({ totals: [true, true], actions: 7, news: 5 })
  expect([store.hotnews.isFailed, store.quickActions.isFailed]).toEqual([true, true])
  expect([store.hotnewsLoading, store.quickActionLoading]).toEqual([false, false])
})

test('malformed shortcuts are skipped', async () => {
  const good = { id: 'a', icon: '', link: '', mobile: true, content: {} }
  const bad = { ...good, id: 'b', link: 7 as never }
  jest.spyOn(HomeServices, 'getQuickActionList').mockResolvedValue([bad, good])
  const store = HomeStore.create()
  await store.fetchQuickActionList()
  expect(store.quickActionList.map(({ id }) => id)).toEqual(['a'])
})

test('responses to requests from before a sign-out are ignored', async () => {
  const store = HomeStore.create()
  const fetching = store.fetchDashboardData('en')
  store.reset()
  await fetching
  expect(shown(store)).toEqual({ totals: [false, false], actions: 0, news: 0 })
})

test('a preloaded response is used once, unless another user has signed in', async () => {
  HomeServices.getPendingWork.ahead()
  const mine = await HomeServices.getPendingWork()
  expect(await backend.requests(TOTALS)).toHaveLength(1)
  HomeServices.getPendingWork.ahead()
  await backend.signIn('james.okoro')
  expect(await HomeServices.getPendingWork()).not.toEqual(mine)
})

test('a missing shortcut text falls back to English, an empty one stays empty', async () => {
  const action = { quickActionId: 'a', mobile: true, multiLanguageData: { en: { displayName: 'Leave' } } }
  const vi = { displayName: '', description: 'Nghỉ' }
  const data = [
    { ...action, multiLanguageData: { ...action.multiLanguageData, vi } },
    { ...action, mobile: false },
    { ...action, quickActionId: '' },
    { ...action, multiLanguageData: null },
    null,
  ]
  jest.spyOn(HomeApi_V1, 'getQuickActionList').mockResolvedValue({ data: { data } } as never)
  const [only, ...others] = await HomeServices.getQuickActionList()
  expect(others).toEqual([])
  expect(only).toMatchObject({ id: 'a', icon: '', link: '' })
  expect(only.content).toMatchObject({ th: { displayName: 'Leave', description: '' }, vi })
})

test('news have a text in every language, with the first picture of that text', async () => {
  const media = [{ path: 'full.webp' }]
  const link = { thumbnail: 'link.webp' }
  const th = { message: 'สวัสดี', attachment: { media: [], file: [], link } }
  const vi = { message: 'Chào', attachment: { media, file: [], link } }
  // The English version has only pictures.
  const en = { ...vi, message: '' }
  const posts = [
    { id: 'p1', createdAt: 5, multilangContent: { en, vi, th }, defaultLanguages: ['vi', 'th'] },
    { id: 'p2', multilangContent: {}, defaultLanguages: [] },
  ]
  jest
    .spyOn(askGroups, 'getFeedsInGroup')
    .mockResolvedValue({ listFeed: posts as unknown as FeedItem[], canPost: true })
  const news = await HomeServices.getHotNewsList('en')
  expect(news).toMatchObject([{ feedId: 'p1', author: '', lastActived: 5 }])
  expect(news[0].content).toMatchObject({
    en: { message: 'Chào', image: '', mention: {} },
    th: { message: 'สวัสดี', image: 'link.webp' },
    id: { message: 'Chào' },
  })
})
