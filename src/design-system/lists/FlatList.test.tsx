import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FlatList, type FlatListProps } from './FlatList'

jest.mock('@legendapp/list/react-native', () => ({ LegendList: require('react-native').FlatList }))

const list = (props: Partial<FlatListProps<string>>) => (
  <FlatList data={[]} renderItem={({ item }) => <Text>{item}</Text>} {...props} />
)
const rows = { data: ['one', 'two'], listEndIndicatorVisible: true }
const skeleton = { isLoading: true, ListSkeletonComponent: <Text>skeleton</Text> }
const END = "You're all caught up!"

test.each<[string, Partial<FlatListProps<string>>, string[], string[]]>([
  ['the first page loads', skeleton, ['skeleton'], [END]],
  ['it is empty', { listEndIndicatorVisible: true }, [END], ['skeleton']],
  ['there are no rows at all', { data: undefined }, [END], []],
  [
    'the caller has its own empty view',
    { ...skeleton, ListEmptyComponent: <Text>own</Text> },
    ['own'],
    ['skeleton'],
  ],
  ['all pages are there', rows, ['one', 'two', END], []],
  [
    'the caller has its own footer',
    { ...rows, ListFooterComponent: <Text>own</Text> },
    ['two', 'own'],
    [END],
  ],
  [
    'a record is missing',
    {
      data: [null as never, 'two'],
      keyExtractor: (row) => row.trim(),
      renderItem: ({ item }) => <Text>{item ?? 'missing'}</Text>,
    },
    ['missing', 'two'],
    [],
  ],
  ['the caller wants no footer', { ...rows, ListFooterComponent: null }, ['two'], [END]],
])('what a list shows when %s', (_, props, present, absent) => {
  render(list(props))
  for (const text of present) expect(screen.getAllByText(text)).toHaveLength(1)
  for (const text of absent) expect(screen.queryByText(text)).toBeNull()
})

test('a changed emptyListMessage replaces the old message', () => {
  render(list({ emptyListMessage: 'general.noResultWereFound' }))
  screen.rerender(list({ emptyListMessage: 'general.dataNotAvailable' }))
  expect(screen.queryByText('No results were found')).toBeNull()
  expect(screen.getByText('Data not available')).toBeTruthy()
})
