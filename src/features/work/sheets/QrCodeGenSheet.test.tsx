import { act, render, screen } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { hideBottomSheet, showActionStatus } from '@/overlays/hosts/calls'
import { WorkServices } from '../services/WorkServices'
import { QrCodeGenSheet } from './QrCodeGenSheet'

jest.mock('@/overlays/hosts/calls', () => ({ hideBottomSheet: jest.fn(), showActionStatus: jest.fn() }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('an expired QR code is renewed by a single request, and a failed renewal closes the sheet', async () => {
  let answer = (_value: string) => {}
  let refuse = () => {}
  const ask = jest.spyOn(WorkServices, 'getValueQRCode').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answer = resolve
        refuse = () => reject(new Error('refused'))
      }),
  )
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <QrCodeGenSheet id="7" valueQRCode="first" />
    </SafeAreaInsetsContext>,
  )
  const after = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  const text = () => screen.getByText(/is valid for/)
  await after(50)
  expect(text()).toHaveTextContent(/ 70 seconds/)

  // The phone has slept: the clock is a minute ahead, but the timer did not run.
  jest.setSystemTime(Date.now() + 60_000)
  await after(1)
  expect(text()).toHaveTextContent(/ 9 seconds/)
  await after(15)
  expect(text()).toHaveTextContent(/ 0 seconds/)
  expect(ask).toHaveBeenCalledTimes(1)
  await act(async () => answer('second'))
  expect(text()).toHaveTextContent(/ 120 seconds/)

  await after(120)
  await act(async () => refuse())
  expect(hideBottomSheet).toHaveBeenCalledTimes(1)
  await after(1)
  expect(showActionStatus).toHaveBeenCalledWith(expect.objectContaining({ status: 'fail' }))
  expect(ask).toHaveBeenCalledTimes(2)
})
