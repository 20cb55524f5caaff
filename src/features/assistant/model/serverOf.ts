import { toGenerator } from 'mobx-state-tree'
import { isMissing } from '@/foundation/http/isMissing'
import type { AssistantStateInstance } from './assistantState'

type Session = Pick<AssistantStateInstance, 'session'>

/**
 * Returns a promise that never settles if the user has signed out meanwhile, so that the waiting action does
 * not continue.
 */
export function whileSignedIn<T>(self: Session, work: Promise<T>): Promise<T> {
  const { session } = self
  return new Promise((resolve, reject) => {
    work.then(
      (value) => self.session === session && resolve(value),
      (error) => self.session === session && reject(error),
    )
  })
}

/** The server does not have the record, or no longer. Errors of streams contain the status only as text. */
export const isUnknown = (error: any) => isMissing(error) || error?.message === 'HTTP 404'

/** Waits for a request in an action of the store: `yield* server(AiChatbotServices.getArtifacts(1))`. */
export const serverOf =
  (self: Session) =>
  // With another return type, generators that wait for results of several types do not compile.
  <T>(request: Promise<T>): Generator<Promise<T>, T, any> =>
    toGenerator(whileSignedIn(self, request))
