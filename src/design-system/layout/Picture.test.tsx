import { render } from '@testing-library/react-native'
import { Picture } from './Picture'

jest.mock('expo-image', () => ({ Image: 'Image' }))

// `expo-image` keeps the previous picture until the next one has loaded, unless its `recyclingKey` changes.
test('a list row that is recycled for another record does not show its previous picture', () => {
  const { rerender, UNSAFE_getByType: find } = render(<Picture />)
  const keys = ['an.png', 'an.png', 'binh.png', 42].map((source) => {
    rerender(<Picture source={source} />)
    return find('Image' as any).props.recyclingKey
  })
  expect(keys).toEqual(['an.png', 'an.png', 'binh.png', '42'])
})
