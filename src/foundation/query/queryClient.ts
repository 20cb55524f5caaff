import { type Mutation, MutationCache, QueryClient } from '@tanstack/react-query'
import { isWorthRetry } from './isWorthRetry'

/** How long fetched data counts as fresh. */
export const FRESH_MS = 60_000
/** How long data stays in the cache after the last screen that uses it has been closed. */
const UNOBSERVED_MS = 300_000

/**
 * A sign-out clears the mutation cache. A mutation that is no longer cached then never settles, so that its
 * callbacks do not run for the next user.
 */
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
    // By default mutations wait for the network and would be sent long after the user has given up.
    mutations: { networkMode: 'always' },
  },
})
