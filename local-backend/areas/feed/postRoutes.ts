import { type App, type Backend, bodyOf, data, numberQuery, type Routes, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import type { State } from '../../state'
import { tellOfPin, tellOfPost, tellOfReaction } from '../home-notifications/inboxes'
import { mailMembers } from './groupMails'
import { type Block, type Post, REACTIONS, type Reaction } from './seed/social'
import { sharedMailsOf } from './sharedMails'
import {
  isConnectedTo,
  isPublished,
  pageJson,
  reactedJson,
  roleIn,
  shareLink,
  singleJson,
} from './social-json'

export const mentionsIn = (texts: string[]) => [
  ...new Set(
    texts.flatMap((text) => [...text.matchAll(/\{\{([^{}]+)\}\}/g)].map((match) => match[1] as string)),
  ),
]

/** Only the author can see a scheduled post. */
export const isVisible = (post: Post, viewer: ServerPerson) =>
  isPublished(post) || post.fromUserId === viewer.userId

const homeOf = (state: State, viewer: ServerPerson) =>
  state.posts.filter((post) => {
    const group = state.groups.get(post.privacyGroupId)
    const isMine =
      group?.categoryId === 4 ? isConnectedTo(state, group, viewer) : group?.members.has(viewer.userId)
    return isMine && isVisible(post, viewer)
  })

const mayManage = (state: State, post: Post, viewer: ServerPerson) =>
  post.fromUserId === viewer.userId ||
  roleIn(state.groups.get(post.privacyGroupId), viewer).roleId === 'ADMIN'

const findPost = (backend: Backend, id: string | undefined) =>
  backend.state.posts.find((post) => post.feedId === id)

function readingRoutes(app: App, backend: Backend) {
  app.get('/features/v2/social/feed/list-user-home', (c) => {
    const offset = numberQuery(c, 'offset', 0)
    const found = homeOf(backend.state, c.get('user'))
    return data(
      c,
      pageJson(backend.state, found.slice(offset, offset + numberQuery(c, 'limit', 5)), c.get('user'), true),
    )
  })

  // Without a group id, returns the posts of all groups, as on the home page.
  app.get('/features/v2/social/feed/list-group-home', (c) => {
    const { state } = backend
    const viewer = c.get('user')
    const group = state.groups.get(c.req.query('groupId') ?? '')
    const offset = numberQuery(c, 'offset', 0)
    const found = group
      ? state.posts.filter((post) => post.privacyGroupId === group.groupId && isVisible(post, viewer))
      : homeOf(state, viewer)
    const isWall = group?.categoryId === 4
    const canPost = isWall ? isConnectedTo(state, group, viewer) : roleIn(group, viewer).enablePost
    const answer = pageJson(state, found.slice(offset, offset + numberQuery(c, 'limit', 10)), viewer, canPost)
    return data(c, isWall ? { ...answer, connected: isConnectedTo(state, group, viewer) } : answer)
  })

  app.get('/features/v2/social/feed/detail/:id', (c) => {
    const post = findPost(backend, c.req.param('id'))
    if (!post || !isVisible(post, c.get('user'))) return refuse(c, 404, 'This post is gone')
    return data(c, singleJson(backend.state, post, c.get('user')))
  })

  app.get('/features/v2/social/feed/:id/share', (c) => {
    const post = findPost(backend, c.req.param('id'))
    return post ? data(c, shareLink(backend.state, post.feedId)) : refuse(c, 404, 'This post is gone')
  })

  app.post('/features/v1/social/view/viewFeed', (c) => {
    const post = findPost(backend, c.req.query('feedId'))
    if (post) post.views += 1
    return data(c, { totalView: post?.views ?? 0 })
  })

  app.post('/features/v1/social/feed/shareToMail', async (c) => {
    const { feedId, toEmails } = await bodyOf<{ feedId: string; toEmails: string[] }>(c)
    if (!findPost(backend, feedId) || !toEmails?.length) return refuse(c, 400, 'Nobody to send it to')
    sharedMailsOf(backend).push({ feedId: feedId as string, toEmails })
    return data(c, { sent: toEmails.length })
  })
}

interface Creation {
  multiLanguageData: Record<string, Partial<Block>>
  privacyGroupId: string
  isSendMail: boolean
  startDate: string
  expirationDate: string
  supportContacts: Post['supportContacts']
}

function writingRoutes(app: App, backend: Backend) {
  app.post('/features/v2/social/feed/post', async (c) => {
    const { state } = backend
    const author = c.get('user')
    const sent = await bodyOf<Creation>(c)
    const group = state.groups.get(sent.privacyGroupId ?? '')
    if (!group) return refuse(c, 400, 'No such group')
    const isAllowed =
      group.categoryId === 4 ? isConnectedTo(state, group, author) : roleIn(group, author).enablePost
    if (!isAllowed) return refuse(c, 403, 'You cannot post here')
    const blocks = Object.entries(sent.multiLanguageData ?? {}).map(([lang, block]) => [
      lang,
      {
        message: block.message ?? '',
        listHashtag: block.listHashtag ?? [],
        attachment: block.attachment ?? [],
      },
    ]) as [string, Block][]
    if (!blocks.some(([, block]) => block.message || block.attachment.length)) {
      return refuse(c, 400, 'The post is empty')
    }
    const post: Post = {
      feedId: state.newId('f'),
      fromUserId: author.userId,
      privacyGroupId: group.groupId,
      createdTime: Date.now(),
      multiLanguageData: Object.fromEntries(blocks),
      priorityLanguage: blocks[0]?.[0] as Post['priorityLanguage'],
      mentions: mentionsIn(blocks.map(([, block]) => block.message)),
      supportContacts: sent.supportContacts ?? [],
      isPin: false,
      startDate: sent.startDate,
      expirationDate: sent.expirationDate,
      views: 0,
      reactions: new Map(),
      comments: [],
    }
    state.posts.unshift(post)
    // Until a scheduled post is published, the notified users could not open it.
    if (isPublished(post)) tellOfPost(backend, { post, from: author })
    if (sent.isSendMail) mailMembers(backend, group, post.feedId)
    return data(c, singleJson(state, post, author))
  })

  app.delete('/features/v1/social/feed/delete/:id', (c) => {
    const post = findPost(backend, c.req.param('id'))
    if (!post) return refuse(c, 404, 'This post is gone')
    if (!mayManage(backend.state, post, c.get('user'))) return refuse(c, 403, 'Not your post')
    backend.state.posts = backend.state.posts.filter((each) => each !== post)
    return data(c, { feedId: post.feedId })
  })

  app.post('/features/v2/social/hotNews/pinOrUnpinHotNews', async (c) => {
    const { feedId, isPin } = await bodyOf<{ feedId: string; isPin: boolean }>(c)
    const post = findPost(backend, feedId)
    if (!post) return refuse(c, 404, 'This post is gone')
    const { enablePinHotNew } = roleIn(backend.state.groups.get(post.privacyGroupId), c.get('user'))
    if (!enablePinHotNew) return refuse(c, 403, 'Only administrators of the group pin posts')
    post.isPin = isPin === true
    if (post.isPin) tellOfPin(backend, { post, from: c.get('user') })
    return data(c, { feedId, isPin: post.isPin })
  })
}

function reactionRoutes(app: App, backend: Backend) {
  const find = (feedId?: string, commentId?: string) => {
    const post = findPost(backend, feedId)
    const comment = post?.comments
      .flatMap((each) => [each, ...each.replies])
      .find((each) => each.commentId === commentId)
    return { post, comment, reactions: commentId ? comment?.reactions : post?.reactions }
  }

  app.post('/features/v2/social/like/react', (c) => {
    const { feedId, commentId, reactIcon } = c.req.query()
    const { post, comment, reactions } = find(feedId, commentId)
    if (!post || !reactions) return refuse(c, 404, 'This is gone')
    const me = c.get('user').userId
    if (reactIcon === 'remove') reactions.delete(me)
    else if (REACTIONS.some((each) => each === reactIcon)) reactions.set(me, reactIcon as Reaction)
    else return refuse(c, 400, `Reactions: ${REACTIONS.join(', ')}`)
    if (reactions.has(me)) tellOfReaction(backend, { post, comment, from: c.get('user') })
    return data(c, { total: reactions.size, userReacted: reactions.get(me) ?? null })
  })

  app.get('/features/v2/social/like/list-user-react', (c) => {
    const { feedId, commentId, reactIcon = 'all' } = c.req.query()
    const { reactions } = find(feedId, commentId)
    if (!reactions) return refuse(c, 404, 'This is gone')
    return data(
      c,
      reactedJson(
        backend.state,
        reactions,
        reactIcon,
        numberQuery(c, 'offset', 0),
        numberQuery(c, 'limit', 12),
      ),
    )
  })
}

export const postRoutes: Routes = (app, backend) => {
  readingRoutes(app, backend)
  writingRoutes(app, backend)
  reactionRoutes(app, backend)
}
