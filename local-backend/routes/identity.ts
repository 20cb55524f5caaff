import type { Context } from 'hono'
import { html } from 'hono/html'
import { COMPANY_CODE } from '../areas/profiles/hrRoutes'
import { type App, type Backend, refuse } from '../backend'
import { DEMO_ACCOUNTS } from '../seed/people-table'
import type { Sessions } from '../sessions'
import { IDENTITY_SCRIPT, IDENTITY_STYLE } from './identity-assets'
import { answerPhone, PHONE_FIELDS, phoneIdentityRoutes, type SignInResult } from './identity-phones'
import { page, pageHeaders } from './page'

/** For people whose app is not in English. */
const OTHER_LANGUAGES: Record<string, string> = {
  vi: 'Tiếng Việt',
  zhCn: '简体中文',
  th: 'ไทย',
  zhTw: '繁體中文',
  id: 'Bahasa Indonesia',
}

/** The query parameters that all pages of the sign-in pass on. */
const CARRIED = ['redirect', ...PHONE_FIELDS]

const carry = (c: Context) => {
  const fields = CARRIED.flatMap((name) => {
    const value = c.req.query(name)
    return value === undefined ? [] : [[name, value]]
  })
  return new URLSearchParams(fields).toString()
}

/** Only URLs of this server may receive a token. */
const returnAddress = (c: Context) => {
  const redirect = c.req.query('redirect')
  const { origin } = new URL(c.req.url)
  if (!redirect) return undefined
  if (!URL.canParse(redirect, origin)) return null
  const target = new URL(redirect, origin)
  return target.origin === origin ? target : null
}

/**
 * Ends the sign-in. The result is added to the fragment of the return URL. Without a return URL it is posted
 * to the window that opened this page.
 */
function finish(c: Context, result: SignInResult) {
  if (c.req.query('redirect_uri') !== undefined) return answerPhone(c, result)
  const target = returnAddress(c)
  if (target === null) return refuse(c, 400, 'The return address belongs to another site')
  if (target) {
    target.hash = new URLSearchParams(result).toString()
    return c.redirect(target.href)
  }
  const body = html`<main class="done" data-result="${JSON.stringify(result)}">
      <h1>${result.access_token ? 'Signed in' : 'Cancelled'}</h1>
      <p>You can close this window.</p>
    </main>
    <script src="/platform/identity/return.js"></script>`
  return c.html(page('zuRidor', body))
}

export function identityRoutes(app: App, backend: Backend, sessions: Sessions) {
  app.use('/platform/identity/*', pageHeaders(backend.mediaOrigin))

  phoneIdentityRoutes(app)

  app.get('/platform/identity/authorize', (c) => {
    if (returnAddress(c) === null) return refuse(c, 400, 'The return address belongs to another site')
    const carried = carry(c)
    const languageOf = (id: string) => OTHER_LANGUAGES[backend.state.settings.get(id)?.appLang ?? '']
    const people = DEMO_ACCOUNTS.flatMap((domain) => backend.state.byDomain.get(domain) ?? [])
    const body = html`<main>
      <header>
        <img class="logo" src="${backend.mediaOrigin}/media/brand/logo.svg" alt="" />
        <h1>Who are you today?</h1>
        <p>Pick a colleague to sign in to zuRidor.</p>
      </header>
      <ul>
        ${people.map(
          (person) => html`<li>
            <a href="/platform/identity/choose?account=${person.domain}&${carried}" data-account="${person.domain}">
              <img src="${person.avatar ?? ''}" alt="" width="52" height="52" />
              <span>
                <strong>${person.displayName}</strong>
                <small>${person.title}</small>
                <small class="place">${[person.office, languageOf(person.userId)].filter(Boolean).join(' · ')}</small>
              </span>
            </a>
          </li>`,
        )}
      </ul>
      <footer>
        <a class="cancel" href="/platform/identity/cancel?${carried}">Cancel</a>
        <p>Demo sign-in. The company one-time code is ${COMPANY_CODE}.</p>
      </footer>
    </main>`
    return c.html(page('Sign in to zuRidor', body))
  })

  app.get('/platform/identity/choose', (c) => {
    const person = backend.state.byDomain.get(c.req.query('account') ?? '')
    if (!person) return refuse(c, 404, 'Nobody has this account name')
    return finish(c, { access_token: sessions.grantAccess(person.userId) })
  })
  app.get('/platform/identity/cancel', (c) => finish(c, { error: 'cancelled' }))

  app.get('/platform/identity/style.css', (c) => c.body(IDENTITY_STYLE, 200, { 'content-type': 'text/css' }))
  app.get('/platform/identity/return.js', (c) =>
    c.body(IDENTITY_SCRIPT, 200, { 'content-type': 'text/javascript' }),
  )
}
