import type { ServerPerson } from '../../seed/people'
import { createRandom, type Random } from '../../seed/random'
import type { State } from '../../state'
import { type Transaction, waitsFor } from '../expense/transactions'
import type { Comment, Post } from '../feed/seed/social'
import { isPublished } from '../feed/social-json'
import { isOpen, type Task } from '../work/tasks'
import { EXPENSE_TEMPLATES, wordedFor } from './notificationTexts'

export interface ServerNotification {
  notificationId: string
  templateId: string
  fromUserId: string
  toUserId: string
  ownerId: string
  userName: string
  objectId: string | null
  fromGroupId: string | null
  groupName: string | null
  customData: Record<string, unknown> | null
  createdTime: number
  totalLike: number
  totalComment: number
  multiLanguageData?: Record<string, { message: string }>
}

/** The content of a notification. `from` is the user who caused it. */
export type News = Partial<Omit<ServerNotification, 'fromUserId' | 'userName'>> & {
  from: ServerPerson
}

export interface Inbox {
  /** Newest first. */
  notifications: ServerNotification[]
  viewed: Set<string>
  unseen: Set<string>
}

export const createNotification = (
  notificationId: string,
  to: ServerPerson,
  { from, ...news }: News,
): ServerNotification => ({
  notificationId,
  templateId: '',
  fromUserId: from.userId,
  toUserId: to.userId,
  ownerId: from.userId,
  userName: from.displayName,
  objectId: null,
  fromGroupId: null,
  groupName: null,
  customData: {},
  createdTime: Date.now(),
  totalLike: 0,
  totalComment: 0,
  ...news,
})

const SUFFIXES = { en: 'En', vi: '', zhCn: 'ZhCn', th: 'Th', zhTw: 'ZhTw', id: 'Id' }

/** The beginning of a post in each of its languages. */
const excerpt = (post: Post) =>
  Object.fromEntries(
    Object.entries(post.multiLanguageData).map(([lang, block]) => [
      `description${SUFFIXES[lang as keyof typeof SUFFIXES]}`,
      block.message.slice(0, 90),
    ]),
  )

/** The fields that all notifications about a post share. */
export const aboutPost = (state: State, post: Post): Omit<News, 'from'> => ({
  ownerId: post.fromUserId,
  objectId: post.feedId,
  fromGroupId: post.privacyGroupId,
  groupName: state.groups.get(post.privacyGroupId)?.name ?? null,
  customData: excerpt(post),
  totalLike: post.reactions.size,
  totalComment: post.comments.length,
})

/** The last two authors of the comments, without the reader, and the time of the last comment. */
export function aboutComments(state: State, comments: Comment[], reader: ServerPerson) {
  const others = comments.filter(({ fromUserId }) => fromUserId !== reader.userId).reverse()
  const ids = new Set(others.map(({ fromUserId }) => fromUserId))
  const [from, another] = [...ids].map((id) => state.byId.get(id))
  const customData = another ? { anotherUserName: another.displayName } : {}
  return { from, totalComment: ids.size, customData, createdTime: others[0]?.createdTime }
}

/** The last two users who reacted, without the reader. */
export function aboutReactions(state: State, { reactions }: Pick<Post, 'reactions'>, reader: ServerPerson) {
  const all = [...reactions].filter(([id]) => id !== reader.userId).reverse()
  const [from, another] = all.map(([id]) => state.byId.get(id))
  const customData = { reactIcon: all[0]?.[1], ...(another && { anotherUserName: another.displayName }) }
  return { from, totalLike: all.length, customData }
}

interface Pen {
  state: State
  reader: ServerPerson
  random: Random
  tasks: Task[]
  expenses: Transaction[]
  /** The latest posts of others that the reader sees. */
  news: Post[]
  /** Posts of others that mention the reader. */
  mentioning: Post[]
  pinned: Post[]
  own: Post[]
  colleague: ServerPerson
}
type Write = (pen: Pen) => (Omit<News, 'from'> & { from?: ServerPerson }) | undefined

const fromAuthor =
  (list: 'news' | 'mentioning' | 'pinned' = 'news'): Write =>
  ({ state, random, ...posts }) => {
    const post = random.pick(posts[list])
    return (
      post && {
        ...aboutPost(state, post),
        from: state.byId.get(post.fromUserId),
        // A post that mentions the reader may be months old, and so is its notification.
        ...(list === 'mentioning' && { createdTime: post.createdTime }),
      }
    )
  }

/** A notification about a task or request of the reader. `Name` is the code of its type. */
const work =
  (isWanted: (task: Task, pen: Pen) => boolean, custom: (task: Task) => object = () => ({})): Write =>
  (pen) => {
    // Skip types without a name of their own, because "Your request Task" would say nothing.
    const task = pen.random.pick(pen.tasks.filter((each) => each.type[1] !== 'Task' && isWanted(each, pen)))
    if (!task) return undefined
    const other = task.creator === pen.reader ? task.assignee : task.creator
    const [Name, Title] = task.type
    return {
      from: !other || other === pen.reader ? pen.colleague : other,
      objectId: String(task.id),
      customData: { Name, Title, RequestID: String(task.id), ...custom(task) },
    }
  }
