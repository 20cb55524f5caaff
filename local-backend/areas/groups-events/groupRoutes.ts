import { type App, type Backend, bodyOf, data, numberQuery, type Routes, refuse } from '../../backend'
import { fold } from '../../fold'
import { findPeople } from '../../routes/people'
import { overviewOf, type ServerPerson } from '../../seed/people'
import type { State } from '../../state'
import { groupJson, isPublished, roleIn } from '../feed/social-json'
import { tellOfRole } from '../home-notifications/inboxes'
import type { Role, ServerGroup } from './seedGroups'

const WALL = 4
const ROLES: Role[] = ['ADMIN', 'EXPERT', 'MEMBER']

/** The time of the latest published post in each group. */
function lastActivity({ posts }: State) {
  const times = new Map<string, number>()
  for (const post of posts) {
    // Posts are sorted newest first.
    if (isPublished(post) && !times.has(post.privacyGroupId)) times.set(post.privacyGroupId, post.createdTime)
  }
  return times
}

/** The groups as the list response contains them, the most recently active first. */
function listed(state: State, groups: ServerGroup[]) {
  const times = lastActivity(state)
  const started = Math.min(...times.values(), Date.now())
  return groups
    .map((group) => ({ ...groupJson(group), lastActive: times.get(group.groupId) ?? started }))
    .sort((a, b) => b.lastActive - a.lastActive)
}

const memberJson = (person: ServerPerson, roleId: Role | undefined) => ({ ...overviewOf(person), roleId })

function readingRoutes(app: App, backend: Backend) {
  const groupOf = (id: string | undefined) => backend.state.groups.get(id ?? '')

  app.get('/features/v1/social/group/list-all-group-of-user', (c) => {
    const me = c.get('user').userId
    const mine = [...backend.state.groups.values()].filter(
      ({ categoryId, members }) => categoryId !== WALL && members.has(me),
    )
    return data(c, { groups: listed(backend.state, mine) })
  })

  // Without `enablePost`, the list includes groups that the user has not joined.
  app.get('/features/v1/social/group/list-all-group-of-user-pagination', (c) => {
    const { keyword = '', enablePost, enableUserWall } = c.req.query()
    const me = c.get('user')
    const found = [...backend.state.groups.values()].filter(
      (group) =>
        (group.categoryId !== WALL || enableUserWall === 'true') &&
        (enablePost !== 'true' || roleIn(group, me).enablePost) &&
        fold(group.name).includes(fold(keyword.trim())),
    )
    const offset = numberQuery(c, 'offset', 0)
    const groups = listed(backend.state, found).slice(offset, offset + numberQuery(c, 'limit', 20))
    return data(c, {
      groups: groups.map((group) => ({ group, currentUserRole: roleIn(groupOf(group.groupId), me) })),
      totalGroup: found.length,
    })
  })

  app.get('/features/v2/social/group/detail', (c) => {
    const { state } = backend
    const group = groupOf(c.req.query('groupId'))
    const creator = state.byId.get(group?.createdUserId ?? '')
    if (!group || !creator) return refuse(c, 404, 'No such group')
    return data(c, {
      group: listed(state, [group])[0],
      listAdmin: [...group.members].flatMap(([id, role]) => (role === 'ADMIN' ? [id] : [])),
      createdProfile: overviewOf(creator),
      currentUserRole: roleIn(group, c.get('user')),
    })
  })

  app.get('/features/v1/social/group/list-all-member-group', (c) => {
    const { groupId, searchKey, roleId } = c.req.query()
    const group = groupOf(groupId)
    if (!group) return refuse(c, 404, 'No such group')
    const people = [...group.members].flatMap(([id, role]) =>
      role === roleId ? (backend.state.byId.get(id) ?? []) : [],
    )
    const found = findPeople(people, searchKey)
    const size = numberQuery(c, 'size', 10)
    const start = numberQuery(c, 'page', 0) * size
    return data(c, {
      members: found
        .slice(start, start + size)
        .map((person) => memberJson(person, group.members.get(person.userId))),
      total: found.length,
    })
  })

  app.get('/users/v1/profile/searchByKeywordInGroup', (c) => {
    const group = groupOf(c.req.query('groupId'))
    if (!group) return refuse(c, 404, 'No such group')
    const found = findPeople(backend.state.people, c.req.query('keyword'))
    const offset = numberQuery(c, 'offset', 0)
    const people = found.slice(offset, offset + numberQuery(c, 'limit', 20))
    return data(
      c,
      people.map((person) => memberJson(person, group.members.get(person.userId))),
    )
  })

  app.get('/features/v1/social/hashtag/list-from-group', (c) => {
    const tags = new Map<string, { hashtag: string; feedIds: string[]; totalReaction: number }>()
    for (const post of backend.state.posts) {
      if (post.privacyGroupId !== c.req.query('groupId') || !isPublished(post)) continue
      const used = new Set(Object.values(post.multiLanguageData).flatMap((block) => block.listHashtag))
      for (const hashtag of used) {
        const entry = tags.get(hashtag) ?? { hashtag, feedIds: [], totalReaction: 0 }
        entry.feedIds.push(post.feedId)
        entry.totalReaction += post.reactions.size
        tags.set(hashtag, entry)
      }
    }
    const size = numberQuery(c, 'pageSize', 100)
    const start = (numberQuery(c, 'pageIndex', 1) - 1) * size
    return data(c, {
      hashtagItems: Object.fromEntries([...tags].slice(start, start + size)),
      total: tags.size,
    })
  })
}

