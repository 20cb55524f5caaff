import { crashReporter } from '@/platform/crash'
import type { ServerDocument, ServerDocumentDetail, ServerName } from '../api/serverRecords'
import { WikiHelper } from './WikiHelper'

const languages = (names: Record<string, string>): ServerName[] =>
  Object.entries(names).map(([lang, name]) => ({ lang, name }))

const everywhere = (name: string) => ({ en: name, vi: name, zh_cn: name, th: name, zh_tw: name, id: name })

const type = (name: string, names: Record<string, string>) =>
  WikiHelper.formatWikiType({ id: 't', name, languages: languages(names) }).name
const folder = (name: string, names?: Record<string, string>) =>
  WikiHelper.formatCategory({ id: 'f', name, languages: names && languages(names) }).name
const group = (groupName: string, names?: Record<string, string>) =>
  WikiHelper.formatGroupCategory({ id: 'g', groupName, groupLang: names && languages(names) }).name
const header = (name: string, names: Record<string, string>) =>
  WikiHelper.formatCategoryInfoDetail({ id: 'h', name, languages: languages(names) }).name
const crumb = (name: string, names: Record<string, string>) =>
  WikiHelper.formatBreadcrumb({ id: 'b', name, languages: languages(names) }).label

test.each([
  ['a type has its plain name in Vietnamese alone', type('Quy', {}), { vi: 'Quy' }],
  ['a folder header has its plain name in Vietnamese alone', header('Quy', {}), { vi: 'Quy' }],
  ['a breadcrumb has its plain name in Vietnamese alone', crumb('Quy', {}), { vi: 'Quy' }],
  ['a folder has its plain name in all languages', folder('Quy'), everywhere('Quy')],
  ['a group has its plain name in all languages', group('Quy'), everywhere('Quy')],
  [
    'other languages use a language entry, not the plain name',
    type('Quy', { en: 'Rules' }),
    { ...everywhere('Rules'), vi: 'Quy' },
  ],
  ['a Vietnamese entry replaces the plain name', crumb('Quy', { vi: 'Luat' }), everywhere('Luat')],
  ['an empty entry of a group is replaced by the plain name', group('Quy', { en: '' }), everywhere('Quy')],
  ['server codes are decoded', folder('', { zhTw: 'A', zhCn: 'B' }), { ...everywhere('B'), zh_tw: 'A' }],
])('names: %s', (_case, names, expected) => {
  expect(JSON.parse(JSON.stringify(names))).toEqual(expected)
})

test('a document with one title has an entry for every language', () => {
  const document = (document_languages: ServerDocument['document_languages']) =>
    WikiHelper.formatDocument({ id: 'd', thumnailImg: 'p.webp', document_languages })
  const thai = { lang: 'th', title: 'ไทย', briefContent: null, highlight: 'a &amp; <b>b</b>' }
  const { documentLanguages, thumbnailImg } = document([{ lang: 'en', title: '' }, thai])
  expect(thumbnailImg).toBe('p.webp')
  expect(documentLanguages.en).toEqual({
    title: 'ไทย',
    briefContent: null,
    highLightPlainText: 'a & b',
    highLight: thai.highlight,
    breadcrumbs: [],
  })
  expect(Object.keys(documentLanguages).sort()).toEqual(['en', 'id', 'th', 'vi', 'zh_cn', 'zh_tw'])
  expect(() => document([{ lang: 'en', title: '' }])).toThrow('Invalid multilang wiki document data')

  const report = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  const list = [
    { id: 'x', document_languages: [] },
    { id: 'd', document_languages: [thai] },
  ]
  expect(WikiHelper.formatRelatedDocument(list).map(({ id }) => id)).toEqual(['d'])
  expect(report).toHaveBeenCalledTimes(1)
})

test('a document detail has only its own languages and filled conditions', () => {
  const raw: ServerDocumentDetail = {
    id: 'd',
    documentLanguages: [
      { lang: 'zhTw', title: 'A' },
      { lang: 'en', title: 'B' },
    ],
    applyFor: [
      { keyName: 'office_type', value: ['HQ'] },
      { keyName: 'org_path', value: ['Hanoi', 'Hue'] },
      { keyName: 'level', value: ['3'] },
      { keyName: 'job_title', value: [] },
      { keyName: 'employeeType', value: [{ value: 'x' }] },
      { keyName: 'seniorityYear', value: [{ value: '1' }, { value: '2' }] },
    ],
    breadcrumb: [],
    relatedRequests: { rows: [{ id: 'r', url: 'u', isActiveMobile: false, languages: [] }] },
    like: 4,
    supportContact: 's',
  }
  const detail = WikiHelper.formatRawDocumentDetail(raw)
  expect(detail).toMatchObject({
    defaultLang: 'zh_tw',
    supportContactId: 's',
    interactions: { view: 0, dislike: 0, like: 4 },
    applyFor: {
      offices: ['Hanoi', 'Hue'],
      starter: [
        { type: 'level', values: ['3'] },
        { type: 'seniorityYear', values: ['1', '2'] },
      ],
    },
  })
  expect(Object.keys(detail.documentLanguages)).toEqual(['zh_tw', 'en'])
  expect(detail).not.toHaveProperty('relatedRequests')
})

const media = (url: string) => `<figure class="media"><oembed url="${url}"></oembed></figure>`
const link = (url: string) => `<a href=${url}>${url}</a>`

test.each([
  ['nothing', undefined, undefined],
  ['only the first figure', '<figure>1</figure><figure>2</figure>', '<div>1</div><figure>2</figure>'],
  [
    'plain quotes',
    '<blockquote>a\nb</blockquote><blockquote class="x">c</blockquote>',
    '<p>a\nb</p><blockquote class="x">c</blockquote>',
  ],
  ['a film elsewhere', media('https://films.example/a?b=1&c=2'), link('https://films.example/a?b=1&c=2')],
  [
    'an address that would end its tag',
    media('https://x.example/" onclick=a><b>'),
    link('https://x.example/%22%20onclick=a%3E%3Cb%3E'),
  ],
])('formatBriefWiki: %s', (_case, html, expected) => expect(WikiHelper.formatBriefWiki(html)).toBe(expected))
