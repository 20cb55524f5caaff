import { createHash } from 'node:crypto'
import { readFile, stat } from 'node:fs/promises'
import { extname, join, normalize, resolve } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { proxy } from 'hono/proxy'
import type { App, Backend } from '../backend'
import { contentTypeOf, isText } from '../content-types'
import { decoded } from '../decoded'

type Encoding = 'br' | 'gzip' | 'identity'
interface Served {
  changed: number
  etag: string
  bytes: Buffer
  packed: Partial<Record<Encoding, Promise<Buffer>>>
}

const PACK = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
  identity: async (bytes: Buffer) => bytes,
}

/** A file with a content hash in its name never changes, so browsers can cache it forever. */
const HASHED = /[-.][0-9a-f]{20,}\./

/** Hashes of the style elements that libraries create. */
const styleHashes = [
  'sha256-47DEQpj8HBSa+/TImW+5JCeuQeRkm5NMpJWZG3hSuFU=', // empty, filled by script
  'sha256-Rpmxwltlfme8WzVMuwiKY7VgrlVoM5dc8GMiTqaLo3M=', // transitions of pictures
  'sha256-mA2/8Pe4ypLUhV0B2Jd5k9CA6HVbEYkrdFLgETisI6U=', // hidden scroll bars of lists
]

const contentSecurityPolicy = (media: string) =>
  [
    "default-src 'none'",
    "script-src 'self' 'wasm-unsafe-eval'",
    `style-src 'self' ${styleHashes.map((hash) => `'${hash}'`).join(' ')}`,
    `img-src 'self' data: blob: ${media}`,
    `media-src 'self' blob: ${media}`,
    "font-src 'self'",
    `connect-src 'self' blob: ${media}`,
    `frame-src 'self' ${media}`,
    "manifest-src 'self'",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'self'",
  ].join('; ')

/**
 * This page shows the assistant's artifacts and runs their scripts, which the app's page never does. It has
 * no origin, so the scripts can reach neither the session nor the back end.
 */
const DOCUMENT_FRAME = '/document-frame.html'
const documentFramePolicy = (scripts: string) =>
  [
    'sandbox allow-scripts allow-forms',
    "default-src 'none'",
    `script-src 'unsafe-inline' 'unsafe-eval' ${scripts}`,
    "style-src 'unsafe-inline'",
    'img-src data: https:',
    'font-src data:',
    "connect-src 'none'",
    "frame-src 'none'",
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'self'",
  ].join('; ')

/** Fonts need a CORS header, because the frames that show tables have no origin. */
const FONTS = /^\/fonts\//

/** During development, pages and scripts come from the bundler. */
export function developmentPages(app: App, backend: Backend, bundler: string) {
  app.all('*', async (c) => {
    const { pathname, search } = new URL(c.req.url)
    // The bundler rejects requests from frames without an origin, such as those with tables. But POST requests
    // keep their origin, so that the bundler can refuse other websites.
    const origin = c.req.method === 'GET' ? undefined : c.req.header('origin')
    const answer = await proxy(new URL(pathname + search, bundler), {
      ...c.req,
      headers: { ...c.req.header(), host: undefined, origin },
    })
    if (pathname === DOCUMENT_FRAME) {
      answer.headers.set('content-security-policy', documentFramePolicy(backend.mediaOrigin))
    }
    if (FONTS.test(pathname)) answer.headers.set('access-control-allow-origin', '*')
    return answer
  })
}

/** Serves the files of the built app, and its page for every other path. */
export function webAppRoutes(app: App, backend: Backend, webRoot: string) {
  const root = resolve(webRoot)
  const cache = new Map<string, Served>()

  async function load(path: string) {
    const found = await stat(path).catch(() => undefined)
    if (!found?.isFile()) return undefined
    const held = cache.get(path)
    if (held?.changed === found.mtimeMs) return held
    const bytes = await readFile(path)
    const etag = `"${createHash('sha1').update(bytes).digest('base64url')}"`
    const served: Served = { changed: found.mtimeMs, etag, bytes, packed: {} }
    cache.set(path, served)
    return served
  }

  app.get('*', async (c) => {
    const asked = join(root, normalize(decoded(c.req.path)))
    const isInside = asked.startsWith(`${root}/`) && asked !== join(root, 'index.html')
    const file = isInside ? await load(asked) : undefined
    // Missing scripts and pictures return 404. Any other path is a screen of the app.
    if (!file && /^\/(_expo|assets)\//.test(c.req.path)) return c.notFound()
    const served = file ?? (await load(join(root, 'index.html')))
    if (!served) return c.text('The app is not built yet.', 404)

    const type = contentTypeOf(file ? extname(asked) : '.html')
    const isHashed = file && HASHED.test(asked)
    c.header('cache-control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache')
    c.header('content-type', type)
    c.header('etag', served.etag)
    c.header('vary', 'accept-encoding')
    c.header('x-content-type-options', 'nosniff')
    if (FONTS.test(c.req.path)) c.header('access-control-allow-origin', '*')
    if (type.startsWith('text/html')) {
      const policy = c.req.path === DOCUMENT_FRAME ? documentFramePolicy : contentSecurityPolicy
      c.header('content-security-policy', policy(backend.mediaOrigin))
      c.header('referrer-policy', 'same-origin')
    }
    if (c.req.header('if-none-match') === served.etag) return c.body(null, 304)

    const accepted = c.req.header('accept-encoding') ?? ''
    const encoding: Encoding = !isText(type)
      ? 'identity'
      : accepted.includes('br')
        ? 'br'
        : accepted.includes('gzip')
          ? 'gzip'
          : 'identity'
    served.packed[encoding] ??= PACK[encoding](served.bytes)
    if (encoding !== 'identity') c.header('content-encoding', encoding)
    return c.body((await served.packed[encoding]) as Uint8Array<ArrayBuffer>)
  })
}
