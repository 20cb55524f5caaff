import { i18n, loadAllLanguages } from '@/i18n/i18n'
import type { NotificationEntry } from '../api/serverRecords'
import { NotificationFormatter } from './NotificationFormatter'

beforeAll(async () => {
  await i18n.changeLanguage('en')
  await loadAllLanguages()
})

const entry: NotificationEntry = {
  notificationId: 'n1',
  templateId: 'FEEDPOST',
  fromUserId: 'lan',
  toUserId: 'me',
  ownerId: 'me',
  userName: 'Lan',
  objectId: '77',
  fromGroupId: 'g1',
  groupName: 'Runners',
  customData: {},
  createdTime: 0,
  totalLike: 1,
  totalComment: 1,
}
const reader = {
  userId: 'me',
  userWallId: 'wall',
  users: [{ userId: 'minh', domain: 'minh', displayName: 'Minh' }],
}
const word = (fields: Partial<NotificationEntry>) =>
  NotificationFormatter.formatContent({ ...entry, ...fields }, reader)

const on = (templateId: string, customData: object = {}, fields: Partial<NotificationEntry> = {}) => ({
  templateId,
  customData,
  ...fields,
})
const wall = { fromGroupId: 'wall' }
const others = { ownerId: 'minh' }
const two = { anotherUserName: 'Hoa' }

test.each<[Partial<NotificationEntry>, string, unknown[]]>([
  [on('FEEDPOST', { description: 'Hi' }), 'Lan uploaded a post in Runners: "Hi"', ['Lan', 'Runners']],
  [
    // The server cuts the text of the post, here within the second mention.
    on('FEEDPOST', { description: 'Thanks {{u1002}} and {{u10' }),
    'Lan uploaded a post in Runners: "Thanks … and …"',
    ['Lan', 'Runners'],
  ],
  [
    on('FEEDPOST', { description: 'Thanks {' }),
    'Lan uploaded a post in Runners: "Thanks …"',
    ['Lan', 'Runners'],
  ],
  [
    on('FEEDPOST', { description: '"Stay curious", she said' }),
    'Lan uploaded a post in Runners: ""Stay curious", she said"',
    ['Lan', 'Runners'],
  ],
  [on('FEEDPOST', { description: '<p>&nbsp;</p>' }), 'Lan uploaded a post in Runners', ['Lan', 'Runners']],
  [on('FEEDPOST', { isUserWall: 'true' }, wall), 'Lan posted on your wall', ['Lan']],
  [on('FEEDPOST', {}, wall), 'Lan uploaded a post in Runners', ['Lan', 'Runners']],
  [
    on('COMMENT', { isReply: 'true', ...two }, { totalComment: 5 }),
    'Lan and 4 others replied to your comment',
    ['Lan', 'Hoa', ' 4 '],
  ],
  [on('COMMENT', {}, { totalComment: 5 }), 'Lan commented on your post', ['Lan', ' 4 ']],
  [on('COMMENT', two, { totalComment: 2 }), 'Lan and Hoa commented on your post', ['Lan', 'Hoa', ' 1 ']],
  [on('COMMENT', {}, { ownerId: 'lan' }), 'Lan commented on their post', ['Lan']],
  [on('COMMENT', {}, others), "Lan commented to Minh's post", ['Lan', 'Minh', 'Runners']],
  [on('COMMENT', {}, { ...others, ...wall }), 'Lan commented on your post', ['Lan', ' 0 ']],
  [on('LIKE', { reactIcon: 'like' }), 'Lan liked your post in Runners', ['Lan', 'Runners']],
  [on('LIKE', {}, { totalLike: 2 }), 'Lan reacted to your post in Runners', ['Lan', 'Runners']],
  [
    on('LIKE', two, { totalLike: 2 }),
    'Lan and Hoa reacted to your post in Runners',
    ['Lan', 'Runners', 'Hoa'],
  ],
  [on('LIKE', {}, { totalLike: 3, ...wall }), 'Lan and 2 others reacted to your post', ['Lan']],
  [on('LIKE', { commentId: 'c1' }, wall), 'Lan reacted to your comment', ['Lan']],
  [on('LIKE', { commentId: 'c1' }), 'Lan reacted to your comment', ['Lan', 'Runners']],
  [
    on('LIKE', { reactIcon: 'like' }, { ...others, ...wall }),
    'Lan liked a post on your wall',
    ['Lan', 'Runners'],
  ],
  [on('MENTION'), 'Lan mentioned you in a post in Runners', ['Lan', 'Runners']],
  [on('MENTION', { commentId: 'c1' }), 'Lan mentioned you in a comment', ['Lan', ' 0 ']],
  [on('PINHOTNEWS'), 'Lan has pinned a post to hot news.', ['Lan']],
  [
    on('TASKAPPROVE', { Name: 'hr_leave_request', Title: 'Nghỉ phép' }),
    'Your request Leave request has been approved by Lan.',
    ['Lan', 'Nghỉ phép', 'Leave request'],
  ],
  [
    on('TASKREJECT', { Title: 'A chair' }),
    'Your request A chair has been rejected by Lan.',
    ['Lan', 'A chair'],
  ],
  [
    on('NEWTASK', { Name: 'DIdiz', Title: 'A contract', RequestID: 9 }),
    'A new task A contract #9 from Lan is still waiting for you',
    ['Lan', 'A contract', '9'],
  ],
  [
    on('REQUESTWFH', { Name: 'HR', Title: 'WFH', Type: { Name: 'hr_wfh' }, RequestID: '9' }),
    'A new task Wfh #9 from Lan is still waiting for you',
    ['Lan', 'WFH', 'Wfh', '9'],
  ],
  [
    on('CARRIER_PICKED_UP', { RequestID: '9', carrier: 'Express' }),
    'Domestic Shipping request #77 has been picked up by Express.',
    ['Domestic Shipping', '77', 'Express'],
  ],
  [
    on('PROCESS_SUCCESS', { RequestID: 9 }),
    'Your Domestic Shipping request #9 was successfully processed.',
    ['Domestic Shipping', '9'],
  ],
  [
    on('CONNECTION', { isConnectTogether: 'True' }),
    'Lan connected with you. Do you want to connect back with Lan?',
    ['Lan'],
  ],
  [
    on('CHANGEROLE', { changedRole: 'INVITE' }),
    'Lan add you to the group Runners',
    ['Runners', 'INVITE', 'Lan'],
  ],
  [on('CHANGEROLE', null!), 'Lan changed your role in Runners', ['Runners', 'Lan']],
])('%j reads: %s', (fields, message, boldWords) => {
  const { en } = word(fields)!
  expect(en?.message).toBe(message)
  expect(en?.boldWords).toEqual(expect.arrayContaining(boldWords))
})

