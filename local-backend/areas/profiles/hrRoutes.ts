/*
 * Lets a user see their HR entry only after a second confirmation. Asking for a code creates a
 * challenge, and answering that challenge or sending the company code hands out a key. The profile
 * route then accepts the key until it expires. Challenges and keys are held in two maps inside the
 * closure, so they last only as long as the registered routes.
 */
import { randomUUID } from 'node:crypto'
import { bodyOf, data, type Routes, refuse } from '../../backend'
import { hrEntryOf } from './hrEntry'

/** The company's one-time code, which never changes in the demo. */
export const COMPANY_CODE = '246810'
const KEY_LIFE = 20 * 60_000

export const hrRoutes: Routes = (app, backend) => {
  const challenges = new Map<string, { code: string; userId: string }>()
  const keys = new Map<string, { userId: string; expireTime: number }>()

  const grant = (userId: string) => {
    const uuid = randomUUID()
    keys.set(uuid, { userId, expireTime: Date.now() + KEY_LIFE })
    return { uuid }
  }

  const base = '/integration/api/v2/zuridor/auth'
  // The text message arrives as a push message on the open app.
  app.get(`${base}/sendOTPSMS`, (c) => {
    const challenge = randomUUID()
    // The remainder keeps the number between 100000 and 999999, so it always has six digits:
    // `ffffff` is 16777215, which leaves 577215 and gives 677215.
    const code = String(100_000 + (Number.parseInt(challenge.slice(0, 6), 16) % 900_000))
    challenges.set(challenge, { code, userId: c.get('user').userId })
    backend.control.push({ notification: { title: 'SMS', body: `${code} is your zuRidor code.` }, data: {} })
    return data(c, { challenge })
  })

  app.post(`${base}/verifyOTPSMS`, async (c) => {
    const { code, challenge = '' } = await bodyOf<{ code: string; challenge: string }>(c)
    const asked = challenges.get(challenge)
    const { userId } = c.get('user')
    // A failed check answers with an empty object, not with an error, so success shows only in the
    // presence of `uuid`.
    if (!asked || asked.userId !== userId || asked.code !== code) return data(c, {})
    // Each challenge gives at most one key.
    challenges.delete(challenge)
    return data(c, grant(userId))
  })

  app.post(`${base}/verifyOrvexOTP`, async (c) => {
    const { code } = await bodyOf<{ code: string }>(c)
    return data(c, code === COMPANY_CODE ? grant(c.get('user').userId) : {})
  })

  app.get('/integration/api/hr/profile', (c) => {
    const key = keys.get(c.req.query('identityKey') ?? '')
    const user = c.get('user')
    // A key can be used repeatedly until it expires, but only by the user to whom it was granted.
    if (!key || key.userId !== user.userId || key.expireTime < Date.now())
      return refuse(c, 403, 'Confirm yourself first')
    return data(c, [{ [user.code]: hrEntryOf(user) }])
  })
}
