import { toGenerator } from 'mobx-state-tree'
import { isMissing } from '@/foundation/http/isMissing'
import { whileSignedIn } from '@/foundation/state/session'

/** The server does not have the record, or no longer. Errors of streams contain the status only as text. */
export const isUnknown = (error: any) => isMissing(error) || error?.message === 'HTTP 404'

/** Waits for a request in an action of the store: `yield* server(AiChatbotServices.getArtifacts(1))`. */
export const server = <T>(request: Promise<T>): Generator<Promise<T>, T, any> =>
  // With another return type, generators that wait for results of several types do not compile.
  toGenerator(whileSignedIn(request))