const waits = ({ assignee, creator }: Task, { reader }: Pen) => assignee === reader && creator !== reader
const filed = ({ creator }: Task, { reader }: Pen) => creator === reader
const waiting = (code: string) =>
  work(
    (task, pen) => waits(task, pen) && isOpen(task) && task.type[0].includes(code),
    ({ type: [Name] }) => ({ Type: { Name } }),
  )
const parcel = (status: Task['status'], more = {}) =>
  work(
    (task, pen) => filed(task, pen) && task.type[0] === 'af_postal_request' && task.status === status,
    () => more,
  )

const connection =
  (isMutual: boolean): Write =>
  ({ state: { people, connections }, reader, random }) => {
    const mine = connections.get(reader.userId)
    const found = people.filter(
      ({ userId }) => connections.get(userId)?.has(reader.userId) && mine?.has(userId) === isMutual,
    )
    const from = random.pick(found)
    return from && { from, customData: { domainFromUser: from.domain, isConnectTogether: String(isMutual) } }
  }

/** A colleague's anniversary, together with the latest post that congratulates them. */
const anniversary =
  (kind: 'birthday' | 'fullYear', congratulation: RegExp): Write =>
  ({ state, reader, news }) => {
    const post = news.find(
      ({ multiLanguageData: { en }, mentions: [userId] }) =>
        congratulation.test(en?.message ?? '') && userId !== reader.userId,
    )
    const colleague = state.byId.get(post?.mentions[0] ?? '')
    return (
      post &&
      colleague && {
        ...aboutPost(state, post),
        from: colleague,
        ownerId: colleague.userId,
        // The colleague who has the anniversary, not the reader.
        toUserId: colleague.userId,
        groupName: colleague.displayName,
        customData: { anniversary: kind },
        multiLanguageData: wordedFor(kind, { from: colleague.displayName }),
      }
    )
  }

/**
 * The templates about the reader's own expenses, with the status of the expense. All others ask for a
 * decision.
 */
const TOLD: Partial<Record<string, Transaction['status']>> = {
  APPROVER_REJECT: 'cancel',
  EXPENSE_CANCELED: 'cancel',
  APPROVER_COMPLETE: 'completed',
  EXPENSE_COMPLETE: 'completed',
  EXPENSE_EXPIRED: 'completed_expired',
  REMINDER_OWNER: 'in_progress',
}

const expense =
  (templateId: string, hasNumber = true): Write =>
  ({ random, reader, colleague, expenses }) => {
    const told = TOLD[templateId]
    const isMeant = (each: Transaction) =>
      told ? each.owner === reader && each.status === told : each.owner !== reader && waitsFor(each, reader)
    const transaction = random.pick(expenses.filter(isMeant))
    if (!transaction) return undefined
    const other = told ? transaction.pic : transaction.owner
    const from = other === reader ? colleague : other
    const transactionId = `EXP-${transaction.id}`
    return {
      from,
      objectId: String(transaction.id),
      customData: hasNumber ? { transactionId, fromName: from.displayName } : {},
      multiLanguageData: wordedFor(templateId, { from: from.displayName, id: transactionId }),
    }
  }

const comments =
  (from: 'own' | 'news'): Write =>
  ({ state, reader, random, ...posts }) => {
    const post = random.pick(posts[from].filter((each) => each.comments.length > 0))
    return post && { ...aboutPost(state, post), ...aboutComments(state, post.comments, reader) }
  }

const reactions: Write = ({ state, reader, random, own }) => {
  const post = random.pick(own.filter((each) => each.reactions.size > 0))
  if (!post) return undefined
  const about = aboutPost(state, post)
  const who = aboutReactions(state, post, reader)
  return { ...about, ...who, customData: { ...about.customData, ...who.customData } }
}

const newRole: Write = ({ state, reader, random }) => {
  const groups = [...state.groups.values()].filter(
    ({ categoryId, members, createdUserId }) =>
      categoryId === 3 && members.has(reader.userId) && createdUserId !== reader.userId,
  )
  const group = random.pick(groups)
  if (!group) return undefined
  const changedRole = group.members.get(reader.userId)
  return {
    from: state.byId.get(group.createdUserId),
    objectId: group.groupId,
    fromGroupId: group.groupId,
    groupName: group.name,
    customData: { changedRole },
  }
}

