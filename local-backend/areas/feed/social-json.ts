import { escapeUTF8 } from 'entities'
import { mapTexts } from '../../seed/languages'
import { overviewOf, type ServerPerson } from '../../seed/people'
import type { State } from '../../state'
import { SUPPORT_SERVICES } from '../contacts-support/supportServices'
import type { ServerGroup } from '../groups-events/seedGroups'
import { type Comment, type Post, REACTIONS, type Reaction } from './seed/social'

/** Converts records to the JSON of the API, as one user sees them. */

/**
 * The API returns the texts of posts and comments as HTML. Copied links get the host of the web portal, because
 * the app does not open links to localhost or an IP address.
 */
const textJson = ({ origin }: State, text: string) =>
  escapeUTF8(text.replaceAll(`${origin}/`, 'https://staff.zuridor.example/'))

const blocksJson = (state: State, blocks: Post['multiLanguageData']) =>
  Object.fromEntries(
    Object.entries(blocks).map(([lang, block]) => [
      lang,
      { ...block, message: textJson(state, block.message) },
    ]),
  )

export const isPublished = (post: Post) => !post.startDate || Date.parse(post.startDate) <= Date.now()

const countsOf = (reactions: Map<string, Reaction>) => {
  const counts: Record<string, number> = { all: reactions.size }
  for (const reaction of reactions.values()) counts[reaction] = (counts[reaction] ?? 0) + 1
  return reactions.size ? counts : {}
}

const mentionsOf = (state: State, ids: string[]) =>
  Object.fromEntries(
    ids.flatMap((id) => {
      const person = state.byId.get(id)
      return person ? [[id, { userId: id, domain: person.domain, displayName: person.displayName }]] : []
    }),
  )

const contactOf = (state: State, { type, supportContactId }: Post['supportContacts'][number]) => {
  const person = state.byId.get(supportContactId)
  if (type === 'user' && person) {
    const { domain, title, department, avatar, displayName } = person
    const multiLanguageData = { en: { name: displayName } }
    return { type, supportContactId, domain, title, department, avatar, multiLanguageData }
  }
  const service = SUPPORT_SERVICES.find((each) => each.supportContactId === supportContactId)
  if (!service) return undefined
  const multiLanguageData = Object.fromEntries(
    Object.entries(mapTexts(service.names, (name) => ({ name }))).map(([lang, entry]) => [
      lang,
      { ...entry, description: service.descriptions[lang as 'en'] ?? '' },
    ]),
  )
  const avatar = service.picture ? state.media(service.picture) : null
  return { type, supportContactId, avatar, multiLanguageData }
}

export const roleIn = (group: ServerGroup | undefined, viewer: ServerPerson) => {
  const roleId = group?.members.get(viewer.userId) ?? 'ANONYMOUS'
  return {
    roleId,
    enableComment: roleId !== 'ANONYMOUS',
    // Only administrators may post in a private group.
    enablePost: group?.privacy === 'PRIVATE' ? roleId === 'ADMIN' : roleId !== 'ANONYMOUS',
    enableEvent: roleId === 'ADMIN' || roleId === 'EXPERT',
    enablePinHotNew: roleId === 'ADMIN',
  }
}

export const groupJson = ({ members, themes, ...group }: ServerGroup) => ({
  ...group,
  totalMember: members.size,
})

export const postJson = (state: State, post: Post, viewer: ServerPerson) => {
  const { fromUserId, reactions, comments, mentions, supportContacts, views, ...kept } = post
  const group = state.groups.get(post.privacyGroupId)
  return {
    ...kept,
    multiLanguageData: blocksJson(state, post.multiLanguageData),
    fromUserId,
    authorRoleGroup: group?.members.get(fromUserId) ?? 'ANONYMOUS',
    postToUserWall: group?.categoryId === 4,
    mentionData: mentionsOf(state, mentions),
    supportContacts: supportContacts.flatMap((contact) => contactOf(state, contact) ?? []),
    dynamicLink: shareLink(state, post.feedId),
    totalReaction: countsOf(reactions),
    userReacted: reactions.get(viewer.userId) ?? null,
    totalComment: comments.length,
    totalView: views,
    isPublish: isPublished(post),
  }
}

