import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { type Transaction, transactionsOf } from '../expense/transactions'
import type { Comment, Post } from '../feed/seed/social'
import type { ServerGroup } from '../groups-events/seedGroups'
import { tasksOf } from '../work/seed'
import type { Task } from '../work/tasks'
import { wordedFor } from './notificationTexts'
import {
  aboutComments,
  aboutPost,
  aboutReactions,
  createNotification,
  type Inbox,
  type News,
  seedInbox,
} from './seedNotifications'

const inboxes = kept(() => new Map<ServerPerson, Inbox>())

export function inboxOf(backend: Backend, person: ServerPerson) {
  const held = inboxes(backend)
  const seed = () =>
    seedInbox(backend.state, person, { tasks: tasksOf(backend), expenses: transactionsOf(backend) })
  const inbox = held.get(person) ?? seed()
  held.set(person, inbox)
  return inbox
}

/** Adds a notification at the top. It replaces older ones with the same template and object. */
function tell(backend: Backend, to: ServerPerson | undefined, news: News) {
  if (!to || to === news.from) return
  const inbox = inboxOf(backend, to)
  const { objectId = null, customData } = news
  const isSame = (other: Inbox['notifications'][number]) =>
    other.templateId === news.templateId &&
    other.objectId === objectId &&
    other.customData?.commentId === customData?.commentId &&
    (objectId !== null || other.fromUserId === news.from.userId)
  for (const { notificationId } of inbox.notifications.filter(isSame)) inbox.unseen.delete(notificationId)
  const notification = createNotification(backend.state.newId('n'), to, news)
  inbox.notifications = [notification, ...inbox.notifications.filter((other) => !isSame(other))]
  inbox.unseen.add(notification.notificationId)
}

type Who = { post: Post; from: ServerPerson }

const tellMentioned = (backend: Backend, ids: string[], news: News) => {
  for (const id of ids) tell(backend, backend.state.byId.get(id), { ...news, templateId: 'MENTION' })
}

/** Notifies the users mentioned in a new post and, on a wall, its owner. */
export function tellOfPost(backend: Backend, { post, from }: Who) {
  const { groups, byId } = backend.state
  const about = { ...aboutPost(backend.state, post), from }
  tellMentioned(backend, post.mentions, about)
  const group = groups.get(post.privacyGroupId)
  if (group?.categoryId !== 4) return
  const customData = { ...about.customData, isUserWall: 'true' }
  tell(backend, byId.get(group.createdUserId), { ...about, templateId: 'FEEDPOST', customData })
}

/** Notifies the author of the post or comment that was answered, and the mentioned users. */
export function tellOfComment(
  backend: Backend,
  { post, from, comment, parent }: Who & { comment: Comment; parent?: Comment },
) {
  const { state } = backend
  const about = { ...aboutPost(state, post), templateId: 'COMMENT' }
  const reader = state.byId.get(parent?.fromUserId ?? post.fromUserId)
  if (reader) {
    const { totalComment, customData } = aboutComments(state, parent ? parent.replies : post.comments, reader)
    const reply = parent ? { isReply: 'true', commentId: parent.commentId } : {}
    tell(backend, reader, { ...about, from, totalComment, customData: { ...customData, ...reply } })
  }
  const { commentId, mentions } = comment
  tellMentioned(backend, mentions, { ...about, from, totalComment: 1, customData: { commentId } })
}

export function tellOfReaction(backend: Backend, { post, from, comment }: Who & { comment?: Comment }) {
  const { state } = backend
  const reader = state.byId.get((comment ?? post).fromUserId)
  if (!reader) return
  const about = aboutPost(state, post)
  const { totalLike, customData } = aboutReactions(state, comment ?? post, reader)
  tell(backend, reader, {
    ...about,
    templateId: 'LIKE',
    from,
    ownerId: reader.userId,
    totalLike,
    customData: { ...about.customData, ...customData, ...(comment && { commentId: comment.commentId }) },
  })
}

/** Notifies the author of a pinned post. */
export const tellOfPin = (backend: Backend, { post, from }: Who) =>
  tell(backend, backend.state.byId.get(post.fromUserId), {
    ...aboutPost(backend.state, post),
    templateId: 'PINHOTNEWS',
    from,
  })

/** Purchases and contracts have no type of their own. Notifications name their title instead of "Task". */
const nameOf = ({ type: [, typeName], title }: Task) => (typeName === 'Task' ? title : typeName)

/** Notifies the creator of a request about the decision. */
export function tellOfDecision(
  backend: Backend,
  task: Task,
  outcome: 'approved' | 'rejected',
  from: ServerPerson,
) {
  tell(backend, task.creator, {
    templateId: outcome === 'approved' ? 'TASKAPPROVE' : 'TASKREJECT',
    from,
    objectId: String(task.id),
    customData: { Name: task.type[0], Title: nameOf(task), RequestID: String(task.id) },
  })
}

/** Notifies the person who has to decide about a new or delegated request. */
export const tellOfRequest = (backend: Backend, task: Task, from = task.creator, to = task.assignee) =>
  tell(backend, to, {
    templateId: task.service === 'AF' ? 'DELEGATED_PARCEL' : 'NEWTASK',
    from,
    objectId: String(task.id),
    customData: {
      Type: { Name: task.type[0] },
      Name: task.type[0],
      Title: nameOf(task),
      RequestID: String(task.id),
    },
  })

/**
 * Notifies the owner of an expense about the decision, or the person who has to decide next. Call it before the
 * expense changes, because a new inbox is filled with notifications about expenses as they are.
 */
export function tellOfExpense(
  backend: Backend,
  { id, owner }: Transaction,
  templateId: string,
  from: ServerPerson,
  to: ServerPerson,
) {
  const transactionId = `EXP-${id}`
  // A request for a decision names the owner of the expense, and a decision the person who has made it.
  const named = ['APPROVER_COMPLETE', 'APPROVER_REJECT'].includes(templateId) ? from : owner
  tell(backend, to, {
    templateId,
    from,
    objectId: String(id),
    customData: { transactionId, fromName: from.displayName },
    multiLanguageData: wordedFor(templateId, { from: named.displayName, id: transactionId }),
  })
}

export function tellOfConnection(backend: Backend, from: ServerPerson, to: ServerPerson | undefined) {
  const isMutual = backend.state.connections.get(to?.userId ?? '')?.has(from.userId) ?? false
  const customData = { domainFromUser: from.domain, isConnectTogether: String(isMutual) }
  tell(backend, to, { templateId: 'CONNECTION', from, customData })
}

/** `changedRole` is "INVITE" for a user who was added to the group. */
export const tellOfRole = (
  backend: Backend,
  group: ServerGroup,
  change: { from: ServerPerson; userId: string; changedRole: string },
) =>
  tell(backend, backend.state.byId.get(change.userId), {
    templateId: 'CHANGEROLE',
    from: change.from,
    objectId: group.groupId,
    fromGroupId: group.groupId,
    groupName: group.name,
    customData: { changedRole: change.changedRole },
  })
