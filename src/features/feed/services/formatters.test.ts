import { crashReporter } from '@/platform/crash'
import type { ServerComment, ServerFeed, ServerFeedPage } from '../api/serverRecords'
import { formatUserReaction, INITIAL_COMMENT_REACTION, updateFeedReaction } from '../model/reactions'
import { shortenCount } from '../model/shortenCount'
import { CoreServices } from './CoreServices'
import { FeedHelper } from './FeedHelper'
import { formatFeedAttachment } from './formatFeedAttachment'

jest.mock('@/platform/crash', () => ({ crashReporter: { recordError: jest.fn(), log: jest.fn() } }))

const raw = (fields: Partial<ServerFeed> = {}): ServerFeed => ({
  feedId: 'f1',
  fromUserId: 'u1',
  privacyGroupId: 'g1',
  authorRoleGroup: 'MEMBER',
  multiLanguageData: { en: { message: 'Hello' } },
  dynamicLink: '',
  totalComment: 0,
  isPublish: true,
  ...fields,
})
const users = { u1: { userId: 'u1', domain: 'a.b', displayName: 'A B' } }
const groups = { g1: { groupId: 'g1', categoryId: 1, createdUserId: 'u1' } }
const format = (feed: ServerFeed, rest: object = {}, appLang = 'en') =>
  FeedHelper.formatFeed({ users, groups, feed, ...rest }, appLang)

test.each([
  ['its only language', ['th'], 'en', 'zhCn', 'th'],
  ['the priority language', ['en', 'vi'], 'th', 'vi', 'vi'],
  ['the language of the app rather than the priority language', ['en', 'zhTw'], 'zh_tw', 'en', 'zh_tw'],
  ['the first language in the fixed order', ['id', 'vi'], 'th', undefined, 'vi'],
])('a post is first shown in %s', (_, written, appLang, priorityLanguage, expected) => {
  const blocks = written.map((code) => [code, { message: code }])
  const multiLanguageData = { ja: { message: 'x' }, ...Object.fromEntries(blocks) }
  const post = format(raw({ multiLanguageData, priorityLanguage }), {}, appLang)
  expect(post.defaultLang).toBe(expected)
  expect([...post.defaultLanguages, ...post.otherLanguages]).toHaveLength(6)
})

test('a post needs no text, but versions with a text come first', () => {
  const wordless = { message: '', attachment: [{ type: 'IMAGE', image: [{ big: 'https://a.vn/1.png' }] }] }
  const read = (blocks: object) => format(raw({ multiLanguageData: blocks as never }), {}, 'en')
  expect(read({ en: wordless })).toMatchObject({
    defaultLang: 'en',
    multilangContent: { en: { message: '', attachment: { media: [{}] } } },
  })
  expect(read({ en: wordless, vi: { message: 'Chào' } })).toMatchObject({
    defaultLanguages: ['vi'],
    multilangContent: { en: { message: '' } },
  })
})

test('a post that cannot be read is left out and the others stay', () => {
  const feeds = {
    silent: raw({ feedId: 'silent', multiLanguageData: { en: { message: '', htmlMessage: '<p>Hi</p>' } } }),
    orphan: raw({ feedId: 'orphan', fromUserId: 'gone' }),
    good: raw({ feedId: 'good' }),
  }
  const page: ServerFeedPage = { feedIds: ['silent', 'gone', 'orphan', 'good'], feeds, users, groups }
  const { listFeed, canPost } = CoreServices.formatFeedList(page, 'en')
  expect([listFeed.map(({ id }) => id), canPost]).toEqual([['good'], false])
  expect(crashReporter.recordError).toHaveBeenCalledWith(new Error('Error when format feed: silent'))
  expect(() => format(feeds.orphan)).toThrow('Invalid feed origin')
})

const picture = { type: 'IMAGE', image: [{ big: null }] }
const link = { type: 'LINK', link: { title: 'A page', url: null } }
test.each([
  [
    'attachments without addresses',
    { multiLanguageData: { en: { message: 'x', attachment: [picture, link] } } },
  ],
  ['a hole among its contacts', { supportContacts: [null] }],
  ['a number in place of its language', { priorityLanguage: 7 }],
])('a post with %s is still readable', (_, fields) => {
  const post = format(raw(fields as never))
  expect(post).toMatchObject({ defaultLang: 'en', supportContacts: undefined })
  expect(post.multilangContent.en?.attachment).toEqual({ media: [], file: [] })
})

test('mentioned users get their ids from the keys, and null entries are skipped', () => {
  const mentionData = { u1: { domain: 'a.b', displayName: null }, gone: null }
  const rawComment = { commentId: 'c1', message: '{{u1}}', user: users.u1 }
  const read = (mentions: unknown) =>
    FeedHelper.formatUserComment({
      feedId: 'f1',
      rawComment: { ...rawComment, mentionData: mentions as ServerComment['mentionData'] },
    }).mention
  expect(read(mentionData)).toEqual({ u1: { userId: 'u1', domain: 'a.b', displayName: 'a.b' } })
  expect(read(null)).toBeUndefined()
})

