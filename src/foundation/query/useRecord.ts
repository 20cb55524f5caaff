import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { useCallback } from 'react'
import { isMissing } from '@/foundation/http/isMissing'
import { isLost, isUnknown } from './lostOrUnknown'

type RecordOptions<Item> = Omit<
  UseQueryOptions<Item, Error, Item, QueryKey>,
  'select' | 'initialData' | 'initialDataUpdatedAt' | 'placeholderData'
> & {
  /** The part of the record that a list has already loaded. Shown at once, and kept if the request fails. */
  known?: () => Item | undefined
}

/**
 * One record of the server: the options and result of `useQuery`, plus the state of the record. `record`
 * stays after a failed refresh, but not if the server reports that it no longer exists. Reloads on every
 * mount.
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
    /** There is no record to show yet, and a request is in flight. */
    isWaiting: !record && (isUnknown(query) || isFetching),
    isGone: isMissed && !isFetching,
    /** The last request failed. `record` is the data from before, if there was any. */
    isFailed: !isMissed && isLost(query),
    refresh: useCallback(() => void refetch(), [refetch]),
  }
}
