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

/** A name that carries the hash of its content never changes its content. */
const HASHED = /[-.][0-9a-f]{20,}\./

/** The style elements that libraries make, each by its content. */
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
 * The page that shows what the assistant has built runs scripts of its own, which the app's page never does. It has
 * no origin: neither the session nor the back end is within its reach.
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

/** The frames that show tables have no origin of their own, and use the app's fonts. */
const FONTS = /^\/fonts\//

/** While developing, the pages and scripts come from the bundler. */
export function developmentPages(app: App, backend: Backend, bundler: string) {
  app.all('*', async (c) => {
    const { pathname, search } = new URL(c.req.url)
    const answer = await proxy(new URL(pathname + search, bundler), {
      ...c.req,
      // The bundler refuses what comes from a frame without an origin, such as the script that styles a table.
      headers: { ...c.req.header(), host: undefined, origin: undefined },
    })
    if (pathname === DOCUMENT_FRAME) {
      answer.headers.set('content-security-policy', documentFramePolicy(backend.mediaOrigin))
    }
    if (FONTS.test(pathname)) answer.headers.set('access-control-allow-origin', '*')
    return answer
  })
}

/** The built app: its files, and its page for every address that names no file. */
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
    // A missing script or picture is missing; any other address is a place inside the app.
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