const wall = { groups: { g1: { groupId: 'g1', categoryId: 4 } } }
test.each([
  ['a stranger in a group', {}, false],
  ['a member who may comment', { currentUserRole: { roleId: 'MEMBER', enableComment: true } }, true],
  ['an administrator', { currentUserRole: { roleId: 'ADMIN', enableComment: false } }, true],
  ['somebody missing in the list of roles', { currentUserRoles: {} }, false],
  ['a connection on a wall', { ...wall, connected: true }, true],
  ['a stranger on a wall', { ...wall, connected: false }, false],
  ['anybody on a wall that says nothing', wall, true],
])('%s: whether comments are allowed (%#)', (_, rest, expected) => {
  expect(format(raw(), rest).interactionEnabled).toBe(expected)
})

test('attachments are sorted by type, with the last link and the first picture of each entry', () => {
  const picture = { big: 'https://files.test/a.jpg' }
  const link = (url: string) => ({ type: 'LINK', link: { title: url, url } })
  const event = { eventId: 'e1', language: 'indo', subject: 'Rapat', bodyPreview: '' }
  const result = formatFeedAttachment([
    { type: 'IMAGE', image: [picture, picture] },
    { type: 'IMAGE', image: [] },
    { type: 'IMAGE', image: [picture] },
    { type: 'VIDEO', video: { url: 'v' } },
    { type: 'constructor' },
    link('one'),
    link('two'),
    { type: 'Event', event },
  ])
  expect(result.media.map(({ type }) => type)).toEqual(['image', 'image', 'video'])
  expect(new Set(result.media.map(({ id }) => id)).size).toBe(3)
  expect(result.media[0].id).toMatch(/^image-attachment-id-[a-z\d]{3}$/)
  expect(result.link?.path).toBe('two')
  expect(result.event).toMatchObject({ id: 'e1', content: { id: { subject: 'Rapat' } } })
})

const counts = (summary: ReturnType<typeof formatUserReaction>) =>
  summary.reactions.flatMap(({ key, value }) => (value ? [`${key} ${value}`] : [])).join()

test('reactions are ordered by count, equal ones in the fixed order', () => {
  const summary = formatUserReaction({ like: 2, love: 2, wow: 5, all: 9 })
  expect([counts(summary), summary.total, summary.reactions.length]).toEqual(['wow 5,like 2,love 2', 9, 8])
})

const liked = formatUserReaction({ like: 2, love: 1, all: 3 }, 'like')
test.each([
  ['another reaction', liked, 'love', 'love 2,like 1', 3, 'love'],
  ['to remove the reaction', liked, 'remove', 'like 1,love 1', 2, undefined],
  [
    'a reaction for the first time',
    formatUserReaction({ like: 2, all: 2 }),
    'haha',
    'like 2,haha 1',
    3,
    'haha',
  ],
  ['the first reaction of all users', INITIAL_COMMENT_REACTION, 'wow', 'wow 1', 1, 'wow'],
  ['to remove a reaction that does not exist', INITIAL_COMMENT_REACTION, 'remove', '', 0, undefined],
])('choosing %s', (_, before, action, expected, total, userReacted) => {
  const copy = structuredClone(before)
  const after = updateFeedReaction(before, action)
  expect([counts(after), after.total, after.userReacted]).toEqual([expected, total, userReacted])
  expect(before).toEqual(copy)
})

test.each([
  ['<p>Text</p>', false],
  ['line one\nsee <br/> there', false],
  ['a < b', true],
  ['I <3 you', true],
  ['a <b> c', true],
  ['<p>\nText\n</p>', true],
  ['<'.repeat(100_000), true],
])('a post with the text %.20j can be edited: %s', (message, expected) => {
  const { multilangContent } = format(raw({ multiLanguageData: { en: { message } } }))
  expect(FeedHelper.checkFeedCanEditContent({ multilangContent })).toBe(expected)
})

test('tells how soon a post expires', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) })
  const days = [
    [10, 11],
    [10, 13],
    [11, 23],
    [17, 12],
  ].map(([day, hour]) => FeedHelper.getFeedExpireStatus(new Date(2026, 2, day, hour)))
  jest.useRealTimers()
  expect(days).toEqual(['expired', 'expire-today', 'expire-tomorrow', 'normal'])
})

test.each([
  [999, '999'],
  [1999, '1k'],
  [999_999, '999k'],
  [3_000_000, '3Tr'],
  [12_999_999, '12Tr9'],
])('%d views read as %s', (count, text) => expect(shortenCount(count)).toBe(text))
