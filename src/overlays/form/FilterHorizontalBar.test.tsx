import { render, screen } from '@testing-library/react-native'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { FilterHorizontalBar } from './FilterHorizontalBar'

const open = { id: 'open', displayName: 'work.open' }
const other = { id: 'other', displayName: 'work.others' }
const draw = (currentOption: FilterOption[], sectionHolder?: string) =>
  render(<FilterHorizontalBar data={[{ title: '', sectionHolder, currentOption, currentOptionList: [] }]} />)

it.each([
  ['everything', [ALL_TAG], 'work.status', ['Status'], false],
  ['everything, unnamed', [ALL_TAG], undefined, ['All'], false],
  ['one option', [open], 'work.status', ['Open'], true],
  ['several options', [open, other], 'work.status', ['Status', '2'], true],
  ['several options, unnamed', [open, other], undefined, ['Open', '2'], true],
])(
  'a filter chip shows the filter name, the option or the number of options: %s chosen',
  (_, chosen, holder, texts, isChosen) => {
    draw(chosen, holder)
    for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen()
    expect(screen.getByRole('button', { selected: isChosen })).toBeOnTheScreen()
  },
)

it('a filter without a current option has no chip', () => {
  draw([], 'work.status')
  expect(screen.queryByRole('button')).toBeNull()
})
