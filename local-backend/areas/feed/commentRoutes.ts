import { type Backend, bodyOf, data, numberQuery, type Routes, refuse } from '../../backend'
import { tellOfComment } from '../home-notifications/inboxes'
import { mentionsIn } from './postRoutes'
import type { Comment } from './seed/social'
import { commentJson, mayComment, roleIn } from './social-json'

interface Sent {
  feedId: string
  commentId: string
  parentCommentId: string
  message: string
  attachment: Record<string, unknown>
}

/** Finds a comment or a reply, with its post and the list that contains it. */
function find({ state }: Backend, commentId: string | undefined) {
  for (const post of state.posts) {
    for (const list of [post.comments, ...post.comments.map((each) => each.replies)]) {
      const comment = list.find((each) => each.commentId === commentId)
      if (comment) return { post, list, comment }
    }
  }
  return undefined
}

export const commentRoutes: Routes = (app, backend) => {
  // Page 0 contains the newest comments. Within a page, the oldest comment is first.
  app.get('/features/v1/social/comment/list', (c) => {
    const { feedId, commentId } = c.req.query()
    const post = backend.state.posts.find((each) => each.feedId === feedId)
    if (!post) return refuse(c, 404, 'This post is gone')
    const all = commentId
      ? (post.comments.find((each) => each.commentId === commentId)?.replies ?? [])
      : post.comments
    const size = numberQuery(c, 'size', 9)
    const end = Math.max(0, all.length - numberQuery(c, 'page', 0) * size)
    const start = Math.max(0, end - size)
    const comments = all
      .slice(start, end)
      .map((comment) => commentJson(backend.state, comment, post, c.get('user')))
    return data(c, { comments, hasMore: start > 0 })
  })

  app.post('/features/v1/social/comment/post', async (c) => {
    const { feedId, parentCommentId, message = '', attachment } = await bodyOf<Sent>(c)
    const post = backend.state.posts.find((each) => each.feedId === feedId)
    const parent = post?.comments.find((each) => each.commentId === parentCommentId)
    const list = parentCommentId ? parent?.replies : post?.comments
    if (!post || !list) return refuse(c, 404, 'This post is gone')
    if (!mayComment(backend.state, post, c.get('user'))) return refuse(c, 403, 'You cannot comment here')
    if (!message.trim() && !attachment) return refuse(c, 400, 'The comment is empty')
    const comment: Comment = {
      commentId: backend.state.newId('c'),
      fromUserId: c.get('user').userId,
      message,
      createdTime: Date.now(),
      edited: false,
      attachment,
      mentions: mentionsIn([message]),
      reactions: new Map(),
      replies: [],
    }
    list.push(comment)
    tellOfComment(backend, { post, parent, comment, from: c.get('user') })
    return data(c, commentJson(backend.state, comment, post, c.get('user')))
  })

  app.post('/features/v1/social/comment/edit', async (c) => {
    const { commentId, message = '', attachment } = await bodyOf<Sent>(c)
    const found = find(backend, commentId)
    if (!found) return refuse(c, 404, 'This comment is gone')
    if (found.comment.fromUserId !== c.get('user').userId) return refuse(c, 403, 'Not your comment')
    Object.assign(found.comment, { message, attachment, mentions: mentionsIn([message]), edited: true })
    return data(c, commentJson(backend.state, found.comment, found.post, c.get('user')))
  })

  app.delete('/features/v1/social/comment/delete', (c) => {
    const found = find(backend, c.req.query('commentId'))
    if (!found) return refuse(c, 404, 'This comment is gone')
    const { post, list, comment } = found
    const me = c.get('user')
    const isAdmin = roleIn(backend.state.groups.get(post.privacyGroupId), me).roleId === 'ADMIN'
    if (![comment.fromUserId, post.fromUserId].includes(me.userId) && !isAdmin) {
      return refuse(c, 403, 'Not your comment')
    }
    list.splice(list.indexOf(comment), 1)
    return data(c, { commentId: comment.commentId })
  })
}
