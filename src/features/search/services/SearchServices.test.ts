import { apiClient } from '@/foundation/http/apiClient'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { crashReporter } from '@/platform/crash'
import { SearchApi } from '../api/SearchApi'
import type { SearchRequest, ServerHit } from '../api/serverRecords'
import type { Hit } from '../model/hits'
import { createFilterState } from '../model/SearchFilterState'
import { handleSplitSearch } from './handleSplitSearch'
import { SearchHelper } from './SearchHelper'
import { SearchServices } from './SearchServices'

const backend = withLocalBackend()
afterEach(() => jest.restoreAllMocks())

const ask = (s: string, src?: string, filter?: SearchRequest['param']['filter'], p = 0) =>
  handleSplitSearch({ s, sz: src ? 20 : 30, p, du: 'linh.nguyen', src, filter }, undefined, 'en')

test('the hits of every source have the fields that their rows show', async () => {
  await backend.signIn('linh.nguyen')
  const first = async (source: string) => (await ask('work', source)).result.data[0]
  expect(await first('HR')).toMatchObject({ domain: 'agus.hidayat', title: 'Network Engineer' })
  expect(await first('GROUPS')).toMatchObject({ source: 'GROUPS', connected: true, author: {} })
  expect(await first('groups')).toMatchObject({ name: expect.stringMatching(/work/i) })
  expect(await first('event')).toMatchObject({ subject: expect.any(String), groupId: expect.any(String) })
  expect(await first('request_portal')).toMatchObject({ title: 'Work from home', link: expect.any(String) })
  expect(await first('department')).toMatchObject({ departmentCode: 'WPL', displayName: 'Workplace' })
  const service = await first('contacts')
  expect(service).toMatchObject({ contactId: expect.any(String), source: 'contacts' })
  expect(service?.multilangContent.vi.displayName).toBeTruthy()
  const { documentLanguages } = (await first('WIKI')) as Hit
  expect(documentLanguages.vi.title).toBe(documentLanguages.en.title)
  expect(documentLanguages.vi.breadcrumbs).not.toEqual(documentLanguages.en.breadcrumbs)
  for (const source of ['myTask', 'myForm']) expect(await first(source)).toHaveProperty('taskService')

  const all = await ask('work')
  expect(new Set(all.result.data.map(({ source }) => source)).size).toBe(7)
  expect(all.result.total).toBeGreaterThan(all.result.data.length)
  expect((await ask('xylophone')).result).toMatchObject({ data: [], total: 0 })
})

test('filter options narrow the results, and the search ignores accents', async () => {
  await backend.signIn('linh.nguyen')
  const { result, filter } = await ask('Nguyễn', 'HR')
  expect(result.data).toContainEqual(expect.objectContaining({ domain: 'linh.nguyen' }))
  const { total } = (await ask('work', 'HR')).result
  const workplace = await ask('work', 'HR', { first: ['Workplace'] })
  expect(workplace.result.total).toBeLessThan(total)
  expect(workplace.filter.first).toEqual([{ id: 'Workplace', displayName: 'Workplace' }])
  expect(filter.second.length).toBeGreaterThan(0)

  const [post] = (await ask('#MorningRun', 'GROUPS')).result.data
  const inGroup = await ask('#MorningRun', 'GROUPS', { first: [post?.group.id] })
  expect(new Set(inGroup.result.data.map(({ group }) => group.id))).toEqual(new Set([post?.group.id]))
})

test.each([
  ['wifi', 'Your new laptop, in twenty minutes'],
  ['máy in', 'Printing, if you must'],
  ['打印机', 'Printing, if you must'],
  ['ลาป่วย', 'Sick days'],
  ['gaji', 'How to read your payslip'],
  ['thẻ ra vào', 'Our nine offices'],
  ['work from home', 'Working from home'],
  ['ght', undefined], // never starts a word
])('the first wiki page for "%s" is %p', async (text, title) => {
  await backend.signIn('linh.nguyen')
  const [first] = (await ask(text, 'WIKI')).result.data
  expect(first?.documentLanguages.en.title).toBe(title)
})

