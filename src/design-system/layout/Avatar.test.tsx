import { fireEvent, render, screen } from '@testing-library/react-native'
import { Avatar } from './Avatar'

jest.mock('@/design-system/assets/images', () => ({ images: { avatar: 'default' } }))
jest.mock('./Picture', () => ({ Picture: jest.requireActual('react-native').Image }))

it('shows the default picture after a failed load, until the URL changes', () => {
  const { rerender } = render(<Avatar source={{ uri: 'broken' }} testID="avatar" />)
  const source = () => screen.getByTestId('avatar').props.source
  expect(source()).toEqual({ uri: 'broken' })

  fireEvent(screen.getByTestId('avatar'), 'error')
  expect(source()).toBe('default')
  rerender(<Avatar source={{ uri: 'broken' }} testID="avatar" />)
  expect(source()).toBe('default')

  rerender(<Avatar source={{ uri: 'next' }} testID="avatar" />)
  expect(source()).toEqual({ uri: 'next' })
})
