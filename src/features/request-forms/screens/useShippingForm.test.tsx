import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { useFieldArray } from 'react-hook-form'
import { WorkApi, WorkServices } from '@/features/work'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { useShippingForm } from './useShippingForm'

jest.mock('@/foundation/query/useRefetchOnFocus', () => ({ useRefetchOnFocus: jest.fn() }))

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
const requestTo = (address: string) => ({
  senderInfo: { name: 'Linh', tel: '0901234567', siteID: 'hcm' },
  shippingDetails: { carrier: 'sao-mai', payerShipping: 'sender', shippingMethod: 'road_transport' },
  additionalServices: ['bubble_wrapping', 'wooden_crating'],
  recipientsInfo: [{ name: 'Lan', address }],
})

test('a refetched parcel request updates all of the form except what the user has changed', async () => {
  jest.spyOn(WorkApi, 'getDomesticShippingInfos').mockResolvedValue({ data: {} } as never)
  const ask = jest.spyOn(WorkServices, 'getDomesticShippingDetailById')
  ask.mockResolvedValue(requestTo('Hanoi'))
  const { result, unmount } = renderHook(
    () => {
      const { form, isDirty } = useShippingForm(7)
      return { form, isDirty, ...useFieldArray({ control: form.control, name: 'listRecipientInfo' }) }
    },
    { wrapper },
  )
  const recipients = () => result.current.form.getValues('listRecipientInfo')
  await waitFor(() => expect(recipients()).toEqual([{ name: 'Lan', address: 'Hanoi' }]))
  expect(result.current.isDirty).toBe(false)

  act(() => result.current.update(0, { name: 'Lan Anh', address: 'Hanoi' }))
  const { queryKey } = workQueryKeys.shippingFormByTask(7)
  ask.mockResolvedValue(requestTo('Hue'))
  await act(() => queryClient.refetchQueries({ queryKey, stale: true }))
  await waitFor(() => expect(recipients()).toEqual([{ name: 'Lan Anh', address: 'Hue' }]))
  expect(result.current.isDirty).toBe(true)
  unmount()
  queryClient.clear()
})
