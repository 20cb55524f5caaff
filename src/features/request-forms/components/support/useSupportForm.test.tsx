import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { supportLookups } from '@/features/contacts-support'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { useSupportForm } from './useSupportForm'

const item = (id: number) => ({ id, multilangContent: {} as never, cateType: `${id}` })
const category = (id: number) => ({ ...item(id), serviceId: 1, serviceName: 'IT' })

const lookups = {
  getCategories: jest.spyOn(supportLookups, 'getCategories').mockResolvedValue([1, 2, 3].map(category)),
  getSubCategories: jest
    .spyOn(supportLookups, 'getSubCategories')
    .mockImplementation(async ({ cateId }) => (Number(cateId) === 2 ? [] : [11, 12].map(item))),
  getRequestTypes: jest.spyOn(supportLookups, 'getRequestTypes').mockResolvedValue([21, 22].map(item)),
}
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)

afterEach(() => queryClient.clear())

test('the current choices survive changed lists, and the ids from a link are used only once', async () => {
  const { result } = renderHook(
    () => {
      const support = useSupportForm('support', { cateId: 2, subCateId: 12, requestTypeId: 22 })
      for (const name of ['category', 'subCategory', 'requestType'] as const) support.form.register(name)
      return support
    },
    { wrapper },
  )
  const chosen = () => {
    const { category: first, subCategory, requestType } = result.current.form.getValues()
    return [first?.id, subCategory?.id, requestType?.id]
  }
  const pick = (id: number) =>
    act(async () => {
      result.current.form.setValue('category', category(id))
      result.current.restart(category(id))
    })
  const { queryKey } = eformQueryKeys.categories('support')
  await waitFor(() => expect(chosen()).toEqual([2, undefined, 22]))

  lookups.getCategories.mockRejectedValueOnce(new Error('offline'))
  await act(() => queryClient.refetchQueries({ queryKey }))
  await act(async () => void queryClient.setQueryData(queryKey, [4, 1, 2, 3].map(category)))
  expect(chosen()).toEqual([2, undefined, 22])

  // The first list of subcategories uses the id from the link. The id of the request type was used before.
  await pick(3)
  await waitFor(() => expect(chosen()).toEqual([3, 12, 21]))
  // Picking the same category again changes nothing.
  await pick(3)
  expect(chosen()).toEqual([3, 12, 21])
  await pick(1)
  await waitFor(() => expect(chosen()).toEqual([1, 11, 21]))

  await act(async () => void queryClient.setQueryData(queryKey, [4, 3].map(category)))
  await waitFor(() => expect(chosen()[0]).toBe(4))
})
