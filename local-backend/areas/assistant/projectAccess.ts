import type { Context } from 'hono'
import { type AppEnv, type Backend, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import type { Project, Role } from './seeds/projects'
import { assistantOf, homeOf } from './state'

export type Call = Context<AppEnv>
export const EDITORS: Role[] = ['OWNER', 'EDITOR']

export const roleIn = ({ members, visibility, orgRole }: Project, { domain }: ServerPerson) =>
  members.find((member) => member.domain === domain)?.role ?? (visibility === 'ORG' ? orgRole : null)

/** Every project there is; a person's own demo projects come with their first look. */
export function allFor(backend: Backend, person: ServerPerson) {
  homeOf(backend, person)
  return [...assistantOf(backend).projects.values()]
}

/** Answers a call about the project in its path, for whoever has one of the roles there. */
export const inProjectOf =
  (backend: Backend) =>
  (
    work: (c: Call, project: Project) => Response | Promise<Response>,
    roles: Role[] = ['OWNER', 'EDITOR', 'VIEWER'],
  ) =>
  (c: Call) => {
    const person = c.get('user')
    const project = allFor(backend, person).find(({ id }) => id === c.req.param('id'))
    const role = project && roleIn(project, person)
    if (!project || !role) return refuse(c, 404, 'No such project')
    return roles.includes(role) ? work(c, project) : refuse(c, 403, 'Your role does not allow this')
  }
