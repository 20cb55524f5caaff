import { contactQueryKeys } from './keys/contactQueryKeys'
import { galleryQueryKeys } from './keys/galleryQueryKeys'
import { globalSearchQueryKeys } from './keys/globalSearchQueryKeys'

const wiki = globalSearchQueryKeys.sourceType('WIKI')._ctx
const layer = (...ids: number[]) => ({ optionSelected: ids.map((id) => ({ id })) })
const filter = { first: layer(3, 5), second: layer(), third: layer() }

test.each([
  ['a gallery without a chosen type', galleryQueryKeys.mediaList(), ['Gallery', 'mediaList', 'All']],
  [
    'a search with a filter and no text',
    wiki.search({ domain: 'd', filter }),
    ['GlobalSearch', 'sourceType', 'WIKI', 'search', 'd', '3,5', '', '', ''],
  ],
  [
    'a search without a filter',
    wiki.search({ domain: 'd', textSearch: 'leave' }),
    ['GlobalSearch', 'sourceType', 'WIKI', 'search', 'd', undefined, undefined, undefined, 'leave'],
  ],
  [
    'a search within a group',
    wiki.search({ domain: 'd', filter, textSearch: 'leave', ca: 'g1' }),
    ['GlobalSearch', 'sourceType', 'WIKI', 'search', 'd', '3,5', '', '', 'leave', 'g1'],
  ],
  [
    'a suggestion without a text',
    wiki.suggest({ domain: 'd' }),
    [...'GlobalSearch sourceType WIKI suggest d'.split(' '), ''],
  ],
  [
    'departments below their business units',
    contactQueryKeys.bu._ctx.deparments('IT'),
    [...contactQueryKeys.bu.queryKey, 'deparments', 'IT'],
  ],
])('key of %s', (_name, key, expected) => {
  expect(key.queryKey).toEqual(expected)
})
