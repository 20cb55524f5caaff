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

test('an interrupted long text does not replace what another user has saved meanwhile', () => {
  const typed = 'Be polite. Rhyme.'
  renderHook(() => useInterruptedInput('rules', { rules: 'Be polite.' }, () => ({ rules: typed }))).unmount()
  const offered = (rules: string) => withInterruptedInput('rules', { rules }, ['rules']).rules
  expect(offered('Be polite.')).toBe(typed)
  expect(offered('Be brief.')).toBe(`Be brief.\n\n${typed}`)
  expect(offered(typed)).toBe(typed)
})
