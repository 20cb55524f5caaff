import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { translate } from '@/design-system/text/translate'
import { queryClient } from '@/foundation/query/queryClient'
import { i18n } from '@/i18n/i18n'
import { EFormService } from '../services/EFormService'
import { useRequestedDays } from './useRequestedDays'

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
const DATE = { from: '2026-03-03', to: '2026-03-04' }
const getSchedule = jest.spyOn(EFormService, 'getSchedule')
const answer = (data: Record<string, string>, errorMessage = '') =>
  getSchedule.mockResolvedValueOnce({ data, errorMessage })

// Notifies the hook synchronously, so that each response is rendered before the test checks it.
beforeAll(() => notifyManager.setScheduler((tell) => tell()))
afterEach(() => queryClient.clear())

test('changed days survive a failed refresh and a refresh that returns the same days', async () => {
  const onArrived = jest.fn()
  answer({ '2026-03-03': 'full' })
  const { result, unmount } = renderHook(() => useRequestedDays(DATE, undefined, onArrived), { wrapper })
  await waitFor(() => expect(onArrived).toHaveBeenCalledTimes(1))
  const refresh = () => act(async () => void (await result.current.refetch()))

  answer({}, translate('general.somethingWentWrong'))
  await refresh()
  expect(result.current).toMatchObject({ areCurrent: true, isLost: false })
  answer({}, 'Already registered')
  await refresh()
  expect(result.current).toMatchObject({ areCurrent: false, refusal: 'Already registered' })
  answer({ '2026-03-03': 'full' })
  await refresh()
  expect(result.current.areCurrent).toBe(true)
  expect(onArrived).toHaveBeenCalledTimes(1)

  // On the first start, the language of the account is applied at the same time as the response.
  answer({}, 'Already registered')
  answer({}, 'Đã đăng ký')
  await act(async () => {
    await result.current.refetch()
    await i18n.changeLanguage('vi')
  })
  await waitFor(() => expect(result.current.refusal).toBe('Đã đăng ký'))
  unmount()
  await i18n.changeLanguage('en')
})
