import { renderHook } from '@testing-library/react-native'
import { endSession } from '@/foundation/state/session'
import { useInterruptedInput, withInterruptedInput } from './interruptedInput'

jest.mock('@/foundation/navigation/navigationService', () => ({ screenStaysInFront: () => () => false }))

test('interrupted input comes back, but never for the next user', () => {
  const empty = { note: '' }
  const typed = { note: 'For my eyes only' }
  const open = () => renderHook(() => useInterruptedInput('sheet', empty, () => typed))
  open().unmount()
  expect(withInterruptedInput('sheet', empty)).toEqual(typed)
  const sheet = open()
  endSession()
  sheet.unmount()
  expect(withInterruptedInput('sheet', empty)).toEqual(empty)
})
