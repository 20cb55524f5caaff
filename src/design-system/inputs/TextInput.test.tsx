import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Platform, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { HeaderSearch } from './HeaderSearch'
import { TextInput } from './TextInput'
import type { FieldHandle } from './useTextField'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const field = () => screen.getByTestId('field')
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

it('calls onChangeText once after a pause in typing, even if the caller re-renders', () => {
  const heard = jest.fn()
  const draw = () => <TextInput testID="field" debounceDuration={600} onChangeText={(text) => heard(text)} />
  const { rerender } = render(draw())
  for (const text of ['l', 'la', 'lan']) {
    fireEvent.changeText(field(), text)
    rerender(draw())
    wait(599)
  }
  expect(heard).not.toHaveBeenCalled()
  wait(1)
  expect(heard.mock.calls).toEqual([['lan']])
})

it.each([
  ['the clear button', () => fireEvent.press(screen.getByLabelText('Delete')), ''],
  ['a text set from outside', (handle: FieldHandle) => act(() => handle.setText('new')), 'new'],
])('cancels a pending onChangeText after %s', (_, replace, shown) => {
  const onChangeText = jest.fn()
  const ref = createRef<FieldHandle>()
  render(<TextInput ref={ref} testID="field" debounceDuration={600} onChangeText={onChangeText} />)
  fireEvent.changeText(field(), 'old')
  replace(ref.current!)
  wait(1000)
  expect(onChangeText).not.toHaveBeenCalled()
  expect(field().props.value).toBe(shown)
  expect(ref.current!.getText()).toBe(shown)
})

it('raises the limit for a longer text that was not typed, because Android would cut it', () => {
  const ref = createRef<FieldHandle>()
  render(<TextInput ref={ref} testID="field" maxLength={5} initValue="Thursday" />)
  fireEvent.changeText(field(), 'Thursda')
  expect(field().props.maxLength).toBe(8)
  act(() => ref.current!.setText('Mon'))
  expect(field().props.maxLength).toBe(5)
})

it('is not refilled by the correction that an iPhone accepts after the field was cleared', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const ref = createRef<FieldHandle>()
  render(<TextInput ref={ref} testID="field" initValue="see you tomorow" />)
  act(() => ref.current!.setText(''))
  const shown = ['tomorrow', '👍🏽', '👍🏽 ok'].map((text) => {
    fireEvent.changeText(field(), text)
    return field().props.value
  })
  expect(shown).toEqual(['', '👍🏽', '👍🏽 ok'])
})

it('shows no clear button with a suffix, in a text area or in an empty field', () => {
  render(
    <>
      <TextInput value="a" suffix={<View />} />
      <TextInput value="a" areaText />
      <TextInput />
    </>,
  )
  expect(screen.queryByLabelText('Delete')).toBeNull()
})

it('HeaderSearch reports every change at once, and the last text after a pause', () => {
  const atOnce = jest.fn()
  const later = jest.fn()
  const frame = { x: 0, y: 0, width: 375, height: 812 }
  const insets = { top: 0, right: 0, bottom: 0, left: 0 }
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <HeaderSearch inputProps={{ testID: 'field' }} onTextChange={atOnce} onTextChangeDebounce={later} />
    </SafeAreaProvider>,
  )
  for (const text of ['a', 'ab']) {
    fireEvent(field(), 'change', { nativeEvent: { text } })
    fireEvent.changeText(field(), text)
  }
  expect(atOnce.mock.calls).toEqual([['a'], ['ab']])
  wait(600)
  expect(later.mock.calls).toEqual([['ab']])
})
