import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { keyOrText } from '@/i18n/textKeys'
import { Button } from './Button'
import { formatCount } from './formatCount'

jest.mock('@/i18n/i18n', () => ({
  i18n: { language: 'en', on: () => {}, off: () => {}, exists: () => true, t: (key: string) => `t:${key}` },
}))
jest.mock('@/design-system/assets/LottieView', () => ({ LottieView: () => null }))
jest.mock('@/design-system/assets/lotties', () => ({ lotties: {} }))

const Trailing = () => <Text>end</Text>

it.each([
  ['enabled', {}, 1],
  ['disabled', { disabled: true }, 0],
  ['busy', { isLoading: true }, 0],
])('handles presses only while enabled: %s', (_, props, presses) => {
  const onPress = jest.fn()
  render(<Button label="Save" testID="save" onPress={onPress} {...props} />)
  fireEvent.press(screen.getByTestId('save'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

it('shows the pressed state after 100 ms', () => {
  jest.useFakeTimers()
  const onPressIn = jest.fn()
  render(<Button.Text label="More" testID="more" onPressIn={onPressIn} />)
  const button = screen.getByTestId('more')
  fireEvent(button, 'responderGrant', {
    persist: () => {},
    nativeEvent: {},
    currentTarget: { measure: () => {} },
    dispatchConfig: { registrationName: 'onResponderGrant' },
  })
  act(() => jest.advanceTimersByTime(99))
  expect(onPressIn).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(1))
  expect(onPressIn).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

it('prefers the key on a button and the ready label on a text button', () => {
  render(
    <>
      <Button label="ready" multilangLabel={keyOrText('key')} />
      <Button.Text label="ready" multilangLabel={keyOrText('key')} />
    </>,
  )
  expect(screen.getByText('t:key')).toBeOnTheScreen()
  expect(screen.getByText('ready')).toBeOnTheScreen()
})

it('the send button stops a running answer even while disabled', () => {
  const onPress = jest.fn()
  render(<Button.SendChatAIBoxButton disabled isLoading onPress={onPress} testID="send" />)
  fireEvent.press(screen.getByTestId('send'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

it('a press on the trailing part reaches the row unless onPressTrailing is given', () => {
  const row = jest.fn()
  const trailing = jest.fn()
  const { rerender } = render(<Button.Shortcut onPress={row} Trailing={Trailing} />)
  fireEvent.press(screen.getByText('end'))
  expect(row).toHaveBeenCalledTimes(1)

  rerender(<Button.Shortcut onPress={row} Trailing={Trailing} onPressTrailing={trailing} />)
  fireEvent.press(screen.getByText('end'))
  expect(row).toHaveBeenCalledTimes(1)
  expect(trailing).toHaveBeenCalledTimes(1)
})

it.each([
  [99, 2, 99],
  [100, 2, '99+'],
  ['12', 1, '12'],
  [12, 1, '9+'],
  [1000, undefined, 1000],
])('shows a count of %p with %p digits as %p', (count, digits, shown) => {
  expect(formatCount(count, digits)).toBe(shown)
})
