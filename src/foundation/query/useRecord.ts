import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { useCallback } from 'react'
import { isMissing } from '@/foundation/http/isMissing'
import { isLost, isUnknown } from './lostOrUnknown'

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
    ...options,
    ...(known && { initialData: known, initialDataUpdatedAt: 0 }),
  })
  const { data, error, isError, isFetching, refetch } = query
  const isMissed = isError && isMissing(error)
  const record = isMissed ? undefined : data
  return {
    ...query,
    record,
    /** Nobody knows yet. */
    isWaiting: !record && (isUnknown(query) || isFetching),
    isGone: isMissed && !isFetching,
    /** The last request could not be answered; `record` is what was known before, if anything was. */
    isFailed: !isMissed && isLost(query),
    refresh: useCallback(() => void refetch(), [refetch]),
  }
}
