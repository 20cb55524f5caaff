import { createHttpClient } from './createHttpClient'

/** Resolves the whole answer, also one whose body tells of an error: callers look for themselves. */
export const networkBuilder = createHttpClient((response) => response)
