import { createHttpClient } from './createHttpClient'
import { refusePage } from './refusePage'

/** Resolves with the whole response, even if its body contains an error. Callers must check for that. */
export const networkBuilder = createHttpClient((response) => {
  refusePage(response.data)
  return response
})