export const shareLink = ({ origin }: State, feedId: string) => `${origin}/feed-detail?id=${feedId}`

/** The authors, groups and group owners of some posts, and whether the viewer is connected to them. */
function surroundings(state: State, posts: Post[], viewer: ServerPerson) {
  const groups = new Map(
    posts.flatMap((post) => {
      const group = state.groups.get(post.privacyGroupId)
      return group ? [[group.groupId, group] as const] : []
    }),
  )
  const ids = new Set([
    ...posts.map((post) => post.fromUserId),
    ...[...groups.values()].map((each) => each.createdUserId),
  ])
  const mine = state.connections.get(viewer.userId)
  const users = [...ids].flatMap((id) => {
    const person = state.byId.get(id)
    return person ? [[id, { ...overviewOf(person), isConnected: mine?.has(id) ?? false }] as const] : []
  })
  return {
    users: Object.fromEntries(users),
    groups: Object.fromEntries([...groups].map(([id, group]) => [id, groupJson(group)])),
  }
}

export const pageJson = (state: State, posts: Post[], viewer: ServerPerson, canPost: boolean) => ({
  feedIds: posts.map((post) => post.feedId),
  feeds: Object.fromEntries(posts.map((post) => [post.feedId, postJson(state, post, viewer)])),
  ...surroundings(state, posts, viewer),
  currentUserRoles: Object.fromEntries(
    posts.map((post) => [post.feedId, roleIn(state.groups.get(post.privacyGroupId), viewer)]),
  ),
  canPost,
})

/** Whether the viewer is the owner of a wall or connected to them. */
export const isConnectedTo = (state: State, group: ServerGroup | undefined, viewer: ServerPerson) =>
  group?.createdUserId === viewer.userId ||
  (state.connections.get(viewer.userId)?.has(group?.createdUserId ?? '') ?? false)

/** On a wall its owner and their connections may comment, in a group its members. */
export const mayComment = (state: State, post: Post, viewer: ServerPerson) => {
  const group = state.groups.get(post.privacyGroupId)
  return group?.categoryId === 4 ? isConnectedTo(state, group, viewer) : roleIn(group, viewer).enableComment
}

export const singleJson = (state: State, post: Post, viewer: ServerPerson) => {
  const group = state.groups.get(post.privacyGroupId)
  return {
    feed: postJson(state, post, viewer),
    ...surroundings(state, [post], viewer),
    currentUserRole: roleIn(group, viewer),
    ...(group?.categoryId === 4 ? { connected: isConnectedTo(state, group, viewer) } : {}),
  }
}

export const commentJson = (state: State, comment: Comment, post: Post, viewer: ServerPerson) => {
  const author = state.byId.get(comment.fromUserId) as ServerPerson
  const roleGroup = state.groups.get(post.privacyGroupId)?.members.get(author.userId) ?? 'ANONYMOUS'
  return {
    commentId: comment.commentId,
    message: textJson(state, comment.message),
    createdTime: comment.createdTime,
    edited: comment.edited,
    admin: roleGroup === 'ADMIN',
    user: { ...overviewOf(author), roleGroup },
    attachment: comment.attachment,
    mentionData: mentionsOf(state, comment.mentions),
    totalReply: comment.replies.length,
    totalReaction: countsOf(comment.reactions),
    userReacted: comment.reactions.get(viewer.userId) ?? null,
  }
}

export const reactedJson = (
  state: State,
  reactions: Map<string, Reaction>,
  wanted: string,
  offset: number,
  limit: number,
) => {
  const found = [...reactions].filter(([, reaction]) => wanted === 'all' || reaction === wanted)
  return {
    general: {
      ...Object.fromEntries(REACTIONS.map((reaction) => [reaction, 0])),
      all: 0,
      ...countsOf(reactions),
    },
    users: found.slice(offset, offset + limit).flatMap(([id, reactIcon]) => {
      const person = state.byId.get(id)
      return person ? [{ ...overviewOf(person), reactIcon, mention: '' }] : []
    }),
    hasMore: offset + limit < found.length,
  }
}
