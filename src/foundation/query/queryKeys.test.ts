import { contactQueryKeys } from './keys/contactQueryKeys'
import { galleryQueryKeys } from './keys/galleryQueryKeys'
import { globalSearchQueryKeys } from './keys/globalSearchQueryKeys'

const wiki = globalSearchQueryKeys.sourceType('WIKI')._ctx
const options = (...ids: number[]) => ids.map((id) => ({ id }))

test.each([
  ['a gallery without a chosen type', galleryQueryKeys.mediaList(), ['Gallery', 'mediaList', 'All']],
  [
    'a search with a filter and no text',
    wiki.search({ domain: 'd', filter: [options(3, 5), [], []] }),
    ['GlobalSearch', 'sourceType', 'WIKI', 'search', 'd', '3,5', '', '', ''],
  ],
  [
    'a search without a filter',
    wiki.search({ domain: 'd', textSearch: 'leave' }),
    ['GlobalSearch', 'sourceType', 'WIKI', 'search', 'd', undefined, undefined, undefined, 'leave'],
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
