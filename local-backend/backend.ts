import type { Context, Hono } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Control } from './control'
import type { ServerPerson } from './seed/people'
import type { State } from './state'

/** What every file of routes works with. `state` is replaced as a whole when a scenario is loaded. */
export interface Backend {
  state: State
  control: Control
  /** Where pictures, films and documents are served: a host of their own, away from the app's page. */
  mediaOrigin: string
  /** Starts the state anew from a named scenario. */
  reset(scenario?: string): void
}

export interface AppEnv {
  Variables: { user: ServerPerson }
  Bindings: { incoming?: { socket?: { remoteAddress?: string; destroy?(): void } } }
}
export type App = Hono<AppEnv>
export type Routes = (app: App, backend: Backend) => void

export const data = (c: Context, payload: unknown) => c.json({ data: payload })

export const refuse = (c: Context, status: ContentfulStatusCode, message: string) =>
  c.json({ error: { code: status, message } }, status)

export const numberQuery = (c: Context, name: string, fallback: number) => {
  const value = Number(c.req.query(name) ?? fallback)
  return Number.isFinite(value) && value >= 0 ? value : fallback
}

/** The request's JSON record; a missing or unreadable body counts as an empty one. */
export async function bodyOf<T extends object>(c: Context): Promise<Partial<T>> {
  const body = await c.req.json().catch(() => ({}))
  return body && typeof body === 'object' ? body : {}
}

/**
 * What an area keeps, made from the seeded state when it is first asked for and made anew with every reset:
 *   const tasksOf = kept((state) => seedTasks(state.people))
 *   tasksOf(backend).find(…)
 */
export function kept<T>(seed: (state: State, backend: Backend) => T) {
  const held = new WeakMap<State, T>()
  return (backend: Backend): T => {
    if (!held.has(backend.state)) held.set(backend.state, seed(backend.state, backend))
    return held.get(backend.state)!
  }
}
