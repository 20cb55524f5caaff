import type { Context, MiddlewareHandler } from 'hono'
import { type App, type AppEnv, type Backend, bodyOf, refuse } from '../backend'
import type { Fault, UpdateOffer } from '../control'
import type { Sessions } from '../sessions'
import { SCENARIOS } from '../state'
import { isApiPath } from './auth'

const LOOPBACK = /^(::1|(::ffff:)?127\.)/

/** The faulty response for a request, or undefined if the request may continue. */
async function misbehave(c: Context, fault: Fault) {
  if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay))
  switch (fault.kind) {
    case undefined:
    case 'cut':
    case 'lost':
      return undefined
    case 'error200':
      return c.json({ error: { code: 5, message: 'Switched on for a test' } })
    case 'list':
      return c.json([])
    case 'record':
      return c.json({ data: { note: 'a record where a list belongs' } })
    case 'sso':
      return c.redirect('/platform/sso?sso_handle=true')
    case 'hang':
      // Never responds. The promise resolves when the client disconnects or the server closes.
      return new Promise<Response>((resolve) =>
        c.req.raw.signal.addEventListener('abort', () => resolve(new Response(null, { status: 408 }))),
      )
    case 204:
      return c.body(null, 204)
    default:
      return refuse(c, fault.kind as 500, 'Switched on for a test')
  }
}

/** Breaks the connection after a part of the response. */
function cutOff(c: Context<AppEnv>, parts = 12) {
  let left = parts
  const cutter = new TransformStream({
    async transform(part, controller) {
      left -= 1
      if (left >= 0) return controller.enqueue(part)
      await new Promise((resolve) => setTimeout(resolve, 100)) // lets the sent part arrive
      c.env.incoming?.socket?.destroy?.()
      return controller.terminate()
    },
  })
  return new Response(c.res.body?.pipeThrough(cutter), c.res)
}

/** Has to run before all other routes: logs every request, and lets faults respond first. */
export function watchRequests(app: App, { control }: Backend) {
  app.use('*', async (c, next) => {
    const { path, method } = c.req
    if (path.startsWith('/control/') || method === 'OPTIONS') return next()
    const entry = {
      method,
      path,
      query: c.req.query(),
      // A copy, because a body can be read only once.
      body: c.req.header('content-type')?.includes('json')
        ? await c.req.raw
            .clone()
            .json()
            .catch(() => undefined)
        : undefined,
      time: Date.now(),
      status: undefined as number | undefined,
    }
    control.log(entry)
    const fault = control.takeFault(method, path)
    const answer = fault && (await misbehave(c, fault))
    if (answer) c.res = answer
    else await next()
    if (fault?.kind === 'cut') c.res = cutOff(c)
    if (fault?.kind === 'lost') c.res = refuse(c, 504, 'Switched on for a test')
    entry.status = c.res.status
    return undefined
  })
}

export function controlRoutes(app: App, backend: Backend, sessions: Sessions) {
  const { control } = backend

  const guard: MiddlewareHandler<AppEnv> = async (c, next) => {
    const from = c.env?.incoming?.socket?.remoteAddress
    if (from && !LOOPBACK.test(from)) return refuse(c, 403, 'Only from this machine')
    // Browsers name the website that sends a request, even if it is only a form.
    const origin = c.req.header('origin')
    if (origin && origin !== new URL(c.req.url).origin) return refuse(c, 403, 'Not from other websites')
    return next()
  }
  app.use('/control/*', guard)
  app.use('/platform/push/send', guard)

  app.post('/control/reset', async (c) => {
    const { scenario = 'default' } = await bodyOf<{ scenario: string }>(c)
    if (!SCENARIOS.some((name) => name === scenario))
      return refuse(c, 400, `Scenarios: ${SCENARIOS.join(', ')}`)
    backend.reset(scenario)
    return c.json({ scenario })
  })

  /** Signs a person in without the identity page. */
  app.post('/control/sign-in', async (c) => {
    const { domain, life } = await bodyOf<{ domain: string; life: number }>(c)
    const person = domain ? backend.state.byDomain.get(domain) : backend.state.people[4]
    return person
      ? c.json(sessions.open(person.userId, life))
      : refuse(c, 404, 'Nobody has this account name')
  })

  app.post('/control/fault', async (c) => {
    const fault = await bodyOf<Fault>(c)
    if (!fault.path) return refuse(c, 400, 'A fault needs a path')
    control.faults.push(fault as Fault)
    return c.json({ faults: control.faults })
  })
  app.delete('/control/fault', (c) => {
    control.faults = []
    return c.json({ faults: [] })
  })

  /** `?path=` filters by the start of the path, `?api=1` returns only requests to the API. */
  app.get('/control/requests', (c) => {
    const { path = '', api } = c.req.query()
    return c.json(
      control.requests.filter((each) => each.path.startsWith(path) && (!api || isApiPath(each.path))),
    )
  })
  app.delete('/control/requests', (c) => {
    control.requests = []
    return c.json([])
  })

  app.post('/control/settings', async (c) => {
    const { remoteSettings, updates } = await bodyOf<{
      remoteSettings: Record<string, string>
      updates: UpdateOffer
    }>(c)
    if (remoteSettings) Object.assign(control.remoteSettings, remoteSettings)
    if (updates) control.updates = updates
    return c.json({ remoteSettings: control.remoteSettings, updates: control.updates })
  })

  app.get('/control/records', (c) => c.json({ crashes: control.crashes, analytics: control.analytics }))
}
