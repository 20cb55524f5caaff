import type { Context, Hono } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Control } from './control'
import type { ServerPerson } from './seed/people'
import type { State } from './state'

/** Passed to all routes. `state` is replaced as a whole when a scenario is loaded. */
export interface Backend {
  state: State
  control: Control
  /** The origin of pictures, videos and documents. It differs from the origin of the app's page. */
  mediaOrigin: string
  /** Replaces the state by a new one for the scenario. */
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

/** The JSON body of the request. A missing or invalid body counts as an empty one. */
export async function bodyOf<T extends object>(c: Context): Promise<Partial<T>> {
  const body = await c.req.json().catch(() => ({}))
  return body && typeof body === 'object' ? body : {}
}

/**
 * Holds the data of an area. It is seeded on first access, and again after every reset:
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
