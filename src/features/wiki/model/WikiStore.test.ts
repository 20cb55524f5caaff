import { queryClient } from '@/foundation/query/queryClient'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { updateDocumentRating, wikiQueryKeys } from '../queries/wikiQueryKeys'
import { WikiServices } from '../services/WikiServices'
import { WikiStore } from './WikiStore'

const backend = withLocalBackend()
const PAGES = '/wiki/api/public/category/get-category-by-type'

beforeEach(() => backend.signIn('linh.nguyen'))

const sizes = (store: typeof WikiStore.Type, id: string) => {
  const section = store.categorySectionById(id)
  return [section?.listCategory, section?.pickForYou, section?.relatedDocuments].map((list) => list?.length)
}

test('wiki types and their contents survive a failed request and are cleared at sign-out', async () => {
  const store = WikiStore.create()
  const loading = store.fetchWikiTypes()
  expect(store.isLoading).toBe(true)
  await loading
  expect(store.typesData.map(({ id }) => id)).toEqual(['people', 'it', 'rules', 'offices', 'craft'])
  expect(store.categorySectionById('people')).toMatchObject({ isLoading: true })

  await store.fetchCategoriesByType('nowhere')
  await store.fetchCategoriesByType('people')
  expect(sizes(store, 'people')).toEqual([2, 5, 7])
  expect(await backend.requests(PAGES)).toHaveLength(1)

  await backend.fail({ path: '/wiki', kind: 500 })
  await Promise.all([store.fetchWikiTypes(), store.fetchCategoriesByType('people')])
  expect(store.typesData).toHaveLength(5)
  expect(sizes(store, 'people')).toEqual([2, 5, 7])
  expect(store.categorySectionById('people')?.isLoading).toBe(false)
  expect(store.categorySectionById('people')?.page.isFailed).toBe(true)
  expect(await WikiServices.getCategoryByType('people')).toEqual({
    groupCategories: [],
    foldersWithoutSection: [],
  })

  const late = store.fetchWikiTypes()
  store.reset()
  await late
  expect([store.wikiTypes.size, store.categories.size, store.isLoading]).toEqual([0, 0, false])
})

test.each([
  ['error200', false],
  ['record', true],
] as const)('a rating counts as sent after the response %s: %s', async (kind, isSent) => {
  await backend.fail({ path: '/wiki/api/public/document/interactive-document', kind })
  expect(await WikiServices.rateWikiDocument({ actionType: 'like', note: '' }, 'd')).toBe(isSent)
})

test('a rating updates a cached document and creates no cache entry', () => {
  const { queryKey } = wikiQueryKeys.documentDetail('d')
  updateDocumentRating('d', 'like')
  expect(queryClient.getQueryData(queryKey)).toBeUndefined()
  queryClient.setQueryData(queryKey, { interactions: { view: 3, like: 4, dislike: 1 } })
  updateDocumentRating('d', 'like')
  expect(queryClient.getQueryData(queryKey)).toEqual({ interactions: { view: 3, like: 5, dislike: 1 } })
  queryClient.clear()
})
