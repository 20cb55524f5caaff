import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { useCallback } from 'react'
import { isMissing } from '@/foundation/http/isMissing'

const MOST_RETRIES = 3

type RecordOptions<Item> = Omit<
  UseQueryOptions<Item, Error, Item, QueryKey>,
  'select' | 'initialData' | 'initialDataUpdatedAt' | 'placeholderData'
> & {
  /** What a list already tells of it. It stands at once, and stays when the rest cannot be had. */
  known?: () => Item | undefined
}

/**
 * One record of the server: the options and the result of `useQuery`, and what has become of it. `record` outlives a
 * refresh that has failed, but not a record that is gone. Each visit asks for it anew.
 */
export function useRecord<Item>({ known, ...options }: RecordOptions<Item>) {
  const query = useQuery<Item, Error, Item, QueryKey>({
    refetchOnMount: 'always',
    retry: (failures, error) => !isMissing(error) && failures < MOST_RETRIES,
    ...options,
    ...(known && { initialData: known, initialDataUpdatedAt: 0 }),
  })
  const { data, error, isError, isFetching, refetch } = query
  const isLost = isError && isMissing(error)
  const record = isLost ? undefined : data
  return {
    ...query,
    record,
    /** Nobody knows yet. */
    isWaiting: !record && (query.isPending || isFetching),
    isGone: isLost && !isFetching,
    /** The last request could not be answered; `record` is what was known before, if anything was. */
    isFailed: isError && !isLost && !isFetching,
    refresh: useCallback(() => void refetch(), [refetch]),
  }
}
