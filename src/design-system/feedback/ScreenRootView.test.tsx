import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text, TextInput } from 'react-native'
import { network } from '@/platform/network'
import { ScreenRootView, type ScreenRootViewProps } from './ScreenRootView'

jest.mock('@/design-system/assets/LottieView', () => ({ LottieView: () => null }))
jest.mock('@/platform/network', () => ({ network: { subscribe: jest.fn() } }))

let report: (isConnected: boolean | null) => void = () => {}
jest.mocked(network.subscribe).mockImplementation((listener) => {
  report = listener
  return () => {}
})

const Failure = () => <Text>failure</Text>
const views = { content: 'content', failure: 'failure', offline: 'No internet connection.' }

const shown = () =>
  Object.entries(views)
    .filter(([, text]) => screen.queryByText(text))
    .map(([name]) => name)

const show = (props: Partial<ScreenRootViewProps>, isConnected: boolean | null) => {
  render(
    <ScreenRootView {...props}>
      <Text>content</Text>
    </ScreenRootView>,
  )
  act(() => report(isConnected))
}

test.each<[string, Partial<ScreenRootViewProps>, boolean | null, string]>([
  ['the content while the connection is not known', {}, null, 'content'],
  ['the offline view instead of the error view', { isError: true, ErrorView: Failure }, false, 'offline'],
  ['the error view while connected', { isError: true, ErrorView: Failure }, true, 'failure'],
  ['the content when there is no view for the error', { isError: true }, true, 'content'],
  ['the content without an error', { ErrorView: Failure }, true, 'content'],
  ['the content of a screen that works offline', { showInternetOffScreen: false }, false, 'content'],
])('shows %s', (_, props, isConnected, expected) => {
  show(props, isConnected)
  expect(shown()).toEqual([expected])
})

test('the Refresh button is shown only with an onRefresh callback', () => {
  show({}, false)
  expect(screen.queryByText('Refresh')).toBeNull()
  const onRefresh = jest.fn()
  show({ onRefresh }, false)
  fireEvent.press(screen.getByText('Refresh'))
  expect(onRefresh).toHaveBeenCalledWith()
})

function Form() {
  const [text, setText] = useState('')
  return <TextInput testID="input" value={text} onChangeText={setText} />
}

test('typed text is kept during a loss of connection', () => {
  render(
    <ScreenRootView>
      <Form />
    </ScreenRootView>,
  )
  act(() => report(true))
  fireEvent.changeText(screen.getByTestId('input'), 'half a post')
  act(() => report(false))
  expect(screen.queryByTestId('input')).toBeNull()
  // An iPhone would remove the field and its keyboard.
  expect(JSON.stringify(screen.toJSON())).not.toContain('"display":"none"')
  act(() => report(true))
  expect(screen.getByTestId('input').props.value).toBe('half a post')
})
