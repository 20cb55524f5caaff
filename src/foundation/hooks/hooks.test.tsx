import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { onBackPress } from '@/platform/back-button'
import { useBackHandler } from './useBackHandler'
import { useGlobalAnimatedKeyboard } from './useGlobalAnimatedKeyboard'
import { useScreenFrameStable } from './useScreenFrameStable'

jest.mock('@/platform/back-button', () => ({ onBackPress: jest.fn() }))

test('useBackHandler lets a back press through for true and consumes it for false', () => {
  const remove = jest.fn()
  const register = jest.mocked(onBackPress).mockReturnValue(remove)
  const { rerender, unmount } = renderHook(
    ({ mayLeave }: { mayLeave: boolean }) => useBackHandler(() => mayLeave, [mayLeave]),
    { initialProps: { mayLeave: true } },
  )
  const isConsumed = () => register.mock.lastCall?.[0]()
  expect(isConsumed()).toBe(false)
  rerender({ mayLeave: false })
  expect(isConsumed()).toBe(true)
  unmount()
  expect(remove).toHaveBeenCalledTimes(2)
})

test('useBackHandler ignores a back press while its screen is not focused', () => {
  const register = jest.mocked(onBackPress).mockReturnValue(jest.fn())
  let isFocused = true
  const navigation = { isFocused: () => isFocused } as never
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
  )
  renderHook(() => useBackHandler(() => false), { wrapper })
  const isConsumed = () => register.mock.lastCall?.[0]()
  expect(isConsumed()).toBe(true)
  isFocused = false
  expect(isConsumed()).toBe(false)
})

test('useScreenFrameStable returns true once the transition of the screen has ended', () => {
  let end = () => {}
  const stopListening = jest.fn()
  const navigation = {
    addListener: (_: 'transitionEnd', listener: () => void) => {
      end = listener
      return stopListening
    },
  }
  const { result, unmount } = renderHook(() => useScreenFrameStable(navigation))
  expect(result.current).toBe(false)
  act(() => end())
  expect(result.current).toBe(true)
  unmount()
  expect(stopListening).toHaveBeenCalled()
})

test('useGlobalAnimatedKeyboard throws a clear error without its provider', () => {
  const quiet = jest.spyOn(console, 'error').mockImplementation()
  expect(() => renderHook(() => useGlobalAnimatedKeyboard())).toThrow(
    'Please wrap `KeyboardAnimatedProvider` in your root view!!!',
  )
  quiet.mockRestore()
})
