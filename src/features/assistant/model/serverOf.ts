import { toGenerator } from 'mobx-state-tree'
import { isMissing } from '@/foundation/http/isMissing'
import { AiChatbotServices } from '../services/AiChatbotServices'
import type { AssistantStateInstance } from './assistantState'

type Session = Pick<AssistantStateInstance, 'session'>
type Calls = {
  [Name in keyof typeof AiChatbotServices as (typeof AiChatbotServices)[Name] extends (
    ...args: any[]
  ) => Promise<unknown>
    ? Name
    : never]: (typeof AiChatbotServices)[Name]
}

/**
 * Waits only for as long as the same person is signed in: what was asked for before a sign-out never comes back,
 * and the operation that waits for it goes no further.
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

/** The server does not know the record, or does not any more. Streams name their status in words alone. */
export const isUnknown = (error: any) => isMissing(error) || error?.message === 'HTTP 404'

/** The service calls for operations of the store: `yield* server('getArtifacts', 1)`. */
export const serverOf =
  (self: Session) =>
  <Name extends keyof Calls>(name: Name, ...args: Parameters<Calls[Name]>) => {
    const call = AiChatbotServices[name] as (...args: unknown[]) => ReturnType<Calls[Name]>
    return toGenerator(whileSignedIn(self, call(...args) as Promise<Awaited<ReturnType<Calls[Name]>>>))
  }
