import { createReadStream } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import { dirname, extname, join, normalize } from 'node:path'
import { Readable } from 'node:stream'
import type { Context } from 'hono'
import { html } from 'hono/html'
import type { Routes } from '../backend'
import { contentTypeOf } from '../content-types'
import { decoded } from '../decoded'
import { page, pageHeaders } from './page'

export const MEDIA_FOLDER = join(__dirname, '../seed/media')

/** Media files are only displayed, and must never run scripts. */
const INERT = "default-src 'none'; style-src 'unsafe-inline'; sandbox"

/** Parses a Range header. Returns undefined if it is missing or invalid. */
export function rangeOf(header: string | undefined, size: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  if (!from && !to) return undefined
  const start = from ? Number(from) : Math.max(0, size - Number(to))
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1
  return start <= end ? { start, end } : undefined
}

function send(c: Context, name: string, size: number, read: (start: number, end: number) => BodyInit) {
  const headers: Record<string, string> = {
    'accept-ranges': 'bytes',
    'cache-control': 'public, max-age=86400',
    'content-security-policy': INERT,
    'content-type': contentTypeOf(name),
    'x-content-type-options': 'nosniff',
  }
  const range = rangeOf(c.req.header('range'), size)
  if (c.req.header('range') && !range) {
    return c.body(null, 416, { ...headers, 'content-range': `bytes */${size}` })
  }
  const { start, end } = range ?? { start: 0, end: size - 1 }
  headers['content-length'] = String(end - start + 1)
  if (range) headers['content-range'] = `bytes ${start}-${end}/${size}`
  const body = c.req.method === 'HEAD' || size === 0 ? null : read(start, end)
  return new Response(body, { status: range ? 206 : 200, headers })
}

export const mediaRoutes: Routes = (app, backend) => {
  app.get('/media/uploads/:id/:name', (c) => {
    const file = backend.state.uploads.get(c.req.param('id'))
    return file
      ? send(c, file.name, file.bytes.length, (start, end) => file.bytes.slice(start, end + 1) as BodyInit)
      : c.notFound()
  })

  // For tests: a document behind an expired sign-in, a forbidden one, and (further below) slow pictures.
  app.get('/media/documents/signed-out.pdf', (c) =>
    c.html('<!DOCTYPE html><title>Sign in</title>Please sign in.'),
  )
  app.get('/media/documents/forbidden.pdf', (c) => c.text('Forbidden', 403))
  // A page with one video, to be embedded in other pages.
  app.get('/media/player/:film{[a-z-]+}', (c) => {
    const film = `/media/videos/${c.req.param('film')}`
    return c.html(
      `<!DOCTYPE html><title>Film</title><body style="margin:0;background:#000"><video controls playsinline poster="${film}.webp" src="${film}.mp4" style="display:block;width:100vw;height:100vh"></video>`,
    )
  })
  app.get('/media/slow/:milliseconds/:folder/:name', async (c) => {
    const { milliseconds, folder, name } = c.req.param()
    await new Promise((resolve) => setTimeout(resolve, Math.min(Number(milliseconds) || 0, 60_000)))
    return c.redirect(`/media/${folder}/${name}`)
  })

  // Links to the company's web portal open this page.
  app.get('/media/portal/*', pageHeaders(backend.mediaOrigin), (c) => {
    const body = html`<main>
      <header>
        <img class="logo" src="/media/brand/logo.svg" alt="" />
        <h1>A page of the web portal</h1>
        <p>In a company, this link opens a page of its web portal. The demo has no web portal.</p>
        <p>Close this tab to return to the app.</p>
      </header>
    </main>`
    return c.html(page('Web portal', body))
  })

  // The library that the assistant's charts are drawn with.
  app.get('/media/scripts/chart.js', async (c) => {
    const script = await readFile(join(dirname(require.resolve('chart.js')), 'chart.umd.min.js'))
    return send(c, '.js', script.length, (start, end) => script.subarray(start, end + 1) as BodyInit)
  })

  app.get('/media/*', async (c) => {
    const path = join(MEDIA_FOLDER, normalize(decoded(c.req.path.slice('/media/'.length))))
    if (!path.startsWith(`${MEDIA_FOLDER}/`)) return c.notFound()
    const found = await stat(path).catch(() => undefined)
    if (!found?.isFile()) return c.notFound()
    // Read small files in one go, because a page of posts requests many pictures at the same time.
    if (found.size < 300_000) {
      const bytes = await readFile(path)
      return send(c, extname(path), found.size, (start, end) => bytes.subarray(start, end + 1) as BodyInit)
    }
    return send(
      c,
      extname(path),
      found.size,
      (start, end) => Readable.toWeb(createReadStream(path, { start, end })) as BodyInit,
    )
  })
}