/** The latest notifications of every user, one of each kind. */
const LATEST: [templateId: string, write: Write][] = [
  ['COMMENT', comments('own')],
  ['MENTION', fromAuthor('mentioning')],
  ['NEWTASK', waiting('')],
  ['CONNECTION', connection(false)],
  ['LIKE', reactions],
  ['ANNIVERSARY', anniversary('birthday', /^Happy birthday/)],
  ['TASKAPPROVE', work((task, pen) => filed(task, pen) && task.status === 'complete')],
  ['FEEDPOST', fromAuthor()],
  ['EXPENSE_APPROVAL', expense('EXPENSE_APPROVAL')],
  ['CHANGEROLE', newRole],
  ['PINHOTNEWS', fromAuthor('pinned')],
  ['REQUESTLEAVE', waiting('leave')],
  ['CONNECTION', connection(true)],
  ['CARRIER_PICKED_UP', parcel('pickedUp', { carrier: 'Sao Mai Post' })],
  ['COMMENT', comments('news')],
  ['REQUESTWFH', waiting('wfh')],
  ['ANNIVERSARY', anniversary('fullYear', /^Today \S+ celebrates many good years/)],
  [
    'DELEGATED_PARCEL',
    work((task, pen) => waits(task, pen) && isOpen(task) && task.metas?.IsActionReceive === '1'),
  ],
  ['PROCESS_SUCCESS', parcel('delivered')],
  // The app does not know the first template, and the second notification lacks the id of its transaction.
  ['SURVEY', fromAuthor()],
  ['EXPENSE_COMPLETE', expense('EXPENSE_COMPLETE', false)],
  ['TASKREJECT', work((task, pen) => filed(task, pen) && task.status === 'reject')],
  ['PROCESS_FAILED', parcel('cancelled')],
  [
    'SUBMITFAILED',
    work(
      (task, pen) => filed(task, pen) && task.status === 'failed',
      ({ service }) => ({ Name: service }),
    ),
  ],
  [
    'APPROVALFAILED',
    work(
      (task, pen) => waits(task, pen) && isOpen(task),
      ({ type: [, DisplayName] }) => ({ ActionName: 'approve', DisplayName }),
    ),
  ],
  ...EXPENSE_TEMPLATES.filter((id) => id !== 'EXPENSE_APPROVAL').map((id): [string, Write] => [
    id,
    expense(id),
  ]),
]

/** The older notifications, in random order. */
const DAILY: [templateId: string, write: Write][] = [
  ['FEEDPOST', fromAuthor()],
  ['COMMENT', comments('own')],
  ['COMMENT', comments('news')],
  ['LIKE', reactions],
  ['LIKE', reactions],
  ['CONNECTION', connection(true)],
  ['PINHOTNEWS', fromAuthor('pinned')],
]

const COUNTS = { default: 45, empty: 0, busy: 1020 }
const NEW = { default: 5, empty: 0, busy: 120 }

/** Seeds the notifications of one user. */
export function seedInbox(
  state: State,
  reader: ServerPerson,
  { tasks, expenses }: Pick<Pen, 'tasks' | 'expenses'>,
): Inbox {
  const random = createRandom(100 + state.people.indexOf(reader))
  const others = state.people.filter((other) => other !== reader)
  const seen = state.posts
    .filter(({ fromUserId, privacyGroupId }) => {
      const group = state.groups.get(privacyGroupId)
      return fromUserId !== reader.userId && group?.categoryId !== 4 && group?.members.has(reader.userId)
    })
    .filter(isPublished)
  const own = state.posts.filter((post) => post.fromUserId === reader.userId && isPublished(post))
  const news = seen.slice(0, 80)
  const mentioning = seen.filter(({ mentions }) => mentions.includes(reader.userId))
  const pinned = seen.filter(({ isPin }) => isPin)
  const pen = { state, reader, random, tasks, expenses, news, mentioning, pinned, own }

  const notifications: ServerNotification[] = []
  let time = Date.now()
  for (let i = 0; notifications.length < COUNTS[state.scenario] && i < 5000; i++) {
    const [templateId, write] = LATEST[i] ?? random.pick(DAILY)
    const written = write({ ...pen, colleague: random.pick(others) })
    if (!written?.from) continue
    // The comments on a post share one notification.
    const isSame = (other: ServerNotification) =>
      templateId === 'COMMENT' && other.templateId === templateId && other.objectId === written.objectId
    if (notifications.some(isSame)) continue
    time -= random.int(4, 200) * 60_000
    const id = `n-${reader.userId}-${i + 1}`
    const { from } = written
    notifications.push(createNotification(id, reader, { templateId, createdTime: time, ...written, from }))
  }
  notifications.sort((one, other) => other.createdTime - one.createdTime)
  const ids = notifications.map((each) => each.notificationId)
  const unseen = ids.slice(0, NEW[state.scenario])
  return { notifications, viewed: new Set(ids.slice(unseen.length)), unseen: new Set(unseen) }
}
