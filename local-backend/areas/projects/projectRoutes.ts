/*
 * Creates, lists, changes, pins and shares projects. All projects are in one map for all users,
 * and what a person gets to see depends on their role in each. Routes with a project id in the
 * path go through `inProject`, which finds the project and checks the role before the handler
 * runs. The list, the pins and the invitations have no such id and do their own filtering on the
 * result of `allFor`. Pins belong to the user's home, not to the project.
 */
import { randomUUID } from 'node:crypto'
import { bodyOf, data, type Routes, refuse } from '../../backend'
import { fold } from '../../fold'
import type { ServerPerson } from '../../seed/people'
import { API, sendPage } from '../assistant/api'
import { assistantOf, homeOf } from '../assistant/state'
import { allFor, EDITORS, inProjectOf, roleIn } from './projectAccess'
import type { Project, Role } from './records'

/** The roles that an owner can give to others. */
const GUEST_ROLES: Role[] = ['EDITOR', 'VIEWER']

/** Routes for projects, their members and their instructions. */
export const projectRoutes: Routes = (app, backend) => {
  // The role is that of the asking person, so the same project looks different to different users.
  // The time is stored in milliseconds and sent as an ISO string.
  const show = (project: Project, person: ServerPerson) => ({
    id: project.id,
    name: project.name,
    description: project.description,
    role: roleIn(project, person),
    updatedAt: new Date(project.updatedAt).toISOString(),
  })
  const showDetail = (project: Project, person: ServerPerson) => ({
    ...show(project, person),
    instructions: project.instructions,
    agentId: project.agentId,
  })
  /** The user's projects. Projects shared with the whole company open by link, but are not listed. */
  const mine = (person: ServerPerson) =>
    allFor(backend, person)
      .filter(({ members }) => members.some(({ domain }) => domain === person.domain))
      .sort((a, b) => b.updatedAt - a.updatedAt)

  const inProject = inProjectOf(backend)
  // The list is sorted by this time, so a touched project moves to its top.
  const touch = (project: Project) => {
    project.updatedAt = Date.now()
  }

  app.get(`${API}/projects`, (c) => {
    const person = c.get('user')
    const { search = '', scope } = c.req.query()
    // Scope `mine` keeps the projects that the user owns, any other scope those where the user is
    // not an owner. Without a scope, both kinds pass.
    const isWanted = (project: Project) =>
      fold(project.name).includes(fold(search)) &&
      (!scope || (scope === 'mine') === (roleIn(project, person) === 'OWNER'))
    return sendPage(c, mine(person).filter(isWanted), (project) => show(project, person))
  })
  app.post(`${API}/projects`, async (c) => {
    const person = c.get('user')
    const { name = '', description = '', instructions = '' } = await bodyOf<Project>(c)
    if (!name.trim()) return refuse(c, 400, 'A project needs a name')
    // The creator is the only member at first. `PRIVATE` without an `orgRole` gives nobody else a
    // role until members are added or an invitation is used.
    const project: Project = {
      id: backend.state.newId('project'),
      name: name.trim(),
      description,
      instructions,
      agentId: 'agent-101',
      updatedAt: Date.now(),
      members: [{ domain: person.domain, role: 'OWNER' }],
      visibility: 'PRIVATE',
      orgRole: null,
      invite: null,
      files: [],
      folders: [],
      memories: new Map(),
    }
    assistantOf(backend).projects.set(project.id, project)
    return data(c, showDetail(project, person))
  })
  // Must be registered before the GET route for `/projects/:id`, which would otherwise take
  // "pinned" for an id and answer 404.
  app.get(`${API}/projects/pinned`, (c) => {
    const person = c.get('user')
    const projects = allFor(backend, person)
    // Pins are only ids, so a project may have been deleted or closed to the user since. The empty
    // array makes `flatMap` drop it, and the order of the pins is kept.
    const pinned = homeOf(backend, person).pinnedProjects.flatMap((id) => {
      const project = projects.find((each) => each.id === id)
      return project && roleIn(project, person) ? project : []
    })
    return sendPage(c, pinned, (project) => show(project, person))
  })
  app.post(`${API}/projects/invite/:token`, (c) => {
    const { domain } = c.get('user')
    const project = allFor(backend, c.get('user')).find(
      ({ invite }) => invite?.token === c.req.param('token'),
    )
    if (!project?.invite) return refuse(c, 404, 'This invitation is not valid any more')
    const { role } = project.invite
    // Existing members keep their role, so an owner who opens the link does not become a viewer.
    if (!project.members.some((member) => member.domain === domain)) project.members.push({ domain, role })
    // With a guest the project is no longer private. A project with `ORG` stays open to the whole
    // company.
    if (project.visibility === 'PRIVATE') project.visibility = 'SPECIFIC'
    return data(c, { projectId: project.id })
  })

  app.get(
    `${API}/projects/:id`,
    inProject((c, project) => data(c, showDetail(project, c.get('user')))),
  )
  app.patch(
    `${API}/projects/:id`,
    inProject(async (c, project) => {
      const { name, description, instructions } = await bodyOf<Project>(c)
      // Editors may change the instructions, but the name and description only change for an
      // owner. Both refusals come before the first assignment, so a refused request changes
      // nothing.
      if (name !== undefined) {
        if (roleIn(project, c.get('user')) !== 'OWNER') return refuse(c, 403, 'Only the owner may do this')
        if (!name.trim()) return refuse(c, 400, 'A project needs a name')
        project.name = name.trim()
        // The app sends the name together with the description, so a missing description means an empty one.
        project.description = description ?? ''
      }
      if (instructions !== undefined) project.instructions = instructions
      touch(project)
      return data(c, showDetail(project, c.get('user')))
    }, EDITORS),
  )
  app.delete(
    `${API}/projects/:id`,
    inProject(
      (c, project) => {
        const { projects, homes } = assistantOf(backend)
        // The id may stay among the pins of some users. The pinned route skips ids that it cannot
        // find.
        projects.delete(project.id)
        // Its conversations are kept, without a project.
        for (const { conversations } of homes.values()) {
          // All homes are searched, because every user keeps their own conversations there.
          for (const each of conversations) if (each.projectId === project.id) each.projectId = undefined
        }
        return data(c, { id: project.id })
      },
      ['OWNER'],
    ),
  )
  // Both methods first take the id out of the pins, so pinning twice makes no duplicate but moves
  // the project to the front: pinning b in [a, b] gives [b, a].
  for (const method of ['POST', 'DELETE'] as const) {
    app.on(
      method,
      `${API}/projects/:id/pin`,
      inProject((c, project) => {
        const home = homeOf(backend, c.get('user'))
        const others = home.pinnedProjects.filter((id) => id !== project.id)
        home.pinnedProjects = method === 'POST' ? [project.id, ...others] : others
        return data(c, { id: project.id })
      }),
    )
  }

  const access = ({ members, visibility, orgRole }: Project) => ({ members, visibility, orgRole })
  app.get(
    `${API}/projects/:id/members`,
    inProject((c, project) => data(c, access(project))),
  )
  app.put(
    `${API}/projects/:id/members`,
    inProject(
      async (c, project) => {
        const body = await bodyOf<{
          visibility: Project['visibility']
          role: Role
          members: Project['members']
        }>(c)
        // Owners are taken from the stored project and not from the request, so saving the members
        // can never remove them.
        const owners = project.members.filter(({ role }) => role === 'OWNER')
        // Drops entries that would make somebody an owner or list an owner a second time.
        const isGuest = ({ domain, role }: Project['members'][0]) =>
          GUEST_ROLES.includes(role) && !owners.some((owner) => owner.domain === domain)
        // Checked before the first assignment, so a refused request leaves the project as it was.
        if (body.role && !GUEST_ROLES.includes(body.role)) return refuse(c, 400, 'No such role')
        project.visibility = body.visibility ?? 'PRIVATE'
        // The sent role is the one for the whole company. It only counts with `ORG` and falls back
        // to `VIEWER`.
        project.orgRole = project.visibility === 'ORG' ? (body.role ?? 'VIEWER') : null
        // With `ORG`, the sent members are ignored and the present ones stay. Otherwise the sent
        // list replaces all guests, and leaving it out keeps only the owners.
        if (project.visibility !== 'ORG') {
          project.members = [...owners, ...(body.members ?? []).filter(isGuest)]
        }
        touch(project)
        return data(c, access(project))
      },
      ['OWNER'],
    ),
  )
  app.get(
    `${API}/projects/:id/invite-link`,
    inProject((c, project) => data(c, project.invite)),
  )
  app.post(
    `${API}/projects/:id/invite-link`,
    inProject(
      async (c, project) => {
        const { role = 'VIEWER' } = await bodyOf<{ role: Role }>(c)
        if (!GUEST_ROLES.includes(role)) return refuse(c, 400, 'No such role')
        // Replaces any earlier invitation, whose token then no longer matches a project.
        project.invite = { token: randomUUID(), role }
        return data(c, project.invite)
      },
      ['OWNER'],
    ),
  )
  app.delete(
    `${API}/projects/:id/invite-link`,
    inProject(
      (c, project) => {
        // Only stops further people from joining. Those who used the link remain members.
        project.invite = null
        return data(c, null)
      },
      ['OWNER'],
    ),
  )
}
