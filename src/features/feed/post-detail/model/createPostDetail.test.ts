import { withLocalBackend } from '@/foundation/testing/localBackend'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { FeedComment } from '../../model/FeedComment'
import { editOf, replyTo } from './commentText'
import { createPostDetail } from './createPostDetail'

jest.mock('@/foundation/navigation/navigationService')
jest.mock('@/overlays/hosts/calls')
jest.mock('@/platform/keyboard', () => ({ keyboard: { dismiss: jest.fn() } }))

const backend = withLocalBackend()

const anna = { userId: '1', domain: 'anna', displayName: 'Anna Le' }
const comment = (fields: Partial<FeedComment>) =>
  ({ id: 'c1', feedId: 'f1', author: anna, replyComments: [], ...fields }) as FeedComment

test('a mentioned user is not suggested again until the comment has been sent', async () => {
  await backend.signIn('linh.nguyen')
  const post = createPostDetail()
  const find = async () => {
    await post.getMentionUsers('thảo vũ', '')
    return post.state.mentionUsers.map(({ displayName }) => displayName)
  }
  expect(await find()).toEqual(['Thảo Vũ'])
  const [thao] = post.state.mentionUsers
  post.setText({ raw: `{{${thao.userId}}} and `, formatted: 'Thảo Vũ and ' })
  expect(await find()).toEqual([])

  const chosen = { [thao.userId]: thao, [anna.userId]: anna }
  expect(post.takeContent(chosen)).toMatchObject({ type: 'Normal', mention: { [thao.userId]: thao } })
  expect(post.takeContent(chosen)).toBeUndefined()
  expect(await find()).toEqual(['Thảo Vũ'])
})

test('a reply to a reply belongs to the root comment and mentions its author', () => {
  const post = createPostDetail()
  post.setInitialComment(replyTo(comment({ id: 'reply' }), 'root'))
  post.setText({ raw: '{{1}} yes', formatted: 'Anna Le yes' })
  expect(post.takeContent({ 1: anna })).toMatchObject({
    type: 'Reply',
    parentCommentId: 'root',
    mention: { 1: anna },
    id: expect.stringMatching(/^\d{13}$/),
  })
})

test.each([
  ['image', 1],
  ['gif', 1],
  ['link', 0],
])('editing a comment takes over its %s as an attachment: %i', (type, count) => {
  const post = createPostDetail()
  const attachment = { id: 'a', path: 'https://a.vn', type, origin: 'network' } as FeedComment['attachment']
  post.setInitialComment(editOf(comment({ message: 'https://a.vn', attachment })))
  expect(post.state.storageMedias).toHaveLength(count)
})

test('a reply shows the field without the attachment of a comment edited before', () => {
  const post = createPostDetail()
  const attachment = { id: 'a', path: 'a', type: 'image' } as FeedComment['attachment']
  post.setInitialComment(editOf(comment({ message: 'Look', attachment })))
  post.setInitialComment(replyTo(comment({ id: 'c2' }), 'c2'))
  expect(post.state).toMatchObject({ isFooterShown: true, storageMedias: [] })
})

test('a picture and a GIF replace each other, and each open post has its own', () => {
  const [post, other] = [createPostDetail(), createPostDetail()]
  post.updateMedias([{ id: 'p', path: 'p' }])
  post.onSelectCommentAction('add-gif')
  const [, args] = jest.mocked(showBottomSheet).mock.lastCall as [string, { props: any }]
  args.props.onSelected({ media: { id: 'party', url: 'party.gif', aspectRatio: 1 } })
  expect(post.state).toMatchObject({ storageMedias: [], gif: { id: 'party', origin: 'gif' } })
  expect(other.state.gif).toBeUndefined()
  // The GIF is removed before the gallery opens, even if no picture is chosen there.
  post.onSelectCommentAction('add-image')
  expect(post.state.gif).toBeUndefined()
})

test('a reaction to a comment shows until the comment has new counts', async () => {
  await backend.signIn('linh.nguyen')
  const post = createPostDetail()
  const counts = (like: number, userReacted?: string) => ({
    reactions: [{ key: 'like', value: like }],
    total: like,
    userReacted,
  })
  post.react(comment({ totalReaction: counts(1) }), 'like')
  expect(post.reactionsOf(comment({ totalReaction: counts(1) }))).toEqual(counts(2, 'like'))
  expect(post.reactionsOf(comment({ id: 'c2', totalReaction: counts(1) }))).toEqual(counts(1))
  expect(post.reactionsOf(comment({ totalReaction: counts(5, 'like') }))).toEqual(counts(5, 'like'))
})
