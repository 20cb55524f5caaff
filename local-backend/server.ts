import { createServer as createHttpServer, type IncomingMessage } from 'node:http'
import { type AddressInfo, connect } from 'node:net'
import type { Duplex } from 'node:stream'
import { getRequestListener } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { areas } from './areas'
import { type AppEnv, type Backend, type Routes, refuse } from './backend'
import { Control } from './control'
import { authRoutes, isApiPath } from './routes/auth'
import { controlRoutes, watchRequests } from './routes/control'
import { identityRoutes } from './routes/identity'
import { mediaRoutes } from './routes/media'
import { peopleRoutes } from './routes/people'
import { personalizationRoutes } from './routes/personalization'
import { platformRoutes } from './routes/platform'
import { uploadRoutes } from './routes/upload'
import { utilityRoutes } from './routes/utilities'
import { developmentPages, webAppRoutes } from './routes/web-app'
import { Sessions } from './sessions'
import { createState, type Scenario } from './state'

/** Routes that several features need, followed by those of each feature. */
const AREAS: Routes[] = [personalizationRoutes, peopleRoutes, uploadRoutes, utilityRoutes, ...areas]

/** Gives the media an origin of their own. Safari cannot resolve names such as files.localhost. */
const MEDIA_HOST = '127.0.0.1'

/**
 * An IP address at which phones in the same network reach this machine. It also serves the media, because
 * MEDIA_HOST would be the phone itself.
 */
const IN_NETWORK = /^(?!127\.|0\.0\.0\.0$)\d+(\.\d+){3}$/

export interface ServerOptions {
  /** 0 takes any free port. */
  port?: number
  /** The address to listen on. Default: this machine only. */
  host?: string
  /**
   * The folder of the built app, or the URL of a bundler. Without it only the API and the media are served.
   */
  webRoot?: string
  scenario?: Scenario
  quiet?: boolean
}

/** Forwards the WebSocket through which the bundler informs open pages of changes. */
const forwardTo = (bundler: string) => (request: IncomingMessage, socket: Duplex, head: Buffer) => {
  const { hostname, port } = new URL(bundler)
  const target = connect(Number(port), hostname, () => {
    const headers = request.rawHeaders.flatMap((text, i, all) => (i % 2 ? [] : [`${text}: ${all[i + 1]}`]))
    target.write([`${request.method} ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'))
    target.write(head)
    target.pipe(socket).pipe(target)
  })
  for (const end of [socket, target]) end.on('error', () => target.destroy() && socket.destroy())
}

function createApp(backend: Backend, webRoot: string | undefined) {
  const app = new Hono<AppEnv>()
  const sessions = new Sessions()

  // Keeps the app, which stores the session, out of the origin of the media. Scripts may call either host.
  app.use('*', async (c, next) => {
    const url = new URL(c.req.url)
    const isPage = !isApiPath(c.req.path) && !/^\/(media|control|platform)\//.test(c.req.path)
    if (url.hostname !== MEDIA_HOST || !isPage) return next()
    url.hostname = 'localhost'
    return c.redirect(url.href, 307)
  })
  const crossOrigin = cors({
    origin: '*',
    allowHeaders: ['authorization', 'content-type', 'os', 'accept', 'user-agent', 'range'],
    exposeHeaders: ['content-length', 'content-range', 'accept-ranges', 'content-type'],
    maxAge: 600,
  })
  app.use('*', (c, next) =>
    isApiPath(c.req.path) || c.req.path.startsWith('/media/') ? crossOrigin(c, next) : next(),
  )
  watchRequests(app, backend)
  controlRoutes(app, backend, sessions)
  platformRoutes(app, backend)
  identityRoutes(app, backend, sessions)
  mediaRoutes(app, backend)
  authRoutes(app, backend, sessions)
  for (const area of AREAS) area(app, backend)
  app.all('*', (c, next) =>
    isApiPath(c.req.path) ? refuse(c, 404, `Nothing here: ${c.req.method} ${c.req.path}`) : next(),
  )
  // The PDF library fetches its data when a document needs it, so no bundle contains that data.
  app.get('/pdfjs-dist/*', serveStatic({ root: 'node_modules' }))
  if (webRoot?.startsWith('http')) developmentPages(app, backend, webRoot)
  else if (webRoot) webAppRoutes(app, backend, webRoot)
  app.onError((error, c) => {
    console.error(`${c.req.method} ${c.req.path}`, error)
    return refuse(c, 500, error.message)
  })
  return app
}

export async function createServer({
  port = 0,
  host = '127.0.0.1',
  webRoot,
  scenario = 'default',
  quiet = false,
}: ServerOptions = {}) {
  // With the default of five seconds, a busy client may use a connection that is just being closed.
  const server = createHttpServer({ keepAliveTimeout: 120_000 })
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, host, resolve)
  })
  const listening = (server.address() as AddressInfo).port
  const [ownHost, mediaHost] = IN_NETWORK.test(host) ? [host, host] : ['localhost', MEDIA_HOST]
  const mediaOrigin = `http://${mediaHost}:${listening}`
  const control = new Control()
  const url = `http://${ownHost}:${listening}`
  const load = (name: Scenario) => createState(name, (path) => `${mediaOrigin}/media/${path}`, url)
  const backend: Backend = {
    mediaOrigin,
    control,
    state: load(scenario),
    reset(name = scenario) {
      control.reset()
      backend.state = load(name as Scenario)
    },
  }
  control.reset()
  server.on('request', getRequestListener(createApp(backend, webRoot).fetch))
  if (webRoot?.startsWith('http')) server.on('upgrade', forwardTo(webRoot))

  if (!quiet) console.log(`zuRidor: ${url}`)
  return {
    url,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}