function membershipRoutes(app: App, backend: Backend) {
  const DONE = 1
  const REFUSED = 2

  app.get('/features/v1/social/group/join', (c) => {
    const group = backend.state.groups.get(c.req.query('groupId') ?? '')
    if (!group || group.categoryId === WALL) return data(c, REFUSED)
    const me = c.get('user').userId
    if (!group.members.has(me)) group.members.set(me, 'MEMBER')
    return data(c, DONE)
  })

  app.get('/features/v1/social/group/leave-group', (c) => {
    const group = backend.state.groups.get(c.req.query('groupId') ?? '')
    const me = c.get('user').userId
    const admins = [...(group?.members ?? [])].filter(([, role]) => role === 'ADMIN')
    // The last administrator cannot leave the group.
    const isLastAdmin = admins.length === 1 && admins[0]?.[0] === me
    return data(c, !isLastAdmin && group?.members.delete(me) ? DONE : REFUSED)
  })

  /** The group, if the user is one of its administrators. */
  const ownGroup = (id: string | undefined, me: ServerPerson) => {
    const group = backend.state.groups.get(id ?? '')
    return group?.members.get(me.userId) === 'ADMIN' ? group : undefined
  }
  const ADMINS_ONLY = 'Only administrators of the group may do this'

  app.get('/features/v1/social/group/kick-from-group', (c) => {
    const group = ownGroup(c.req.query('groupId'), c.get('user'))
    if (!group) return refuse(c, 403, ADMINS_ONLY)
    const person = backend.state.byDomain.get(c.req.query('domain') ?? '')
    return group.members.delete(person?.userId ?? '') ? data(c, DONE) : refuse(c, 404, 'No such member')
  })

  app.post('/features/v1/admin/group/change-role-member', async (c) => {
    const {
      groupId,
      userId = '',
      roleReq = 0,
    } = await bodyOf<{
      groupId: string
      userId: string
      roleReq: number
    }>(c)
    const group = ownGroup(groupId, c.get('user'))
    if (!group) return refuse(c, 403, ADMINS_ONLY)
    const role = ROLES[roleReq - 1]
    if (!role || !group.members.has(userId)) return refuse(c, 400, 'No such member or role')
    group.members.set(userId, role)
    tellOfRole(backend, group, { from: c.get('user'), userId, changedRole: role })
    return data(c, DONE)
  })

  app.post('/features/v1/admin/group/join', (c) => {
    const { groupId, userId = '' } = c.req.query()
    const group = ownGroup(groupId, c.get('user'))
    if (!group) return refuse(c, 403, ADMINS_ONLY)
    if (!backend.state.byId.has(userId)) return data(c, REFUSED)
    if (!group.members.has(userId)) {
      group.members.set(userId, 'MEMBER')
      tellOfRole(backend, group, { from: c.get('user'), userId, changedRole: 'INVITE' })
    }
    return data(c, DONE)
  })
}

export const groupsRoutes: Routes = (app, backend) => {
  readingRoutes(app, backend)
  membershipRoutes(app, backend)
}
