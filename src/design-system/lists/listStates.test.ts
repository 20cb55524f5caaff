import { emptyKind, footerKind, type ListState } from './listStates'

test.each<[string, Partial<ListState>, string]>([
  [
    'the skeleton takes precedence while loading',
    { isLoading: true, showEmptyListMessage: false, horizontal: true },
    'skeleton',
  ],
  [
    'nothing if showEmptyListMessage is false',
    { showEmptyListMessage: false, emptyContentType: 'search-result' },
    'nothing',
  ],
  [
    'a horizontal list shows a single line of text',
    { horizontal: true, emptyContentType: 'search-result' },
    'line',
  ],
  ['search', { emptyContentType: 'search-result' }, 'search'],
  ['search with a way back', { emptyContentType: 'search-result-with-go-back' }, 'search-go-back'],
  ['calendar', { emptyContentType: 'event-home-result' }, 'events'],
  ['unknown kind', { emptyContentType: 'something-else' }, 'common'],
  ['no kind', {}, 'common'],
])('empty list: %s', (_, state, expected) => {
  expect(emptyKind({ hasRows: false, ...state })).toBe(expected)
})

test.each<[ListState, string | undefined]>([
  [{ hasRows: true, isLoading: true, hasNextPage: true, listEndIndicatorVisible: true }, 'spinner'],
  [{ hasRows: true, isLoading: true, listEndIndicatorVisible: true }, undefined],
  [{ hasRows: true, hasNextPage: true, listEndIndicatorVisible: true }, undefined],
  [{ hasRows: true, listEndIndicatorVisible: true }, 'end'],
  [{ hasRows: true }, undefined],
  [{ hasRows: false, isLoading: true, hasNextPage: true }, undefined],
  [{ hasRows: false, listEndIndicatorVisible: true }, undefined],
])('footer of %o is %s', (state, expected) => {
  expect(footerKind(state)).toBe(expected)
})
