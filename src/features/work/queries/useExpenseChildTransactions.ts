import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query'
import { ExpenseApi } from '@/features/expense'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { nextPage } from './pagedTasks'

const PAGE_SIZE = 10

/** The bills of an expense; idle without its id. */
export const useExpenseChildTransactions = (transactionId?: string) =>
  useInfiniteQuery({
    queryKey: workQueryKeys.expenseChildTransactions(transactionId ?? '').queryKey,
    initialPageParam: 0,
    queryFn: async ({ pageParam }) => {
      const query = { transactionId: Number(transactionId), page: pageParam, size: PAGE_SIZE }
      return (await ExpenseApi.getChildTransByParent(query)).data
    },
    getNextPageParam: (_last, pages) =>
      nextPage(pages.map(({ data = [], total }) => ({ received: data.length, total }))),
    enabled: Boolean(transactionId),
    placeholderData: keepPreviousData,
    refetchOnMount: 'always',
    retry: 3,
  })
