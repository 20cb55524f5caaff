import { QueryClient } from '@tanstack/react-query'

/** How long fetched data counts as fresh. */
export const FRESH_MS = 60_000
/** How long data stays after the last screen that showed it has gone. */
const UNOBSERVED_MS = 300_000

/** The one cache of server lists and details. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { staleTime: FRESH_MS, gcTime: UNOBSERVED_MS } },
})
