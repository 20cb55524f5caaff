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

/** Calls a service from an action of the store: `yield* server('getArtifacts', 1)`. */
export const serverOf =
  (self: Session) =>
  <Name extends keyof Calls>(name: Name, ...args: Parameters<Calls[Name]>) => {
    const call = AiChatbotServices[name] as (...args: unknown[]) => ReturnType<Calls[Name]>
    return toGenerator(whileSignedIn(self, call(...args) as Promise<Awaited<ReturnType<Calls[Name]>>>))
  }
