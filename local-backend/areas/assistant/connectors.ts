/*
 * Lists a user's connectors, connects or disconnects them, and plays the provider's sign-in pages.
 * A connector without sign-in is connected at once. Otherwise the connect call stores it under a
 * random number and returns the address of a page, where the user allows or denies the access.
 * That answer uses up the number and leads to a callback page, which reports the result to the
 * app.
 */
import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import { html } from 'hono/html'
import { bodyOf, data, kept, type Routes, refuse } from '../../backend'
import { API } from './api'
import type { Connector } from './seeds/connectors'
import { homeOf } from './state'

/** Started sign-ins by the id in their URL. */
const signInsOf = kept(() => new Map<string, Connector>())

const PAGES = '/platform/connectors'
const STYLE = `
body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #faf8f7; color: #2b2a33;
  font: 16px/1.5 system-ui, -apple-system, "Segoe UI", Roboto, sans-serif }
main { width: min(320px, 88vw); text-align: center }
img { width: 72px; height: 72px }
h1 { font-size: 20px; margin: 16px 0 8px }
p { color: #5f5b66; margin: 0 0 28px }
a { display: block; padding: 13px; border-radius: 24px; text-decoration: none; font-weight: 600; color: #c23d10 }
a.allow { background: #d4380d; color: #fff; margin-bottom: 8px }
`
/** Sends the result to the app if the app has opened this window. On phones the app reads it from the URL. */
const SCRIPT = `
if (window.opener) {
  window.opener.postMessage({ type: 'mcp-callback', url: location.href }, location.origin)
  window.close()
}
`

export const connectorRoutes: Routes = (app, backend) => {
  // This returns the user's own record, not a copy. The handlers below change it in place, and the
  // next listing shows the change.
  const connectorOf = (c: Context) =>
    homeOf(backend, c.get('user')).connectors.find(({ code }) => code === c.req.param('code'))
  // Removes hasSignIn from what the app gets to see.
  const show = ({ hasSignIn: _, ...connector }: Connector) => connector

  app.get(`${API}/mcp-connection/available`, (c) =>
    data(c, homeOf(backend, c.get('user')).connectors.map(show)),
  )
  app.post(`${API}/mcp-connection/:code/connect`, (c) => {
    const connector = connectorOf(c)
    if (!connector) return refuse(c, 404, 'No such connector')
    // Nothing is connected yet at this point. The status changes only when the user allows it on
    // the page.
    if (connector.hasSignIn) {
      const number = randomUUID()
      // The map holds the same connector object as the user's list, so the sign-in pages need no
      // user to find it.
      signInsOf(backend).set(number, connector)
      return data(c, { authorizationUrl: `${new URL(c.req.url).origin}${PAGES}/${number}` })
    }
    // A connector with an error cannot be connected.
    if (connector.status === 'ERROR') return data(c, { success: false })
    connector.status = 'CONNECTED'
    connector.isEnabled = true
    return data(c, { success: true })
  })
  app.delete(`${API}/mcp-connection/:code`, (c) => {
    const connector = connectorOf(c)
    if (!connector) return refuse(c, 404, 'No such connector')
    connector.status = 'NOT_CONNECTED'
    return data(c, show(connector))
  })
  app.patch(`${API}/mcp-connection/:code/enabled`, async (c) => {
    const connector = connectorOf(c)
    if (!connector) return refuse(c, 404, 'No such connector')
    // A missing value counts as false and switches the connector off.
    connector.isEnabled = Boolean((await bodyOf<{ enabled: boolean }>(c)).enabled)
    return data(c, show(connector))
  })

  // Registered before the pages, since Hono runs handlers in the order of registration. The
  // headers are set after next(), on the finished response, and so also reach the 404 page and the
  // redirect.
  app.use(`${PAGES}/*`, async (c, next) => {
    await next()
    c.header(
      'content-security-policy',
      `default-src 'none'; style-src 'self'; script-src 'self'; img-src ${backend.mediaOrigin}; base-uri 'none'; form-action 'none'; frame-ancestors 'self'`,
    )
    c.header('cache-control', 'no-store')
    // The address of a sign-in page contains its number, which would otherwise be passed on in the
    // Referer header.
    c.header('referrer-policy', 'no-referrer')
  })
  app.get(`${PAGES}/style.css`, (c) => c.body(STYLE, 200, { 'content-type': 'text/css' }))
  app.get(`${PAGES}/return.js`, (c) => c.body(SCRIPT, 200, { 'content-type': 'text/javascript' }))

  // The html helper escapes plain strings such as the title. The body must itself be made with
  // html, or its tags would appear as text.
  const page = (title: string, body: unknown) => html`<!DOCTYPE html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="stylesheet" href="${PAGES}/style.css" />
      </head>
      <body>
        <main>${body}</main>
      </body>
    </html>`

  // Must stay ahead of the route with :number, which would otherwise take "mcp-callback" for a
  // number.
  app.get(`${PAGES}/mcp-callback`, (c) =>
    c.html(
      page(
        'Back to zuRidor',
        html`<p>You can close this window.</p>
          <script src="${PAGES}/return.js"></script>`,
      ),
    ),
  )
  // Looking at the page does not use up the number, so it can be reloaded until the user has
  // answered.
  app.get(`${PAGES}/:number`, (c) => {
    const connector = signInsOf(backend).get(c.req.param('number'))
    if (!connector) return c.html(page('Too late', html`<h1>This sign-in has run out</h1>`), 404)
    const answer = (name: string) => `${PAGES}/${c.req.param('number')}/${name}`
    return c.html(
      page(
        connector.name,
        html`<img src="${connector.icon}" alt="" />
          <h1>${connector.name}</h1>
          <p>zuRidor would like to use your account.</p>
          <a class="allow" href="${answer('allow')}">Allow</a>
          <a href="${answer('deny')}">Deny</a>`,
      ),
    )
  })
  app.get(`${PAGES}/:number/:answer`, (c) => {
    const { number, answer } = c.req.param()
    const connector = signInsOf(backend).get(number)
    // Deleted whatever the answer is, so each number works once. A second click finds no connector
    // and ends as "denied".
    signInsOf(backend).delete(number)
    const isAllowed = connector && answer === 'allow'
    if (isAllowed) Object.assign(connector, { status: 'CONNECTED', isEnabled: true })
    // The result is part of the address because the callback script passes on location.href as a
    // whole.
    return c.redirect(`${PAGES}/mcp-callback?mcp=${isAllowed ? 'success' : 'denied'}`)
  })
}
