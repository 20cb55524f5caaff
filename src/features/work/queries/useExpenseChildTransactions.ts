import { keepPreviousData } from '@tanstack/react-query'
import { ExpenseApi } from '@/features/expense'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { usePages } from '@/foundation/query/usePages'

const PAGE_SIZE = 10

/** The bills of an expense. Sends no request without an id. */
export const useExpenseChildTransactions = (transactionId?: string) =>
  usePages({
    queryKey: workQueryKeys.expenseChildTransactions(transactionId ?? '').queryKey,
    queryFn: async ({ pageParam }) => {
      const query = { transactionId: Number(transactionId), page: pageParam, size: PAGE_SIZE }
      const { data } = await ExpenseApi.getChildTransByParent(query)
      // A refusal must fail: it would look like an expense without bills, whose list can be null.
      if (!data.data && (data.data === undefined || data.error)) throw new Error('No list of bills')
      return data
    },
    enabled: Boolean(transactionId),
    placeholderData: keepPreviousData,
    refetchOnMount: 'always',
    retry: 3,
  })
