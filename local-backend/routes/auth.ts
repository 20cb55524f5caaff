import { type App, type Backend, bodyOf, data, refuse } from '../backend'
import type { Sessions } from '../sessions'

const API =
  /^\/(auth|users\/v\d|features\/v\d|personalization|integration|expense\/v\d|ai-chatbot|search\/api|wiki\/api)\//
const SIGN_IN = '/auth/passport/login-by-office-with-access-token'

export const isApiPath = (path: string) => API.test(path)

export function authRoutes(app: App, backend: Backend, sessions: Sessions) {
  app.post(SIGN_IN, async (c) => {
    const { accessToken } = await bodyOf<{ accessToken: string }>(c)
    const session = sessions.exchange(String(accessToken ?? ''))
    if (!session) return refuse(c, 401, 'The access token is unknown or used up')
    const { tokenId, userId, expireTime } = session
    return data(c, { tokenId, tokenItem: { userId, expireTime: new Date(expireTime).toISOString() } })
  })

  app.use('*', async (c, next) => {
    if (!isApiPath(c.req.path)) return next()
    const user = backend.state.byId.get(sessions.userOf(c.req.header('authorization')) ?? '')
    if (!user) return refuse(c, 401, 'Sign in first')
    c.set('user', user)
    return next()
  })
}
