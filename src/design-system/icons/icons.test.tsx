import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Icon } from './Icon'
import { SearchIcon } from './SearchIcon'

test('an icon found by name is drawn in its colour and size; an unknown name draws nothing', async () => {
  const { toJSON, rerender } = render(<Icon name="SearchIcon" width={20} color="#123456" />)
  const byName = toJSON()
  expect(byName).toMatchObject({ props: { width: 20, height: 20 } })
  rerender(<SearchIcon width={20} stroke="#123456" />)
  expect(toJSON()).toEqual(byName)
  rerender(<Icon name="toString" />)
  await act(async () => undefined)
  expect(toJSON()).toBeNull()
})

test('an icon with a press handler is a button', () => {
  const onPress = jest.fn()
  render(<SearchIcon onPress={onPress} accessibilityLabel="Search" />)
  fireEvent.press(screen.getByRole('button', { name: 'Search' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})