test('a post is quoted in each app language or another one, and an empty post is not quoted', () => {
  const thai = word(on('FEEDPOST', { descriptionTh: '<p>สวัสดี<br/><br>ครับ</p>' }))!
  for (const { message } of Object.values(thai)) expect(message).toContain('"สวัสดี ครับ"')

  const mixed = word(on('FEEDPOST', { descriptionEn: 'Hello', description: '' }))!
  expect(mixed.en?.message).toContain('Hello')
  expect(mixed.vi?.message).toMatch(/Runners$/)
  // The Chinese translations use a full-width colon.
  const empty = word(on('FEEDPOST'))!
  expect(Object.values(empty).filter(({ message }) => /[:："]/.test(message))).toEqual([])
})

test('fillGaps replaces missing fields of an entry by defaults', () => {
  const gaps = { userName: null, createdTime: null, totalLike: null, objectId: 77 } as object
  const filled = NotificationFormatter.fillGaps({ ...entry, fromUserId: 'minh', ...gaps }, reader.users)
  expect(filled).toMatchObject({ userName: 'Minh', createdTime: 0, totalLike: 1, objectId: '77' })
})

test('a text written by the server is also used for the languages without one', () => {
  const worded = { multiLanguageData: { zhTw: { message: '今天是 <b>Lan</b> 的生日' } }, groupName: 'Lan' }
  const birthday = word(on('ANNIVERSARY', {}, worded))!
  expect(Object.values(birthday)).toEqual(Array(6).fill({ message: '今天是 Lan 的生日', boldWords: ['Lan'] }))

  const multiLanguageData = { en: { message: 'Expense <b>E-1</b> is <b>late</b>' }, vi: { message: null! } }
  const number = { transactionId: 'E-1', fromName: 'Lan' }
  expect(word(on('REMINDER_OWNER', number, { multiLanguageData }))?.th).toEqual({
    message: 'Expense E-1 is late',
    boldWords: ['E-1', 'Lan', 'E-1', 'late'],
  })
  expect(word(on('REMINDER_OWNER', {}, { multiLanguageData }))).toBeUndefined()
  expect(word(on('SURVEY'))).toBeUndefined()
})
