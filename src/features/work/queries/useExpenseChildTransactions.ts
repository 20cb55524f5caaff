import { keepPreviousData } from '@tanstack/react-query'
import { ExpenseApi, rowsOf } from '@/features/expense'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { usePages } from '@/foundation/query/usePages'

const PAGE_SIZE = 10

/** The bills of an expense. Sends no request without an id. */
export const useExpenseChildTransactions = (transactionId?: string) =>
  usePages({
    queryKey: workQueryKeys.expenseChildTransactions(transactionId ?? '').queryKey,
    queryFn: async ({ pageParam }) => {
      const query = { transactionId: Number(transactionId), page: pageParam, size: PAGE_SIZE }
      const { data: answer } = await ExpenseApi.getChildTransByParent(query)
      return { ...answer, data: rowsOf(answer) }
    },
    enabled: Boolean(transactionId),
    placeholderData: keepPreviousData,
    refetchOnMount: 'always',
    retry: 3,
  })
