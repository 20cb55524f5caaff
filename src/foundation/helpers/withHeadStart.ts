import isEqual from 'react-fast-compare'
import { getAuthKey } from '@/foundation/storage/appStorage'

/**
 * For what the first screen asks while the app is still being set up: `ahead` asks it, and the next call with the same
 * arguments takes that answer over. Nobody but the person who was signed in then gets it.
 */
export function withHeadStart<Args extends unknown[], Answer>(ask: (...args: Args) => Promise<Answer>) {
  let early: { token: string; args: Args; answer: Promise<Answer> } | undefined
  const call = (...args: Args) => {
    const asked = early
    early = undefined
    const isOurs = asked?.token === getAuthKey('@TOKEN') && isEqual(asked?.args, args)
    return asked && isOurs ? asked.answer : ask(...args)
  }
  const ahead = (...args: Args) => {
    const answer = ask(...args)
    answer.catch(() => undefined) // whoever takes it over hears of it
    early = { token: getAuthKey('@TOKEN'), args, answer }
  }
  return Object.assign(call, { ahead })
}