test('a failed search rejects, failed suggestions are empty', async () => {
  await backend.signIn('linh.nguyen')
  await backend.fail({ path: '/search/api', kind: 500 })
  await expect(ask('work', 'HR')).rejects.toThrow("Can't load api elastic search")
  expect(await SearchServices.suggest({ params: { s: 'work', sz: 6 } })).toBeUndefined()
  expect(await SearchServices.suggestColleagues('work')).toEqual([])
  await backend.fail({ path: '/integration', kind: 500 })
  await expect(ask('work', 'myTask')).rejects.toThrow()
})

const filter = { first: ['a'], second: ['b', 'c'] }
test.each<[string, Partial<SearchRequest['param']>, boolean, object | undefined]>([
  ['all sources have no filter text', { s: '#a' }, true, undefined],
  ['one source alone', { src: 'HR' }, false, { src: 'HR' }],
  ['filters by their names', { src: 'HR', filter }, false, { department: ['a'], office: ['b', 'c'] }],
  ['the last of one name', { src: 'contacts', filter }, false, { office: ['b', 'c'] }],
  ['no filter without a name', { src: 'WIKI', filter }, false, { folder: ['b', 'c'] }],
  ['a filter that has none', { src: 'event', filter }, false, {}],
  ['the first hashtag', { src: 'GROUPS', s: 'x #a #b', filter: {} }, true, { hash_tag: '#a' }],
  ['hashtags only when asked', { src: 'GROUPS', s: '#a', filter: {} }, false, { src: 'GROUPS' }],
])('the filters in a search request: %s', (_name, param, enableSupportHashTag, expected) => {
  const post = jest.spyOn(apiClient, 'post').mockResolvedValue({ data: {} } as never)
  const request = { param: { s: '', sz: 20, p: 0, ...param }, enableSupportHashTag, lang: 'en' }
  const before = JSON.stringify(request)
  void SearchApi.search(request)
  expect(JSON.stringify(request)).toBe(before)
  const [, body] = post.mock.calls[0] as [string, { param: { ft?: string } }]
  expect(Object.keys(body)).toEqual(['param', 'lang'])
  const text = body.param.ft && JSON.parse(body.param.ft)
  expect(text && 'cf' in text ? text.cf : text).toEqual(expected)
})

test('a task search sends the typed text and the status, a group search the offset', async () => {
  await backend.signIn('linh.nguyen')
  const state = createFilterState('myTask')
  state.first.optionSelected = [{ id: 'open', displayName: 'work.open' }]
  const param = { s: 'Việc', sz: 20, p: 2 }
  await handleSplitSearch({ ...param, src: 'myTask' }, state, 'en')
  await handleSplitSearch({ ...param, src: 'groups' }, undefined, 'en')
  const [tasks] = await backend.requests('/integration/api/zuridor/task')
  expect(tasks?.query).toMatchObject({ keyword: 'Việc', status: 'open', page: '2', pageSize: '20' })
  const [groups] = await backend.requests('/features/v1/social/group/list-all')
  expect(groups?.query).toMatchObject({ keyword: 'Việc', offset: '40', limit: '20' })
})

test('malformed hits and hits of other sources are skipped', () => {
  const record = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  const hit = (source: string | undefined, detail: unknown): ServerHit => ({
    _source: { source, datadetail: typeof detail === 'string' ? detail : JSON.stringify(detail) },
  })
  const Result = [
    hit('HR', { domain_account: 'an', full_name: 'An', quibo_phone: '1' }),
    hit('HR', '{broken'),
    hit('GROUPS', { data: {} }),
    null,
    hit('HR', ''),
    hit(undefined, { domain_account: 'binh', name_azure_format: 'Bình', full_name: 'B' }),
    hit('contacts', { contactId: 'c', avatar: 'http://a.test/b.png' }),
    hit('department', { departmentName: 'IT', office: ['Huế', 'Hà Nội'] }),
  ]
  const listOf = (source?: string) => SearchHelper.formatDataElasticSearch({ Result }, source).data.list
  expect(listOf('HR')).toMatchObject([
    { domain: 'an', displayName: 'An', phone: '1' },
    { domain: 'binh', displayName: 'Bình' },
  ])
  expect(record).toHaveBeenCalledTimes(1)
  const [, , service, department] = listOf()
  expect(service?.avatar).toBeUndefined()
  expect(department?.title).toBe('Huế, Hà Nội')
})
