/*
 * Tests the state of a search screen together with the store of recent searches, and the grouping
 * of hits by source. Each test starts with a new store, which visits reach through the mocked
 * `currentRootStore`. Visits created in the same test therefore share their recent searches.
 */
import { GlobalSearchStore } from './GlobalSearchStore'
import { type SearchParams, SearchVisit } from './SearchVisit'
import { sectionsOf } from './sectionsOf'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock". The store is read on each call, after `beforeEach` has set it.
 */
let mockStore: ReturnType<typeof GlobalSearchStore.create>
jest.mock('@/foundation/state/useStores', () => ({
  currentRootStore: () => ({ globalSearchStore: mockStore }),
}))
beforeEach(() => {
  mockStore = GlobalSearchStore.create()
})

const recents = (visit: SearchVisit) => visit.recentDataByModule.map(({ value }) => value)

test('recent searches are the six latest, without duplicates and extra spaces', () => {
  const visit = new SearchVisit()
  // "annual leave" has the same key as the second text and is ignored, as is the blank one. That
  // leaves seven entries, so "g" pushes out "a".
  for (const text of ['a', '  Annual   leave ', 'c', 'annual leave', '   ', 'd', 'e', 'f', 'g']) {
    visit.onSubmitSearch(text)
  }
  expect(recents(visit)).toEqual(['g', 'f', 'e', 'd', 'c', 'Annual leave'])
  visit.removeRecent('annual leave')
  expect(recents(visit)).toEqual(['g', 'f', 'e', 'd', 'c'])
})

test('searches within groups and all other searches have separate recent lists', () => {
  const inGroup = new SearchVisit({ ca: 'g1', type: 'GROUPS' })
  // Unlike the constructor, this call submits the search word and so saves it.
  inGroup.updateRouteParams({ ca: 'g1', type: 'GROUPS', searchWord: '#tips' })
  new SearchVisit({ type: 'HR' }).onSubmitSearch('an')
  expect(recents(new SearchVisit({ type: 'WIKI' }))).toEqual(['an'])
  expect(recents(new SearchVisit({ ca: 'g2', type: 'GROUPS' }))).toEqual(['#tips'])
})

test('a hit becomes a recent search only if it is opened from the suggestions', () => {
  const visit = new SearchVisit()
  const open = () => visit.saveSuggestion('request_portal', 7, { title: 'Leave' })
  // Not saved, because the screen still shows recent searches. Of the two calls after typing, the
  // second finds key "7" already there.
  open()
  visit.onTextSearch('l')
  open()
  open()
  expect(visit.recentDataByModule).toMatchObject([{ type: 'request_portal', key: '7', tabFilter: 'all' }])
})

test('screenType changes with each key, textSearch after a pause in typing', () => {
  const visit = new SearchVisit()
  const seen = (act: () => void) => {
    act()
    return [visit.screenType, visit.textSearch]
  }
  expect(seen(() => visit.onTextSearch('le'))).toEqual(['suggestion', ''])
  expect(seen(() => visit.onChangeSearchKey('le'))).toEqual(['suggestion', 'le'])
  expect(seen(() => visit.onSubmitSearch())).toEqual(['search', 'le'])
  expect(seen(() => visit.changeFilter('HR'))).toEqual(['search', 'le'])
  expect(seen(() => visit.onFocusHeader())).toEqual(['suggestion', 'le'])
  // An emptied field shows the recent searches at once, while the old text stays until the pause
  // or a clear.
  expect(seen(() => visit.onTextSearch(''))).toEqual(['recent', 'le'])
  expect(seen(() => visit.onClearTextSearch())).toEqual(['recent', ''])
  expect(visit.keySearchType).toBe('HR')
})

// "constructor" is a property that every plain object inherits, so a lookup without
// `Object.hasOwn` would accept it as a source.
test.each<[SearchParams, string]>([
  [{ type: 'WIKI' }, 'WIKI'],
  [{}, 'all'],
  [{ type: 'nonsense' }, 'all'],
  [{ type: 'constructor' }, 'all'],
])('opened with %j it searches in %s', (params, source) => {
  const visit = new SearchVisit(params)
  expect(visit.keySearchType).toBe(source)
  visit.updateRouteParams(params)
  expect(visit.keySearchType).toBe(source)
})

test('hits are grouped by source in the order of their first hits, without unknown sources', () => {
  // Each id is the hit's place in this array, so ids 2, 4 and 5 are the ones skipped.
  const hits = ['WIKI', 'HR', undefined, 'WIKI', 'unknown', 'all'].map((source, id) => ({ source, id }))
  const sections = sectionsOf(hits).map(({ type, data }) => [type.id, data.map(({ id }) => id)])
  expect(sections).toEqual([
    ['WIKI', [0, 3]],
    ['HR', [1]],
  ])
})
