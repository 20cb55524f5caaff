import { createHash, randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import { type App, refuse } from '../backend'

export type SignInResult = { access_token?: string; error?: string }

/** The query parameters of a phone's sign-in request, as OpenID Connect defines them. */
export const PHONE_FIELDS = ['redirect_uri', 'state', 'code_challenge']

const CODE_LIFE = 60_000

/** An app's URL scheme is a reversed domain name, which no web page has. */
const APP_ADDRESS = /^[a-z][\w+-]*(\.[\w+-]+)+:\//i

const grants = new Map<string, { accessToken: string; challenge?: string; redirect: string; end: number }>()

/** Sends a code to the phone's app. Only the app that started the sign-in can exchange it for a token. */
export function answerPhone(c: Context, { access_token: accessToken, error }: SignInResult) {
  const [redirect = '', state = '', challenge] = PHONE_FIELDS.map((name) => c.req.query(name))
  if (!APP_ADDRESS.test(redirect)) return refuse(c, 400, 'The return address does not belong to an app')
  const answer = new URLSearchParams({ state })
  if (accessToken) {
    const code = randomUUID()
    grants.set(code, { accessToken, challenge, redirect, end: Date.now() + CODE_LIFE })
    answer.set('code', code)
  } else answer.set('error', error === 'cancelled' ? 'access_denied' : 'server_error')
  return c.redirect(`${redirect}?${answer}`)
}

export function phoneIdentityRoutes(app: App) {
  app.get('/platform/identity/.well-known/openid-configuration', (c) => {
    const issuer = `${new URL(c.req.url).origin}/platform/identity`
    return c.json({
      issuer,
      authorization_endpoint: `${issuer}/authorize`,
      token_endpoint: `${issuer}/token`,
      jwks_uri: `${issuer}/keys`,
      response_types_supported: ['code'],
      subject_types_supported: ['public'],
      id_token_signing_alg_values_supported: ['RS256'],
    })
  })
  // There are no keys, because the app only uses the access token.
  app.get('/platform/identity/keys', (c) => c.json({ keys: [] }))

  app.post('/platform/identity/token', async (c) => {
    const {
      code,
      code_verifier: verifier,
      redirect_uri: redirect,
    } = await c.req.parseBody<Record<string, string>>()
    const grant = grants.get(code)
    grants.delete(code)
    const proof = createHash('sha256')
      .update(verifier ?? '')
      .digest('base64url')
    const isValid =
      grant && grant.end > Date.now() && grant.redirect === redirect && grant.challenge === proof
    if (!isValid) return c.json({ error: 'invalid_grant' }, 400)
    return c.json({ access_token: grant.accessToken, token_type: 'Bearer', expires_in: 600 })
  })
}
