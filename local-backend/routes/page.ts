import type { MiddlewareHandler } from 'hono'
import { html } from 'hono/html'

export const page = (title: string, body: unknown) => html`<!DOCTYPE html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <link rel="stylesheet" href="/platform/identity/style.css" />
    </head>
    <body>
      ${body}
    </body>
  </html>`

/** Adds the security policy and the other response headers for documents made with `page`. */
export const pageHeaders =
  (mediaOrigin: string): MiddlewareHandler =>
  async (c, next) => {
    await next()
    c.header(
      'content-security-policy',
      `default-src 'none'; style-src 'self'; script-src 'self'; img-src 'self' ${mediaOrigin}; base-uri 'none'; form-action 'none'; frame-ancestors 'self'`,
    )
    c.header('cache-control', 'no-store')
    c.header('referrer-policy', 'no-referrer')
  }
