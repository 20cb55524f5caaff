import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { computed } from 'mobx'
import { type ComponentType, createRef, type Ref } from 'react'
import { Keyboard } from 'react-native'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { DOUBLE_TAP_MS } from '@/foundation/hooks/usePressBeside'
import { tapGuard } from '@/platform/second-tap'
import { PortalHost, PortalProvider } from '../hosts/portal'
import type { ActionSheetHost, AlertHost, SnackBarHost } from '../hosts/types'
import { ActionSheet } from './ActionSheet'
import { AlertModal } from './AlertModal'
import { SheetContainer } from './SheetContainer'
import { SnackBarModal } from './SnackBarModal'

jest.mock('@/foundation/hooks/useCustomInset', () => ({ useCustomInset: () => ({ bottom: 10 }) }))
let mockKeyboardHeight = 0
jest.mock('../hosts/useKeyboardHeight', () => ({ useKeyboardHeight: () => mockKeyboardHeight }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

function mount<Host>(Component: ComponentType<{ ref: Ref<Host> }>) {
  const host = createRef<Host>()
  render(<Component ref={host} />)
  return host.current!
}

describe('snack bar', () => {
  const mountBar = () => {
    const bottomHeight = computed(() => 0)
    return mount<SnackBarHost>(({ ref }) => <SnackBarModal ref={ref} bottomHeightComputed={bottomHeight} />)
  }

  test('a second message replaces the first and is shown for its full duration', () => {
    const bar = mountBar()
    act(() => bar.show({ message: 'first' }))
    wait(2000)
    act(() => bar.show({ message: 'second' }))
    expect(screen.queryByText('first')).toBeNull()
    wait(2900)
    expect(screen.getByText('second')).toBeTruthy()
    wait(100 + 350)
    expect(screen.queryByText('second')).toBeNull()
  })

  test('a message shown while the previous one slides out stays visible', () => {
    const bar = mountBar()
    act(() => bar.show({ message: 'first' }))
    act(() => bar.hide())
    wait(200)
    act(() => bar.show({ message: 'second', autoDismiss: false }))
    wait(10_000)
    expect(screen.getByText('second')).toBeTruthy()
  })

  test('a message is also shown while the keyboard is open', () => {
    mockKeyboardHeight = 300
    const bar = mountBar()
    act(() => bar.show({ message: 'not sent' }))
    mockKeyboardHeight = 0
    expect(screen.getByText('not sent')).toBeTruthy()
  })

  test('an action hides its own message, not the one it shows', () => {
    const bar = mountBar()
    const undo = { label: 'Undo', onPress: () => bar.show({ message: 'undone' }) }
    act(() => bar.show({ message: 'moved', action: undo }))
    fireEvent.press(screen.getByText('Undo'))
    wait(1000)
    expect(screen.getByText('undone')).toBeTruthy()
  })
})

test('a button closes its dialog, but not another one that its handler has opened', () => {
  const dialog = mount<AlertHost>(AlertModal)
  const ask = () => dialog.show({ title: 'Sure?', rightBtnTitle: 'Yes' })
  act(() => dialog.show({ title: 'Delete?', rightBtnTitle: 'Delete', onPressRightBtn: ask }))
  fireEvent.press(screen.getByText('Delete'))
  expect(screen.getByText('Sure?')).toBeTruthy()
  fireEvent.press(screen.getByText('Yes'))
  expect(screen.queryByText('Sure?')).toBeNull()
})

describe('action sheet', () => {
  const log: string[] = []
  const say = (line: string) => () => void log.push(line)
  const open = (config: object) => {
    log.length = 0
    render(<SheetContainer config={config} onLeaving={say('leaves')} onGone={say('gone')} />)
  }

  test.each([
    ['a confirmation', { labelConfirm: 'Press', onConfirm: say('chosen') }, ['chosen', 'leaves', 'gone']],
    ['a cancellation', { labelCancel: 'Press', onCancel: say('chosen') }, ['chosen', 'leaves', 'gone']],
    ['an action', { actions: [{ label: 'Press', onPress: say('chosen') }] }, ['leaves', 'chosen', 'gone']],
  ])('%s runs its callbacks in order, and only once', (_name, config, order) => {
    open(config)
    fireEvent.press(screen.getByText('Press'))
    fireEvent.press(screen.getByText('Press'))
    wait(1000)
    expect(log).toEqual(order)
  })

  const mountSheet = () =>
    mount<ActionSheetHost>(({ ref }) => (
      <PortalProvider>
        <ActionSheet ref={ref} />
        <PortalHost name={PortalHostName.RootSheet} />
      </PortalProvider>
    ))

  test('an action sheet that is hidden while it waits for the keyboard to close does not open', () => {
    const keyboard = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true)
    const sheet = mountSheet()
    act(() => sheet.show({ labelConfirm: 'Discard' }))
    act(() => sheet.show({ labelConfirm: 'Discard' }))
    act(() => sheet.hide())
    wait(1000)
    expect(screen.queryByText('Discard')).toBeNull()
    keyboard.mockRestore()
  })

  test('an action sheet opened by a choice stays after the previous one has closed', () => {
    const sheet = mountSheet()
    const ask = () => sheet.show({ labelConfirm: 'Second' })
    act(() => sheet.show({ labelCancel: 'First', onCancel: ask }))
    wait(0)
    fireEvent.press(screen.getByText('First'))
    wait(1000)
    expect(screen.getByText('Second')).toBeTruthy()
  })

  test('the second tap of the double tap that opens a question does not answer it', () => {
    const ignoreTaps = jest.spyOn(tapGuard, 'ignoreTaps')
    open({ labelConfirm: 'Yes' })
    expect(ignoreTaps).toHaveBeenCalledWith(DOUBLE_TAP_MS)
    const dialog = mount<AlertHost>(AlertModal)
    for (const title of ['Leave the form?', 'Leave the form below it?']) {
      ignoreTaps.mockClear()
      act(() => dialog.show({ title, rightBtnTitle: 'Yes' }))
      expect(ignoreTaps).toHaveBeenCalledTimes(1)
    }
  })

  test('a tap outside closes the sheet without a choice, but not during the first 300 ms', () => {
    open({ onConfirm: say('chosen'), onCancel: say('chosen') })
    const pressBeside = () => fireEvent.press(screen.getByTestId('action-sheet-backdrop'))
    wait(200)
    pressBeside()
    expect(log).toEqual([])
    wait(100)
    pressBeside()
    wait(1000)
    expect(log).toEqual(['leaves', 'gone'])
  })
})
