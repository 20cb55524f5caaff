import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { pressOption, searchOptions } from './filterSelection'
import { chosenAtOpening, isUnchanged, toggle } from './formSelection'
import { hiddenBehind } from './hiddenBehind'

const a: FilterOption = { id: 0, displayName: 'Lab' }
const b: FilterOption = { id: 1, displayName: 'ABC' }
const design = { id: 'abroad', displayName: 'Design' }

test('pressing filter options selects one, several or all of them', () => {
  const pressAll = (isMultiSelect: boolean, ...pressed: FilterOption[]) =>
    pressed.reduce((selection, option) => pressOption(selection, option, isMultiSelect), [
      ALL_TAG,
    ] as FilterOption[])

  expect(pressAll(true, a, b)).toEqual([a, b])
  expect(pressAll(true, a, b, a)).toEqual([b])
  expect(pressAll(true, a, a)).toEqual([])
  expect(pressAll(true, a, b, ALL_TAG)).toEqual([ALL_TAG])
  expect(pressAll(false, a, b, b)).toEqual([b])
})

test('the filter search matches labels and string ids', () => {
  expect(searchOptions([a, design, b], 'aB')).toEqual([a, design, b])
  expect(searchOptions([a, { ...design, id: 7 }, b], 'ab')).toEqual([a, b])
})

test('a form selection starts with the current values and detects changes', () => {
  const id = ({ id: itemId }: FilterOption) => itemId
  expect(chosenAtOpening([undefined], true, id)).toEqual([])
  expect(chosenAtOpening([null, a, b], false, id)).toEqual([0])
  const opened = chosenAtOpening([a, b], true, id)
  expect(isUnchanged(opened, toggle(opened, 0))).toBe(false)
  expect(isUnchanged(opened, toggle(toggle(opened, 0), 0))).toBe(true)
})

test('an input counts as hidden if a footer covers at least 30 percent of its height', () => {
  const input = { y: 100, height: 50 }
  expect(hiddenBehind(136, input)).toBeUndefined()
  expect(hiddenBehind(135, input)).toBe(15)
  expect(hiddenBehind(400, input)).toBeUndefined()
})
