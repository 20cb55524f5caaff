import isEqual from 'react-fast-compare'
import { getAuthKey } from '@/foundation/storage/appStorage'

/**
 * Lets requests of the first screen start while the app is still being set up. `ahead` sends the request. The
 * next call uses its response if the arguments and the signed-in user are still the same, otherwise it sends
 * a new request.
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
    answer.catch(() => undefined) // avoids an unhandled rejection; the next call still rejects
    early = { token: getAuthKey('@TOKEN'), args, answer }
  }
  return Object.assign(call, { ahead })
}
