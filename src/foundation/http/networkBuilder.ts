import { createHttpClient } from './createHttpClient'

/** Resolves with the whole response, even if its body contains an error. Callers must check for that. */
export const networkBuilder = createHttpClient((response) => response)
