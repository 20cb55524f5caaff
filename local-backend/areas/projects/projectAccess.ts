import type { Context } from 'hono'
import { type AppEnv, type Backend, kept, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { assistantOf, homeOf } from '../assistant/state'
import type { Project, Role } from './records'
import { seedSharedProjects } from './seedSharedProjects'

export type Call = Context<AppEnv>
export const EDITORS: Role[] = ['OWNER', 'EDITOR']

export const roleIn = ({ members, visibility, orgRole }: Project, { domain }: ServerPerson) =>
  members.find((member) => member.domain === domain)?.role ?? (visibility === 'ORG' ? orgRole : null)

/** Ids of the users whose shared demo projects have been created. */
const sharersOf = kept(() => new Set<string>())

/** Returns all projects. Creates the user's demo projects on their first request. */
export function allFor(backend: Backend, person: ServerPerson) {
  homeOf(backend, person)
  const { projects } = assistantOf(backend)
  const sharers = sharersOf(backend)
  if (!sharers.has(person.userId)) {
    sharers.add(person.userId)
    for (const project of seedSharedProjects(person, backend.state)) projects.set(project.id, project)
  }
  return [...projects.values()]
}

/** The project, if the person has a role there. */
export function projectFor(backend: Backend, person: ServerPerson, projectId: string | undefined) {
  const project = allFor(backend, person).find(({ id }) => id === projectId)
  return project && roleIn(project, person) ? project : undefined
}

/** Creates a handler for the project in the path. `work` only runs if the user has one of the roles. */
export const inProjectOf =
  (backend: Backend) =>
  (
    work: (c: Call, project: Project) => Response | Promise<Response>,
    roles: Role[] = ['OWNER', 'EDITOR', 'VIEWER'],
  ) =>
  (c: Call) => {
    const person = c.get('user')
    const project = projectFor(backend, person, c.req.param('id'))
    const role = project && roleIn(project, person)
    if (!project || !role) return refuse(c, 404, 'No such project')
    return roles.includes(role) ? work(c, project) : refuse(c, 403, 'Your role does not allow this')
  }
