import { type Mutation, MutationCache, QueryClient } from '@tanstack/react-query'
import { isWorthRetry } from './isWorthRetry'

/** How long fetched data counts as fresh. */
export const FRESH_MS = 60_000
/** How long data stays after the last screen that showed it has gone. */
const UNOBSERVED_MS = 300_000

/** What was sent before a sign-out, which empties the cache, never comes back: its answer is not for the next person. */
const onlyWhileCached = (mutation: Mutation<unknown, unknown, unknown>) =>
  mutationCache.has(mutation) ? undefined : new Promise(() => undefined)

const mutationCache: MutationCache = new MutationCache({
  onSuccess: (_data, _variables, _context, mutation) => onlyWhileCached(mutation),
  onError: (_error, _variables, _context, mutation) => onlyWhileCached(mutation),
})

/** The one cache of server lists and details. */
export const queryClient = new QueryClient({
  mutationCache,
  defaultOptions: {
    queries: { staleTime: FRESH_MS, gcTime: UNOBSERVED_MS, retry: isWorthRetry },
    // Waiting for the network, they would be sent long after the person has given up.
    mutations: { networkMode: 'always' },
  },
})
